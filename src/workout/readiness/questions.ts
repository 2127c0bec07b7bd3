/*
 * Holds the wording of the check-in. Each question ties a field of the answers to a title and to
 * five texts, and a text's index is the answer it stands for. The texts are shared between the
 * lists, so that a changed wording shows in all questions that use it.
 */
import type { SoreBodyPart } from '#/engine/readiness'

/**
 * From worst to best, like the lists below. Another order would give the answers already stored
 * another meaning.
 */
const sleepRatings = [
  'Less than 5 hours of quality sleep',
  '5-6 hours of quality sleep',
  '6-8 hours of quality sleep',
  '8-9 hours of quality sleep',
  'More than 9 hours of quality sleep',
]
const moodRatings = ['Low', 'Below average', 'Normal', 'Good', 'Great']
const dietRatings = [
  'Missed meals or feeling hungry',
  'Ate sufficient calories for cutting',
  'Ate sufficient calories for maintenance',
  'Ate in caloric surplus',
  'Ate in caloric surplus with nutrient dense foods',
]
const tirednessRatings = [
  'Feeling tired and not very strong',
  'Feeling a little tired/weak',
  'Feeling normal',
  'Feeling good, no tiredness or weakness',
  'Feeling great and ready to do extra work!',
]

/**
 * The type parameter ties a list to the keys of the answers, so a misspelt field doesn't compile.
 */
export interface Question<Field extends string> {
  field: Field
  title: string
  /** The texts of the answers 0 to 4. */
  ratings: string[]
}

/**
 * The stored answers have a key for each of these, so a new one also needs a default in
 * answers.ts.
 */
export type OverallField =
  | 'userSleep'
  | 'userMotivation'
  | 'userDiet'
  | 'userBody'
  | 'userUpperBody'
  | 'userLowerBody'

/**
 * Upper and lower body aren't asked here. They keep their earlier answer, or else the average of
 * 2.
 */
export const fullFormContent: Question<OverallField>[] = [
  { field: 'userSleep', title: 'Sleep quality', ratings: sleepRatings },
  { field: 'userMotivation', title: 'Training mood & motivation', ratings: moodRatings },
  { field: 'userDiet', title: 'Recent nutrition (last 24 hours)', ratings: dietRatings },
  { field: 'userBody', title: 'Perception of strength', ratings: tirednessRatings },
]

export const offDayContent: Question<OverallField>[] = [
  { field: 'userSleep', title: 'How did you sleep last night?', ratings: sleepRatings },
  { field: 'userDiet', title: 'How would you rate your diet in the last 24 hours?', ratings: dietRatings },
  { field: 'userBody', title: 'Do you feel strong and well recovered today?', ratings: tirednessRatings },
  { field: 'userUpperBody', title: "How's your upper body feeling?", ratings: tirednessRatings },
  { field: 'userLowerBody', title: "How's your lower body feeling?", ratings: tirednessRatings },
]

/**
 * These fields lie one level deeper in the answers: a 1 for the first is given as { userBodyParts:
 * { userPec: 1 } }.
 */
export const bodypartButtons: Question<SoreBodyPart>[] = [
  { field: 'userPec', title: 'Pushing muscles (pecs, shoulders, triceps)', ratings: tirednessRatings },
  { field: 'userLat', title: 'Pulling muscles (lats, traps, biceps)', ratings: tirednessRatings },
  { field: 'userLB', title: 'Lower back', ratings: tirednessRatings },
  { field: 'userGlutes', title: 'Glutes & hamstrings', ratings: tirednessRatings },
  { field: 'userQuads', title: 'Quads', ratings: tirednessRatings },
]
