import type { BottomSheetMethods } from '@gorhom/bottom-sheet/lib/typescript/types'
import { useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { BELOW_TITLE } from './sheetStops'

const MOST_FRAMES = 60

/**
 * In a browser a screen has no height while another one covers it, for which the sheet forgets its place and goes down once
 * it is back. This puts it where it was.
 */
export function useSheetPlace() {
  const sheetRef = useRef<BottomSheetMethods>(null)
  const place = useRef<number>(BELOW_TITLE)
  const isCovered = useRef(false)
  const isReturning = useRef(false)

  // The sheet takes no order until it has heard of its height, some frames later.
  const goBack = (frames = MOST_FRAMES) => {
    if (!isReturning.current || isCovered.current) return
    if (!frames) return void (isReturning.current = false)
    sheetRef.current?.snapToIndex(place.current, { duration: 0 })
    requestAnimationFrame(() => goBack(frames - 1))
  }
  const onScreenLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const wasCovered = isCovered.current
    isCovered.current = nativeEvent.layout.height === 0
    if (!wasCovered || isCovered.current) return
    isReturning.current = true
    goBack()
  }
  const onChange = (index: number) => {
    if (isCovered.current) return
    if (isReturning.current && index !== place.current) return
    isReturning.current = false
    place.current = index
  }
  return { sheetRef, onScreenLayout, onChange }
}
