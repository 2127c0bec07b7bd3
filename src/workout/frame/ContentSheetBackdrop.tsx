/*
 * Lays a picture, the content and a plain surface over one another and fades the outer two by the
 * sheet's position. The picture appears as the sheet nears the stop below the title; the surface
 * then covers everything on the way to the stop below the header.
 */
import type { ReactNode } from 'react'
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { useScreen } from '#/ui/platform/screen'
import { BELOW_HEADER, BELOW_TITLE } from './sheetStops'

interface ContentSheetBackdropProps {
  gradientImage?: ImageSourcePropType
  /** Between which stops the sheet is. */
  animatedIndex: SharedValue<number>
  children?: ReactNode
}

/**
 * Makes the picture slightly taller than the screen: a height of 800 gives about 810.
 */
const GRADIENT_HEIGHT = 393 / 388

/** What the sheet uncovers when it is drawn down. */
export function ContentSheetBackdrop({ gradientImage, animatedIndex, children }: ContentSheetBackdropProps) {
  const { colors } = useAppTheme()
  const { width, height } = useScreen()
  const gradient = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [0.75, BELOW_TITLE], [0, 1], Extrapolation.CLAMP),
  }))
  // Starts where the picture's fade ends, so the two never change together.
  const surface = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [BELOW_TITLE, BELOW_HEADER], [0, 1], Extrapolation.CLAMP),
  }))
  return (
    <View style={StyleSheet.absoluteFill}>
      {gradientImage && (
        <Animated.View style={[StyleSheet.absoluteFill, gradient]}>
          <Image source={gradientImage} style={{ width, height: height * GRADIENT_HEIGHT }} />
        </Animated.View>
      )}
      {children}
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.surface, { backgroundColor: colors.surface }, surface]}
      />
    </View>
  )
}

/**
 * The surface lies on top even while transparent, and would otherwise take the touches meant for
 * the content.
 */
const styles = StyleSheet.create({ surface: { pointerEvents: 'none' } })
