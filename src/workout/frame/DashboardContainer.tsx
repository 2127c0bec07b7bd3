import { useState, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View, type ImageSourcePropType, type LayoutChangeEvent } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import { useTypedSelector } from '#/state/store'
import { darkTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BackgroundImage } from '#/ui/layout/BackgroundImage'
import { clipped } from '#/ui/layout/clipped'
import { pictures } from '#/ui/pictures'
import { useScreen } from '#/ui/platform/screen'
import { StatusBarText } from '#/ui/platform/statusBar'
import type { ToolTip } from '#/ui/text/RichToolTip'
import { PersistentNotes } from '../notes/PersistentNotes'
import { ContentSheet } from './ContentSheet'
import { ContentSheetBackdrop } from './ContentSheetBackdrop'
import { DashboardContent } from './DashboardContent'
import { DashboardTitleSection } from './DashboardTitleSection'
import { HeaderTheme } from './HeaderTheme'
import { BELOW_HEADER, BELOW_TITLE, sheetStops, STRIP_HEIGHT } from './sheetStops'

interface DashboardContainerProps {
  gradientImage?: ImageSourcePropType
  header?: ReactElement
  title?: string
  titleTooltip?: ToolTip
  enableHandlePanningGesture?: boolean
  /** A `ContentSheetScrollView` or a `ContentSheetFlatList`. */
  children?: ReactNode
}

/** In a browser a screen has no height while another one covers it. */
const keepMeasure = (height: number, set: (height: number) => void) => {
  if (height > 0) set(height)
}

/**
 * The frame of a workout's screens: a picture with the title, and a sheet over it with the content. The sheet is dragged by
 * its handle only, so that a thumb that scrolls scrolls; it makes room by itself once the content leaves its top.
 */
export function DashboardContainer({
  gradientImage,
  header,
  title = '',
  titleTooltip,
  enableHandlePanningGesture = true,
  children,
}: DashboardContainerProps) {
  const { height: screenHeight } = useScreen()
  const tabBarHeight = useTypedSelector(state => state.bottomTabBar.bottomTabBarHeight)
  const [headerHeight, setHeaderHeight] = useState(header ? undefined : 0)
  const [titleHeight, setTitleHeight] = useState<number>()
  const animatedIndex = useSharedValue(BELOW_TITLE)

  const isMeasured = headerHeight !== undefined && titleHeight !== undefined && tabBarHeight !== undefined
  const stops =
    isMeasured &&
    sheetStops({ screenHeight, headerHeight, titleBottom: titleHeight + spacing.m, tabBarHeight })

  return (
    <View style={[styles.screen, clipped]}>
      <StatusBarText isLight />
      <BackgroundImage source={pictures.workoutBackground} />
      {header && (
        <FloatingHeader
          animatedIndex={animatedIndex}
          onLayout={event => keepMeasure(event.nativeEvent.layout.height, setHeaderHeight)}
        >
          {header}
        </FloatingHeader>
      )}
      <ContentSheetBackdrop gradientImage={gradientImage} animatedIndex={animatedIndex}>
        {headerHeight !== undefined && (
          <DashboardContent>
            <DashboardTitleSection
              {...{ headerHeight, title, titleTooltip }}
              onHeightChange={height => keepMeasure(height, setTitleHeight)}
            />
            <PersistentNotes />
            <View style={{ height: STRIP_HEIGHT }} />
            <BottomTabBarAvoidingFooter />
          </DashboardContent>
        )}
      </ContentSheetBackdrop>
      {stops && (
        <ContentSheet animatedIndex={animatedIndex} stops={stops} isDraggable={enableHandlePanningGesture}>
          {children}
        </ContentSheet>
      )}
    </View>
  )
}

interface FloatingHeaderProps {
  animatedIndex: ReturnType<typeof useSharedValue<number>>
  onLayout: (event: LayoutChangeEvent) => void
  children: ReactNode
}

/**
 * It gets a ground of its own when the sheet takes the picture's place. It lies over the content, and keyboard and
 * screen reader come to it first.
 */
function FloatingHeader({ animatedIndex, onLayout, children }: FloatingHeaderProps) {
  const ground = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [BELOW_TITLE, BELOW_HEADER], [0, 1], Extrapolation.CLAMP),
  }))
  return (
    <View style={styles.header} onLayout={onLayout}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, ground]} />
      <HeaderTheme>{children}</HeaderTheme>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkTheme.colors.surface },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  ground: { backgroundColor: darkTheme.colors.surface },
})
