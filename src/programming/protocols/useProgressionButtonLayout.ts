import { useId, useRef, useState, type RefObject } from 'react'
import type { View } from 'react-native'
import { useAdjustmentSelectorContext } from './AdjustmentSelector'

/** A picker that grows out of its button over `parentRef`, the view in which both stand. */
export function useProgressionButtonLayout(parentRef: RefObject<View | null>) {
  const id = useId()
  const { adjustmentSelector, setAdjustmentSelector } = useAdjustmentSelectorContext()
  const childRef = useRef<View>(null)
  const [origin, setOrigin] = useState<[x: number, y: number, z: number]>([0, 0, 0])
  const expandProgression = () => {
    const parent = parentRef.current
    // Measured at each press: rows above the button may have changed their height.
    if (parent)
      childRef.current?.measureLayout(parent, (x, y, width, height) => {
        setOrigin([x + width / 2, y + height / 2, 0])
        setAdjustmentSelector(id)
      })
  }
  return {
    childRef,
    /** The button's middle. */
    origin,
    isOpen: adjustmentSelector === id,
    expandProgression,
    collapseProgression: () => setAdjustmentSelector(null),
  }
}

export type ProgressionButtonLayout = ReturnType<typeof useProgressionButtonLayout>
