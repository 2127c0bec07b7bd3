/*
 * Shows one exercise in a sheet that its parent opens through a ref. The parent calls `present`
 * with a shortcode, which is kept as local state, while the chosen tab lives in the store, where
 * the content's tab menu changes it too. The title joins the exercise's name with the title of
 * that tab, so it follows both.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { AnalyticsBottomSheet } from '../kit/AnalyticsBottomSheet'
import { setSelectedIndividualExerciseIndex, type IntervalKey } from '../slice'
import { selectExerciseName } from '../state/profileAnalytics'
import { EXERCISE_TABS } from './exerciseTabs'
import { IndividualExerciseBottomSheetContent } from './IndividualExerciseBottomSheetContent'

export interface ExerciseSheetHandle {
  present: (exerciseShortcode: string) => void
}

/**
 * Passed to the sheet and its content alike, so that both refer to the same interval setting.
 */
const INTERVAL_KEY: IntervalKey = 'IndividualExercise'

/** All that the lifter's sets tell about one exercise. */
export function IndividualExerciseBottomSheet({ ref }: { ref: Ref<ExerciseSheetHandle> }) {
  const dispatch = useAppDispatch()
  const sheet = useRef<FullScreenSheetHandle>(null)
  const [exerciseShortcode, setExerciseShortcode] = useState('')
  const exerciseName = useTypedSelector(state => selectExerciseName(state, exerciseShortcode))
  const selectedIndex = useTypedSelector(state => state.individualExercise.selectedIndex)
  // Gives the parent `present` alone instead of the sheet's own handle, so the sheet can't be
  // opened without naming an exercise. The tab goes back to the first one because its index
  // outlives a closed sheet in the store; otherwise the next exercise would open on the tab last
  // used.
  useImperativeHandle(ref, () => ({
    present(shortcode) {
      setExerciseShortcode(shortcode)
      dispatch(setSelectedIndividualExerciseIndex({ selectedIndex: 0 }))
      sheet.current?.present()
    },
  }))
  return (
    <AnalyticsBottomSheet
      ref={sheet}
      title={`${exerciseName} - ${EXERCISE_TABS[selectedIndex]?.title ?? ''}`}
      intervalKey={INTERVAL_KEY}
    >
      <IndividualExerciseBottomSheetContent
        intervalKey={INTERVAL_KEY}
        exerciseShortcode={exerciseShortcode}
      />
    </AnalyticsBottomSheet>
  )
}
