import { round } from '#/model/rounding'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import type { MainLift, Readiness } from '#/model/types'

// How ready a lifter is to train, from what they answer before a session.

/** 0 to 4, as an index of the five answers to a question. */
export type ReadinessAnswer = number

/** The answers that count. */
export interface ReadinessAnswers {
  userSleep: ReadinessAnswer
  userMotivation: ReadinessAnswer
  userBody: ReadinessAnswer
  userDiet: ReadinessAnswer
  /** How the muscles feel, from sore to fresh. */
  userBodyParts: Record<SoreBodyPart, ReadinessAnswer>
}

export type SoreBodyPart = 'userPec' | 'userLat' | 'userLB' | 'userGlutes' | 'userQuads'

export type LiftScores = Record<MainLift, number>

export interface ReadinessDataPoints {
  userBodyParts: Record<'PecScore' | 'LatScore' | 'LBScore' | 'GlutesScore' | 'QuadsScore', number>
  userSleep: number
  userMotivation: number
  userBody: number
  userDiet: number
}

interface ReadinessScores extends LiftScores {
  score: number
  /** What each answer was worth. */
  dataPoints: ReadinessDataPoints
}

/** By answer. */
const readinessAnswerWeights = {
  userSleep: [-1.5, -0.5, 0, 0.5, 1],
  userMotivation: [-1, -0.5, 0, 0, 0.5],
  userBody: [-1.5, -0.5, 0, 0, 0.5],
  userDiet: [-1.5, -0.25, 0, 0.5, 0.75],
  soreness: [-0.5, -0.25, 0, 0.25, 0.5],
} as const

const NEUTRAL = 2.5

const getValue = (question: keyof typeof readinessAnswerWeights, answer: ReadinessAnswer): number =>
  readinessAnswerWeights[question][answer] ?? 0

function getDataPoints({ userBodyParts: parts, ...answers }: ReadinessAnswers): ReadinessDataPoints {
  return {
    userBodyParts: {
      PecScore: getValue('soreness', parts.userPec),
      LatScore: getValue('soreness', parts.userLat),
      LBScore: getValue('soreness', parts.userLB),
      GlutesScore: getValue('soreness', parts.userGlutes),
      QuadsScore: getValue('soreness', parts.userQuads),
    },
    userSleep: getValue('userSleep', answers.userSleep),
    userMotivation: getValue('userMotivation', answers.userMotivation),
    userBody: getValue('userBody', answers.userBody),
    userDiet: getValue('userDiet', answers.userDiet),
  }
}

/** A lift that the last session has no score for starts afresh. */
function blend(score: number, previous: number | null | undefined): number {
  if (previous === undefined) return NEUTRAL
  return round(0.6 * score + 0.4 * (Number.isFinite(previous) ? previous! : NEUTRAL), 0.01)
}

/** `previous`: the final scores of the last session, when there was one lately. */
export function computeReadinessScores(
  answers: ReadinessAnswers,
  previous?: Partial<LiftScores> | null,
): ReadinessScores {
  const dataPoints = getDataPoints(answers)
  const { userSleep, userMotivation, userBody, userDiet, userBodyParts } = dataPoints
  const { PecScore: pec, LatScore: lat, LBScore: lb, GlutesScore: glutes, QuadsScore: quads } = userBodyParts
  const base = NEUTRAL + userSleep + userMotivation + userBody + userDiet
  const today: LiftScores = {
    squat: round(base + 0.35 * lb + 0.3 * glutes + 0.35 * quads, 0.01),
    bench: round(base + 0.5 * lat + 0.5 * pec, 0.01),
    deadlift: round(base + round(0.375 * lb + 0.32 * glutes + 0.25 * quads + 0.055 * lat, 0.01), 0.01),
    upperPull: round(base + 0.9 * lat + 0.05 * lb + 0.05 * pec, 0.01),
  }
  const scores = previous
    ? {
        squat: blend(today.squat, previous.squat),
        bench: blend(today.bench, previous.bench),
        deadlift: blend(today.deadlift, previous.deadlift),
        upperPull: blend(today.upperPull, previous.upperPull),
      }
    : today
  return { score: Math.max(base, 0.25), ...scores, dataPoints }
}

/** 1 to 5; a training day stores one less. */
export function readinessRatingFromScore(score: number): number {
  if (score >= 2.5 && score <= 3.5) return 3
  return Math.min(5, Math.max(1, Math.round(score)))
}

/** As a training day stores them. */
export const getDayRatings = ({ squat, bench, deadlift, upperPull }: LiftScores): Readiness =>
  [squat, bench, deadlift, upperPull].map(score => readinessRatingFromScore(score) - 1)

/** In place of a training day's rating: the lift's work is light today, because the lifter has said so. */
export const DELOAD_RATING = 5

/** How much the loads of each movement had to change, by position on the day, as fractions of the max. */
export type AdjustmentValues = Record<MainLift, Record<number, number>>

/** A change by this fraction is worth one point of readiness. */
const FRACTION_PER_POINT = 0.08
const UNASKED = 3

/** How ready the lifter turned out to be: what they answered before the session, corrected by what they then lifted. */
export function getFinalScores(
  { initialScore }: Partial<ReadinessCheckin>,
  values: Partial<AdjustmentValues>,
  hasUpperPull: boolean,
): { adjustments: LiftScores; finalScore: LiftScores } {
  const adjustmentOf = (movement: MainLift) =>
    Object.values(values[movement] ?? {}).reduce((sum, value) => sum + (Number(value) || 0), 0) /
    FRACTION_PER_POINT
  const adjustments = {
    squat: adjustmentOf('squat'),
    bench: adjustmentOf('bench'),
    deadlift: adjustmentOf('deadlift'),
    upperPull: hasUpperPull ? adjustmentOf('upperPull') : 0,
  }
  const scoreOf = (movement: MainLift) =>
    round((initialScore?.[movement] ?? UNASKED) + adjustments[movement], 0.01)
  const finalScore = {
    squat: scoreOf('squat'),
    bench: scoreOf('bench'),
    deadlift: scoreOf('deadlift'),
    upperPull: hasUpperPull ? scoreOf('upperPull') : UNASKED,
  }
  return { adjustments, finalScore }
}

/** How ready the lifter felt before the session, or else how it went. */
export const getCheckinScores = ({
  dataValues,
  initialScore,
  finalScore,
}: ReadinessCheckin): Partial<LiftScores> | undefined => dataValues?.finalScore ?? initialScore ?? finalScore
