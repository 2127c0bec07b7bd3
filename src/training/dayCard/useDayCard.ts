/*
 * Gathers what a day's card shows from the store: exercise names, description, difficulty and
 * length. The day's document comes first, its slots then tell which preferences to listen to and
 * read, and these go into the names. Documents that have not loaded yet lead to empty or undefined
 * values instead of an error.
 */
import { shallowEqual } from 'react-redux'
import { formatDuration, getTrainingDayProps } from '#/engine/days/dayEstimate'
import { hasSession } from '#/engine/days/dayStatus'
import { getExerciseNamesFromProgramDay, getExerciseNamesFromShortCode } from '#/engine/days/dayExerciseNames'
import { getPreferenceSlots } from '#/engine/dayEntries'
import { selectIsNewerEngine } from '#/program/documents/programDocuments'
import { selectSlot, useSlotListeners } from '#/program/slots/slotPreferences'
import { useTypedSelector } from '#/state/store'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay } from '#/model/types'
import { getBlockTypeFromWeek } from '#/model/weekCode'

/**
 * One shared array keeps the same reference from render to render, which a new empty array would
 * not.
 */
const noSlots: string[] = []

/** The lifter's choices for a day's slots, by their keys. Only the newer engine has slots. */
function useSlotsOfDay(day: ProgramDay | undefined, isNewerEngine: boolean) {
  const blockType = getBlockTypeFromWeek(day?.blockType)
  // Main lifts go in unfiltered, but an accessory counts only when its exercise carries this flag.
  const accessories = day?.accLifts?.filter(({ exercise }) => exercise.isOrvaneProgram) ?? []
  const slotKeys =
    day && isNewerEngine
      ? getPreferenceSlots([...(day.mainLifts ?? []), ...accessories]).map(({ slotKey }) => slotKey)
      : noSlots
  useSlotListeners(blockType, slotKeys)
  // The selector builds a new object each time it runs. Comparing shallowly avoids a render as
  // long as each slot still holds the same preferences object.
  return useTypedSelector(
    (state): Partial<Record<string, SlotPreferences>> =>
      Object.fromEntries(
        slotKeys.flatMap(slotKey => {
          // A slot without preferences is left out of the result, not stored as undefined.
          const preferences = selectSlot(state, blockType, slotKey)
          return preferences ? [[slotKey, preferences]] : []
        }),
      ),
    shallowEqual,
  )
}

/** What a day's card tells of the day itself; little while its documents load. */
export function useDayCard(week: number, dayNumber: number) {
  // Week 3 and day 2 read the key "week3_2".
  const day = useTypedSelector(({ firestore }) => firestore.data.programDays?.[`week${week}_${dayNumber}`])
  const exercises = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  const isNewerEngine = useTypedSelector(selectIsNewerEngine)
  const slotPreferences = useSlotsOfDay(day, isNewerEngine)

  const ofLifts = exercises ? getExerciseNamesFromProgramDay(exercises, day, slotPreferences) : []
  // Short codes are the fallback when the lifts give no names, which is also the case until the
  // exercises have loaded.
  const names = ofLifts.length ? ofLifts : getExerciseNamesFromShortCode(exercises, day?.exercises ?? [])
  const { duration, difficultyLevelName } = getTrainingDayProps(
    day && hasSession(day) ? day : null,
    isNewerEngine,
  )
  // An empty difficulty name or a duration of 0 becomes undefined, so the card's conditions skip
  // it and never render the bare value.
  return {
    names,
    description: day?.taperDayDescription,
    difficulty: difficultyLevelName || undefined,
    sessionLength: duration ? formatDuration(duration) : undefined,
  }
}
