import { average, clamp } from '#/model/numberLists'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import type { ChartPoint } from '../kit/periods'
import { count, createPoints, createSeries, getLastSevenDaysItems, getLastTwelveWeeksItems } from './series'

type Records = readonly ReadinessCheckin[]

// An answer is stored as 0 to 4, and shown as 1 to 5.

const BEST = 4

const answersOf = (records: Records) => records.flatMap(({ dataValues }) => dataValues?.userMotivation ?? [])

const calculateAverageMood = (records: Records): number => average(answersOf(records)) || 0

const determineMoodTrend = (twelveWeekMean: number, sevenDayMean: number): number =>
  sevenDayMean / twelveWeekMean

const toShown = (answer: number) => (answer >= 0 && answer <= BEST ? answer + 1 : 1)

const getAverageUserMood = (records: Records): number => average(answersOf(records).map(toShown)) || 0

export function summarizeMood(records: Records, now = new Date()) {
  const lately = getLastTwelveWeeksItems(records, now)
  const thisWeek = getLastSevenDaysItems(lately, now)
  return {
    mood: getAverageUserMood(lately),
    /** Not a number after a week without answers, which is no bad mood. */
    moodTrend: answersOf(thisWeek).length
      ? determineMoodTrend(calculateAverageMood(lately), calculateAverageMood(thisWeek))
      : NaN,
  }
}

export const createMoodSeries = (records: Records) =>
  createSeries(createPoints(records, ({ dataValues }) => dataValues?.userMotivation))

/** From the lowest up. Each takes in the values up to half a step above it. */
const LEVELS = [
  { label: 'Very Low Mood', color: '#6C60A5' },
  { label: 'Low Mood', color: '#99AAD0' },
  { label: 'Average Mood', color: '#C8F4F3' },
  { label: 'High Mood', color: '#E3E98F' },
  { label: 'Very High Mood', color: '#FEDD29' },
]

export const getMoodColor = (value: number): string => LEVELS[Math.round(clamp(value, 0, BEST))]!.color

/** The percentage of the points in each level, from the highest down. */
export const getMoodShares = (points: readonly ChartPoint[]) =>
  LEVELS.map(({ label, color }, level) => {
    const isHere = ({ value }: ChartPoint) =>
      value <= Math.min(BEST, level + 0.5) && (level === 0 ? value >= 0 : value > level - 0.5)
    return { label, color, share: (100 * count(points, isHere)) / points.length }
  }).reverse()
