/*
 * Checks the weeks that the graphs draw by running the real layout on small sets of landmarks.
 * Each case goes through one helper that fixes the block type to hypertrophy, so only the
 * hypertrophy landmarks are varied.
 */
import { expect, it } from 'vitest'
import type { UserProgramData } from '#/model/detailsTypes'
import type { LiftLandmarks, VolumeData, VolumeLandmarks } from '#/model/types'
import { getGraphData } from './graphData'

/**
 * The changes reach hypertrophy alone; strength and peaking share the unchanged base.
 */
const landmarks = (more: Partial<VolumeLandmarks>): LiftLandmarks => {
  const hypertrophy = {
    MEV: 6,
    MRV: 10,
    freq: 1,
    totalFreq: 1,
    periodization: 'Linear' as const,
    blockOrDUP: 0,
  }
  return { hypertrophy: { ...hypertrophy, ...more }, strength: hypertrophy, peaking: hypertrophy }
}

/**
 * Lifts and choices that a case leaves out are missing from the input, not filled in.
 */
const draw = (dayCount: number, volumeData: Partial<VolumeData>, data: Partial<UserProgramData> = {}) =>
  getGraphData({ userProgramData: data, volumeData, type: 'hypertrophy', dayCount })

it('shares the sets of the average week over the sessions, in the order of the week', () => {
  const volumeData = {
    squat: landmarks({}),
    bench: landmarks({ MEV: 7, freq: 2, totalFreq: 2 }),
    deadlift: landmarks({}),
  }
  // Bench averages (7 + 10) / 2 = 8.5 sets, rounded to 9 and split into 5 and 4. Squat and
  // deadlift average 8 each.
  const { updatedDays: days } = draw(3, volumeData)
  const bench = [days.day1, days.day2, days.day3].flatMap(day => day!.filter(entry => entry.startsWith('BN')))
  expect(bench.map(entry => entry.split('-')[1])).toEqual(['5', '4'])
  expect(days.day1_totalSets! + days.day2_totalSets! + days.day3_totalSets!).toBe(8 + 9 + 8)
})

it('keeps the first accessories of each group when there are few days', () => {
  const { updatedAccessoryDaysSystemDefault: days } = draw(3, {})
  // The sets are the same for each accessory, so the 12 on the second day stand for four entries
  // of three.
  expect(days.day1).toEqual(['QD 1-3', 'AB 1-3'])
  expect(days.day2_totalSets).toBe(12)
})

it('draws a powerbuilding week without accessories, and nothing when there is no such week', () => {
  const lift = landmarks({ freq: 2, totalFreq: 2 })
  const volumeData = { squat: lift, bench: lift, deadlift: lift, upperPull: lift }
  const choices = {
    programIndex: 1,
    frequencyPreferencePowerbuilding: 0,
    frequencyPreferenceHypPowerbuilding: 1,
  }
  // Eight average sets over two sessions make four each, and both squat sessions fall on day
  // three.
  const powerbuilding = draw(5, volumeData, choices)
  expect(powerbuilding.updatedDays.day3).toEqual(['SQ 1-4', 'SQ 2-4'])
  expect(powerbuilding.updatedAccessoryDaysSystemDefault).toEqual({})
  expect(draw(2, volumeData).updatedDays).toEqual({})
})
