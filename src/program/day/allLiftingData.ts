import { createSelector } from '@reduxjs/toolkit'
import { useEffect } from 'react'
import { shallowEqual } from 'react-redux'
import { assembleDay, getPreferenceSlots, type AssembledDay, type DayEntry } from '#/engine/dayEntries'
import { reuse } from '#/state/isSame'
import { useTypedSelector, type RootState } from '#/state/store'
import { selectOpenDay } from './openDay'
import { selectProgramData } from '../documents/programDocuments'
import { createSlot, selectSlot, useSlotListeners } from '../slots/slotPreferences'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay, ProgramWeek } from '#/model/types'
import { getBlockTypeFromWeek } from '#/model/weekCode'

/** The week of the open day. */
function selectOpenWeek(state: RootState): ProgramWeek | null | undefined {
  const { data, answered } = state.firestore
  const number = selectOpenDay(state)?.week ?? state.userProgram.activeWeek
  const week = data.programWeeks?.[`week${number}`]
  return week ?? (answered.programWeeks ? null : undefined)
}

const selectProgramIndex = (state: RootState) => selectProgramData(state)?.programIndex ?? undefined

const selectExercises = ({ firestore }: RootState) => firestore.data.allExercises

const selectDaySlots = createSelector([selectOpenDay], day => ({
  blockType: getBlockTypeFromWeek(day?.blockType),
  slots: day?.blockType ? getPreferenceSlots(day.mainLifts) : [],
}))

const selectSlotPreferences = createSelector(
  [(state: RootState) => state, selectDaySlots],
  (state, { blockType, slots }): Partial<Record<string, SlotPreferences>> =>
    Object.fromEntries(
      slots.flatMap(({ slotKey }) => {
        const preferences = selectSlot(state, blockType, slotKey)
        return preferences ? [[slotKey, preferences]] : []
      }),
    ),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
)

export interface AllLiftingData {
  /** Null, as all others, until the day and its week have arrived. */
  allLiftingData: DayEntry[] | null
  /** "Active" means opened here: the open day and its week, whether its workout runs or not. */
  activeWeek: ProgramWeek | null
  activeDay: ProgramDay | null
  /** The exercises whose documents the day needs. The same list as long as they are the same. */
  liftsToFind: string[] | null
}

const LOADING: AllLiftingData = {
  allLiftingData: null,
  activeWeek: null,
  activeDay: null,
  liftsToFind: null,
}

let assembled: AssembledDay | null = null

/** Keeps each lift that a logged set hasn't touched, so that its card isn't drawn anew. */
const selectAssembled = createSelector(
  [selectOpenDay, selectOpenWeek, selectProgramIndex, selectSlotPreferences, selectExercises],
  (day, week, programIndex, slotPreferences, exercises) =>
    (assembled =
      day === undefined || week === undefined
        ? null
        : reuse(assembled, assembleDay({ day, week, programIndex, slotPreferences, exercises }))),
)

const selectLiftsToFind = createSelector([selectAssembled], assembled => assembled?.liftsToFind ?? null, {
  memoizeOptions: { resultEqualityCheck: shallowEqual },
})

/** Everything that the lifter does on the open training day, with the exercises that they have chosen. */
export const selectAllLiftingData = createSelector(
  [selectAssembled, selectOpenWeek, selectOpenDay, selectLiftsToFind],
  (assembled, activeWeek = null, activeDay = null, liftsToFind): AllLiftingData =>
    assembled ? { allLiftingData: assembled.allLiftingData, activeWeek, activeDay, liftsToFind } : LOADING,
)

/** Follows the open training day and the preferences of its slots, whose missing documents it starts. */
export function useAllLiftingData(): AllLiftingData {
  const { blockType, slots } = useTypedSelector(selectDaySlots)
  useSlotListeners(
    blockType,
    slots.map(({ slotKey }) => slotKey),
  )
  const missing = useTypedSelector(
    state =>
      slots
        .filter(({ slotKey, hasExercise }) => hasExercise && selectSlot(state, blockType, slotKey) === null)
        .map(({ slotKey }) => slotKey),
    shallowEqual,
  )
  useEffect(() => {
    for (const slotKey of missing) void createSlot(blockType, slotKey)
  }, [blockType, missing])
  return useTypedSelector(selectAllLiftingData)
}
