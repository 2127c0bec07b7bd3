import type { ExerciseSettings } from '#/model/exerciseTypes'
import { operation } from '#/program/documents/operation'
import { changeExercise } from '#/program/exercises/changeExercise'
import { db, writeBatch } from '#/state/firebase/client'

/** Minutes of rest by effort, until the lifter chooses their own. */
export const defaultTimersData = { 6: 2, 7: 3, 8: 3, 9: 4 } satisfies ExerciseSettings['autoTimer']

/** Switches an exercise's timer on, with the default minutes when it has none, or off. */
export const setAutoTimer = operation(
  { name: 'setAutoTimer' },
  async ({ getState, settle }, shortcode: string, autoTimerEnabled: boolean, exercise?: ExerciseSettings) => {
    const minutes = autoTimerEnabled && !exercise?.autoTimer ? { autoTimer: defaultTimersData } : {}
    const batch = writeBatch(db)
    const document = await changeExercise(batch, getState(), shortcode, { autoTimerEnabled, ...minutes })
    await settle(batch.commit(), document)
  },
)
