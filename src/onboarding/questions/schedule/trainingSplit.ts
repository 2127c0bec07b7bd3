import type { UserProgramData } from '#/model/detailsTypes'
import { BLOCKS } from '#/model/movements'

const POWERBUILDING = 1
const SEPARATE_DAYS = 1

/** Equipped powerlifters answer the question of the raw ones. */
const getField = (programIndexOrvane: number | null | undefined) =>
  programIndexOrvane === POWERBUILDING
    ? 'frequencyPreferenceOrvanePowerbuilding'
    : 'frequencyPreferenceOrvanePowerlifting'

type Answers = Pick<UserProgramData, 'programIndexOrvane' | ReturnType<typeof getField>>

const readAnswer = (answers: Answers): number | undefined => answers[getField(answers.programIndexOrvane)]

/** Squat and deadlift: 0 on the same day, 1 on separate days. */
export const getTrainingSplit = (answers: Answers): number => readAnswer(answers) ?? SEPARATE_DAYS

/**
 * What an answer changes. Programs are made of the blocks' preferences, in which a lifter may have set single blocks
 * otherwise: only an answer that differs from the last one, or from the current program's, goes into them.
 */
export function answerTrainingSplit(
  trainingSplit: number,
  answers: UserProgramData,
  currentProgram: UserProgramData | undefined,
): Partial<UserProgramData> {
  const answer = { [getField(answers.programIndexOrvane)]: trainingSplit }
  const isNew = [answers, currentProgram].some(data => data && readAnswer(data) !== trainingSplit)
  const preferences = answers.orvaneBlockTypePreferences
  if (!isNew || !preferences) return answer
  const changed = BLOCKS.flatMap(block => {
    const preference = preferences[block]
    return preference && preference.mode !== 'manual' ? [[block, { ...preference, trainingSplit }]] : []
  })
  return { ...answer, orvaneBlockTypePreferences: { ...preferences, ...Object.fromEntries(changed) } }
}
