import BottomSheet, { type BottomSheetProps } from '@gorhom/bottom-sheet'
import { useState, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View, type ImageSourcePropType, type LayoutChangeEvent } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { useTypedSelector } from '#/state/store'
import { darkTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BackgroundImage } from '#/ui/layout/BackgroundImage'
import { pictures } from '#/ui/pictures'
import { useScreen } from '#/ui/platform/screen'
import type { ToolTip } from '#/ui/text/RichToolTip'
import { ContentSheetBackdrop } from './ContentSheetBackdrop'
import { ContentSheetHandle } from './ContentSheetHandle'
import { DashboardContent } from './DashboardContent'
import { DashboardTitleSection } from './DashboardTitleSection'
import { HeaderTheme } from './HeaderTheme'
import { HiddenHeight } from './hiddenHeight'
import { useSheetPlace } from './useSheetPlace'
import { BELOW_HEADER, BELOW_TITLE, sheetStops } from './sheetStops'

interface DashboardContainerProps extends Omit<
  BottomSheetProps,
  'children' | 'snapPoints' | 'animatedIndex' | 'enableContentPanningGesture'
> {
  gradientImage?: ImageSourcePropType
  header?: ReactElement
  title?: string
  titleTooltip?: ToolTip
  /** A `ContentSheetScrollView` or a `ContentSheetFlatList`. */
  children?: ReactNode
}

/** By itself the library calls the sheet a slider, and has a screen reader take it for one element. */
const unread = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const

/**
 * The frame of a workout's screens: a picture with the title, and a sheet over it with the content. The sheet is dragged by
 * its handle only, so that a thumb that scrolls scrolls; it makes room by itself once the content leaves its top.
 */
export function DashboardContainer({
  gradientImage,
  header,
  title = '',
  titleTooltip,
  children,
  ...sheet
}: DashboardContainerProps) {
  const { height: screenHeight } = useScreen()
  const tabBarHeight = useTypedSelector(state => state.bottomTabBar.bottomTabBarHeight)
  const [headerHeight, setHeaderHeight] = useState(header ? undefined : 0)
  const [titleHeight, setTitleHeight] = useState<number>()
  const animatedIndex = useSharedValue(BELOW_TITLE)
  const { sheetRef, onScreenLayout, onChange } = useSheetPlace()

  const isMeasured = headerHeight !== undefined && titleHeight !== undefined && tabBarHeight !== undefined
  const stops =
    isMeasured &&
    sheetStops({ screenHeight, headerHeight, titleBottom: titleHeight + spacing.m, tabBarHeight })

  return (
    <View style={styles.screen} onLayout={onScreenLayout}>
      <BackgroundImage source={pictures.workoutBackground} />
      <ContentSheetBackdrop gradientImage={gradientImage} animatedIndex={animatedIndex}>
        {headerHeight !== undefined && (
          <DashboardContent>
            <DashboardTitleSection
              {...{ headerHeight, title, titleTooltip }}
              onHeightChange={setTitleHeight}
            />
          </DashboardContent>
        )}
      </ContentSheetBackdrop>
      {stops && (
        <HiddenHeight value={stops[3] - stops[1]}>
          <BottomSheet
            ref={sheetRef}
            index={BELOW_TITLE}
            animateOnMount={false}
            enableDynamicSizing={false}
            enableOverDrag={false}
            overDragResistanceFactor={0}
            backgroundComponent={null}
            handleComponent={ContentSheetHandle}
            {...unread}
            {...sheet}
            onChange={onChange}
            enableContentPanningGesture={false}
            snapPoints={[...stops]}
            animatedIndex={animatedIndex}
          >
            {children}
          </BottomSheet>
        </HiddenHeight>
      )}
      {header && (
        <FloatingHeader
          animatedIndex={animatedIndex}
          onLayout={event => setHeaderHeight(event.nativeEvent.layout.height)}
        >
          {header}
        </FloatingHeader>
      )}
    </View>
  )
}

interface FloatingHeaderProps {
  animatedIndex: ReturnType<typeof useSharedValue<number>>
  onLayout: (event: LayoutChangeEvent) => void
  children: ReactNode
}

/** It gets a ground of its own when the sheet takes the picture's place. */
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
  screen: { flex: 1, overflow: 'hidden', backgroundColor: darkTheme.colors.surface },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  ground: { backgroundColor: darkTheme.colors.surface },
})
