/*
 * Stores measurements of the screen's layout in two independent slices, one for the tab bar's
 * height and one for the safe area. Both reducers return the payload as the new state, so a caller
 * passes the complete value. The height is absent until it is first set, whereas the insets start
 * at 0.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const tabBar = createSlice({
  name: 'bottomTabBar',
  initialState: {} as { bottomTabBarHeight?: number },
  reducers: {
    setBottomTabBarHeight: (_state, { payload }: PayloadAction<{ bottomTabBarHeight: number }>) => payload,
  },
})

interface SafeAreaInsets {
  left: number
  right: number
  top: number
  bottom: number
}

const insets = createSlice({
  name: 'safeAreaInsets',
  initialState: { left: 0, right: 0, top: 0, bottom: 0 } as SafeAreaInsets,
  reducers: { setSafeAreaInsets: (_state, { payload }: PayloadAction<SafeAreaInsets>) => payload },
})

export const { setBottomTabBarHeight } = tabBar.actions
export const { setSafeAreaInsets } = insets.actions
export const bottomTabBar = tabBar.reducer
export const safeAreaInsets = insets.reducer
