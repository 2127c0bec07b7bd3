/*
 * Checks the figures for readiness, effort, sleep and mood, and the grouping into weeks and months
 * that their series share. Small helpers build the records around one fixed moment, which is
 * passed in as `now`, so the results don't depend on the day of the run. Dates written with a time
 * but no zone are read in the local zone, which the calendar test switches and a hook restores.
 */
import { afterEach, expect, test, vi } from 'vitest'
import type { CheckinAnswers, ReadinessCheckin } from '#/model/sessionTypes'
import { getMoodColor, getMoodShares, summarizeMood } from './moodLevels'
import { getReadinessLevel, summarizeReadiness } from './readinessScore'
import { createPoints, createSeries, getLastTwelveWeeksItems } from './series'
import { getEffortShares, summarizeSessionRPE } from './sessionEffort'
import { createSleepSeries, summarizeSleep } from './sleepHours'

const now = new Date('2024-05-15T12:00')
const record = (date: string, fields: Partial<ReadinessCheckin> = {}): ReadinessCheckin => ({
  ...{ week: 1, day: 1, date: new Date(date) },
  ...fields,
})
/**
 * One record for each date, in the order written, which the sleep test relies on when it slices
 * off the first.
 */
const answered = (question: keyof CheckinAnswers, answers: Record<string, number>) =>
  Object.entries(answers).map(([date, answer]) => record(date, { dataValues: { [question]: answer } }))
const points = (values: number[]) => values.map(value => ({ date: now, value }))

afterEach(() => void vi.unstubAllEnvs())

test.each(['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Auckland'])(
  'weeks and months follow the calendar in %s',
  zone => {
    // Has to come before the dates below are made, since their strings are read in the zone set at
    // that moment.
    vi.stubEnv('TZ', zone)
    const sessions = [
      ['2024-01-02T00:30', 5], // shares its number with the week of the next New Year
      ['2024-03-31T23:30', 7], // a Sunday, when clocks change in Berlin
      ['2024-04-01T00:30', 8],
      ['2024-04-06T23:30', 8],
      ['2024-04-07T00:30', 9],
      ['2024-12-29T08:00', 6],
      ['2025-01-04T20:00', 7],
    ] as const
    // The score travels in `week`, a plain number that the getter below reads back. Reversing puts
    // the newest first, so the expected order also proves the sorting.
    const scores = sessions.map(([date, score]) => record(date, { week: score })).reverse()
    const { byWeek, byMonth } = createSeries(createPoints(scores, ({ week }) => week))
    // The second week runs from 31 March to 6 April: (7 + 8 + 8) / 3 is 7.7. The last one joins
    // December and January: (6 + 7) / 2 is 6.5.
    expect(byWeek.map(({ value }) => value)).toEqual([5, 7.7, 9, 6.5])
    expect(byWeek[1]!.date).toEqual(new Date('2024-03-31T00:00')) // under its own day's name
    expect(byMonth.map(({ value }) => value)).toEqual([5, 7, 8.3, 6, 7])

    // 21 February at noon is exactly 84 days before 15 May at noon, and the limit itself is out;
    // one minute later is in. The end is built anew here because the shared `now` was made before
    // the zone changed.
    const age = ['2024-02-21T12:00', '2024-02-21T12:01'].map(date => record(date))
    expect(getLastTwelveWeeksItems(age, new Date('2024-05-15T12:00'))).toEqual([age[1]])
  },
)

