/*
 * Builds a screen in layers by the order of its children: the picture first, then the content,
 * then the loading overlay while `isLoading` is set. The picture is either picked by name or
 * handed in as an element.
 */
import type { ReactElement, ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SpacingType } from '#/theme/deviceMetrics'
import { spacing } from '#/theme/spacing'
import { pictures } from '../pictures'
import { BackgroundImage } from './BackgroundImage'
import { MaterialLoadingOverlay } from './MaterialLoadingOverlay'

/**
 * An element is drawn just as it is. Unless it is positioned absolutely, as `BackgroundImage` is,
 * it takes up room above the content.
 */
type Background = 'None' | 'Checkpoint' | 'SummaryOfTraining' | ReactElement

interface MainContainerWithBgImageProps {
  backgroundImage?: Background
  gap?: SpacingType
  isLoading?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The root of a screen with a picture behind its content. */
export function MainContainerWithBgImage({
  backgroundImage = 'None',
  gap,
  isLoading = false,
  style,
  children,
}: MainContainerWithBgImageProps) {
  const { colors } = useAppTheme()
  return (
    <View style={[{ flex: 1, backgroundColor: colors.surface, gap: gap && spacing[gap] }, style]}>
      {renderBackground(backgroundImage)}
      {children}
      {isLoading && <MaterialLoadingOverlay />}
    </View>
  )
}

function renderBackground(background: Background) {
  // Elements aren't strings, so only the names are left for the switch.
  if (typeof background !== 'string') return background
  switch (background) {
    case 'None':
      return null
    case 'Checkpoint':
      return <BackgroundImage source={pictures.checkpointBackground} />
    case 'SummaryOfTraining':
      return <BackgroundImage source={pictures.summaryOfTrainingBackground} />
    // The types rule this out, so it is reached only by a name that got past them at run time.
    default:
      throw new Error('Invalid background image type')
  }
}
