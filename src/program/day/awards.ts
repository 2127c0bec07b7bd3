import { serverTimestamp, setDoc } from '#/state/firebase/client'
import { userDoc } from '../documents/documents'
import type { AwardRecord } from '#/model/exerciseTypes'
import { openDay } from './openDay'
import { operation } from '../documents/operation'
import type { ProgramDay } from '#/model/types'

/** By exercise shortcode. */
type AwardSet = Readonly<Record<string, AwardRecord>>

const isPlain = (value: object) => Object.getPrototypeOf(value) === Object.prototype

/** Readers of stored awards take the empty text for whatever is missing. */
function withoutGaps(value: unknown): unknown {
  if (value === undefined) return ''
  if (Array.isArray(value)) return value.map(withoutGaps)
  if (typeof value !== 'object' || value === null || !isPlain(value)) return value
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, withoutGaps(inner)]))
}

/** The award with the exercise that was really done: the lifter may do another one for the rest of the block. */
function storedAward(shortcode: string, award: AwardRecord, { mainLifts }: ProgramDay): AwardRecord {
  const lift = mainLifts?.find(
    ({ exercise }) =>
      exercise.exerciseShortcode === shortcode || exercise.blockPreferenceExerciseShortcode === shortcode,
  )
  const substitute = lift?.exercise.blockPreferenceExerciseShortcode
  return {
    ...award,
    originalExerciseShortcode: shortcode,
    actualExerciseUsed: substitute || shortcode,
    ...(substitute && { blockPreferenceExerciseShortcode: substitute }),
  }
}

/** Stores the awards of a reviewed session, in place of those of an earlier review. */
export const postAwards = operation(
  { name: 'postAwards' },
  async ({ getState, settle }, awardSet: AwardSet, programDay: ProgramDay, macrocycleNumber: number) => {
    const awards = Object.entries(awardSet).map(([shortcode, award]) => [
      shortcode,
      withoutGaps(storedAward(shortcode, award, programDay)),
    ])
    const day = programDay.day ?? openDay(getState()).day
    const document = userDoc(`awardHistory/${macrocycleNumber}_${programDay.week}_${day}`)
    await settle(setDoc(document, { ...Object.fromEntries(awards), timestamp: serverTimestamp() }), document)
  },
)