test('readiness is the newest check-in’s, against the last twelve weeks', () => {
  const lifts = (score: number) => ({ squat: score, bench: score, deadlift: score })
  // Where both scores exist the initial one counts: 6 gives 120, while 1 would give 20.
  const newest = record('2024-05-14', { initialScore: lifts(6), finalScore: lifts(1) })
  const earlier = [
    record('2024-05-01', { finalScore: lifts(3) }),
    record('2023-05-01', { initialScore: lifts(1) }),
    record('2024-05-13'), // a record without scores
  ]
  const { latest, baseline, series } = summarizeReadiness([newest, ...earlier], now)
  // The baseline is the mean of 60 and of 120 cut to 100. The record from 2023 is too old for it,
  // but stays in the series.
  expect([latest, baseline]).toEqual([120, 80])
  expect(series.byDate.map(({ value }) => value)).toEqual([20, 60, 100])
  expect(summarizeReadiness([earlier[1]!], now).baseline).toBeNaN()
  expect([25, 25.1, 55, 65, 65.1].map(getReadinessLevel)).toEqual([
    ...['Very low', 'Low', 'Average', 'High', 'Very high'],
  ])
})

test.each([
  [[7, 7.25], 7.25, 'Moderate', 0.425],
  [[6.75, 7], 7, 'Low-Mod', 0.375],
  [[8.5], 8.5, 'High', 0.7],
  [[9.9], 10, 'Very High', 0.98],
  [[undefined, 8, 0], 4, 'Very Low', 0],
  [[], 0, 'Very Low', 0],
])('sessions of %j have the RPE %d', (efforts, figure, level, position) => {
  // An undefined rating is skipped and a 0 is counted, so undefined, 8 and 0 have the mean 4.
  const sessions = efforts.map(sessionRPE => record('2024-05-01', { postSessionReview: { sessionRPE } }))
  const summary = summarizeSessionRPE(sessions, now)
  expect(summary).toEqual({ figure, level, position: expect.closeTo(position, 6) })
})

test('the range that holds most sessions; the easier one of equals', () => {
  const largest = (values: number[]) => getEffortShares(points(values)).largest?.range
  expect([[6, 7, 9], [7, 8, 9, 9.5], [6.5], [8.5], []].map(largest)).toEqual([
    ...['5-6', '6-8.5', '6-8.5', '8.5-10', undefined],
  ])
})

test('sleep in hours, and where it is heading', () => {
  // Answers 2 and 4 stand for 7 and 10 hours, so the mean is 8.5. The trend divides the answers,
  // not the hours: 4 / 3.
  const checkins = answered('userSleep', { '2024-05-01': 2, '2024-05-14': 4 })
  expect(summarizeSleep(checkins, now)).toEqual({ hours: 8.5, level: 'Mod-High', sleepTrend: 4 / 3 })
  expect(createSleepSeries([...checkins, record('2024-05-02')]).byDate.map(({ value }) => value)).toEqual([
    7, 10,
  ])
  // A week off is no bad sleep.
  expect(summarizeSleep(checkins.slice(0, 1), now)).toEqual({
    hours: 7,
    level: 'Sub-optimal',
    sleepTrend: NaN,
  })
})

test('mood as it was answered, from 1 to 5', () => {
  // Shown as 1 and 5, the answers average 3. The trend uses them as stored: 4 this week against a
  // mean of 2.
  expect(summarizeMood(answered('userMotivation', { '2024-05-01': 0, '2024-05-14': 4 }), now)).toEqual({
    mood: 3,
    moodTrend: 2,
  })
  // This week does have an answer here, yet the trend is 0 / 0.
  expect(summarizeMood(answered('userMotivation', { '2024-05-14': 0 }), now)).toEqual({
    mood: 1,
    moodTrend: NaN,
  })
  expect(summarizeMood([record('2024-05-14')], now)).toEqual({ mood: 0, moodTrend: NaN })
  // Half steps belong to the level below: 0.5 joins 0 in the lowest, 2.5 counts as average.
  // Colours round a half up instead.
  expect(getMoodShares(points([0, 0.5, 2.5, 4])).map(({ share }) => share)).toEqual([25, 0, 25, 0, 50])
  expect([getMoodColor(2.5), getMoodColor(2.4)]).toEqual(['#E3E98F', '#C8F4F3'])
})
