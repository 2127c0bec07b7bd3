import type { ComponentProps } from 'react'
import Animated from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import type { SpacingType } from '#/theme/deviceMetrics'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { KeyboardScrollView } from '../platform/KeyboardScrollView'
import { Spacer } from './Spacer'
import { distance, type Distance } from './spacingStyle'

type MaterialScrollContainerProps = ComponentProps<typeof KeyboardScrollView> & {
  padding?: SpacingType
  gap?: Distance
  /** Wins over a background in `style`. */
  backgroundColor?: SemanticColor
  /** Without it the free space of a short content is kept below its last child. */
  suppressSpacerAtBottom?: boolean
}

/** The scrolling body of a screen. */
export function MaterialScrollContainer({
  padding = 'm',
  gap = 'none',
  backgroundColor = 'bgSecondary',
  suppressSpacerAtBottom = false,
  style,
  contentContainerStyle,
  children,
  ...scrollView
}: MaterialScrollContainerProps) {
  const { colors } = useAppTheme()
  const background = { backgroundColor: colors[backgroundColor] }
  return (
    <KeyboardScrollView
      keyboardShouldPersistTaps="handled"
      {...scrollView}
      style={[style, background]}
      contentContainerStyle={[
        { flexGrow: 1, padding: spacing[padding], gap: distance(gap) },
        background,
        contentContainerStyle,
      ]}
    >
      {children}
      {!suppressSpacerAtBottom && <Spacer />}
    </KeyboardScrollView>
  )
}

/** No screen uses it. */
export const AnimatedMaterialScrollContainer = Animated.createAnimatedComponent(MaterialScrollContainer)
