/*
 * Fills the space its parent gives it with a theme colour and draws the screen's content there.
 * While `isLoading` is set, an overlay follows as the last child, so the content stays mounted and
 * keeps its state.
 */
import { View, type ViewProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SpacingType } from '#/theme/deviceMetrics'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { MaterialLoadingOverlay } from './MaterialLoadingOverlay'

interface MainContainerProps extends ViewProps {
  backgroundColor?: SemanticColor
  /**
   * Without a name here the style gets no padding at all.
   */
  padding?: SpacingType
  isLoading?: boolean
}

/** The root of a screen. */
export function MainContainer({
  backgroundColor = 'bgSecondary',
  padding,
  isLoading = false,
  style,
  children,
  ...view
}: MainContainerProps) {
  const { colors } = useAppTheme()
  return (
    <View
      {...view}
      style={[
        { flex: 1, backgroundColor: colors[backgroundColor], padding: padding && spacing[padding] },
        style,
      ]}
    >
      {children}
      {isLoading && <MaterialLoadingOverlay />}
    </View>
  )
}
