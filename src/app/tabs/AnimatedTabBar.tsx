/*
 * Draws the blurred bar at the bottom of the tabs and reports its height to the store. The bar
 * lies over the content, which is why others need that height. It disappears while the keyboard is
 * shown or when the visibility hook says so.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { BlurView } from 'expo-blur'
import type { RefObject } from 'react'
import { StyleSheet, type LayoutChangeEvent, type View } from 'react-native'
import { setBottomTabBarHeight } from '#/state/slices/layout'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { useIsKeyboardShown } from '#/ui/platform/useIsKeyboardShown'
import { TabItemList } from './TabItemList'
import { useTabBarVisibility } from './useTabBarVisibility'

interface AnimatedTabBarProps extends BottomTabBarProps {
  /** What lies behind the bar. */
  blurTarget: RefObject<View | null>
}

export function AnimatedTabBar({ blurTarget, ...bar }: AnimatedTabBarProps) {
  const dispatch = useAppDispatch()
  const { dark } = useAppTheme()
  const paddingBottom = useTypedSelector(state => state.safeAreaInsets.bottom)
  const isKeyboardShown = useIsKeyboardShown()
  const { isTabBarVisible } = useTabBarVisibility()
  // Comes after all the hooks, as React needs them called in the same order at each render.
  // Nothing is measured while hidden, so this component leaves the last height in the store.
  if (isKeyboardShown || !isTabBarVisible) return null

  // The height includes the bottom inset, which is padding of the same view.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    dispatch(setBottomTabBarHeight({ bottomTabBarHeight: nativeEvent.layout.height }))

  return (
    <BlurView
      role="tablist"
      intensity={75}
      tint={dark ? 'systemThickMaterialDark' : 'systemThickMaterialLight'}
      blurMethod="dimezisBlurView"
      blurReductionFactor={7}
      blurTarget={blurTarget}
      style={[styles.bar, { paddingBottom }]}
      onLayout={measure}
    >
      {bar.state.routes.length > 0 && <TabItemList {...bar} />}
    </BlurView>
  )
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, opacity: 0.985 },
})
