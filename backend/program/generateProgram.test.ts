/*
 * Two sets of sample answers, one per engine, are turned into whole programs, and chosen documents
 * are held against literal values. Each program is made once, when its group of tests is set up,
 * and the tests of the group share that object, so one that has to alter documents works on a deep
 * copy. The expected numbers follow from the answers at the head of each group and shift with
 * them.
 */
import { describe, expect, test } from 'vitest'
import type { ProgramDayLift } from '#/model/types'
import { generateProgram, openBlock } from './generateProgram'
import { createSampleDetails } from './sampleLifter'

/**
 * Passed in rather than read from the clock, so the calendars come out the same on whatever day
 * the tests run.
 */
const now = new Date('2025-01-03T12:00:00Z')

describe('the newer engine, three days a week, with a meet', () => {
  const details = createSampleDetails({
    days: 3,
    start: new Date('2025-01-08T15:00:00Z'),
    meet: new Date('2025-03-15T15:00:00Z'),
    zone: 'America/New_York',
    frequency: [1, 2, 1],
    split: 1,
  })
  // The volumes must be in place before the program is made from these answers. The squat's 6
  // comes back below as landmarks of 5 and 7, one set to either side.
  for (const preference of Object.values(details.userProgramData.orvaneBlockTypePreferences!)) {
    Object.assign(preference.volume!, { SQ: 6, BN: 12, DL: 6 })
  }
  const program = generateProgram(details, null, now)

  test('a partial week, a strength block, peaking and the meet phase', () => {
    // The start keeps its time of day, while the other dates become midnight in New York: 05:00
    // UTC up to 3 March, but 04:00 on 15 March, when summer time has begun. The last code of the
    // peak, P44_3, stands for the meet phase.
    expect(program.cycleStructure).toEqual({
      cycleStructure: {
        RS1: { startingWeek: 1, type: 'R', cycle: ['RS1_1'] },
        S41: { startingWeek: 2, type: 'S', cycle: ['S41_1', 'S42_1', 'S43_1', 'S44_1'] },
        P43: { startingWeek: 6, type: 'P', cycle: ['P41_3', 'P42_3', 'P43_3', 'P44_3'] },
      },
      startDate: new Date('2025-01-08T15:00:00Z'),
      meetDate: new Date('2025-03-15T04:00:00Z'),
      peak: { peakStart: new Date('2025-02-10T05:00:00Z'), taperStart: new Date('2025-03-03T05:00:00Z') },
      prepWeek: { hasPrep: true, prepDays: 2 },
      cycleWeeks: 10,
    })
    // A preparatory block opens the one behind it as well, so two blocks are active from the
    // start. The meet phase is a block of its own here, and its two calendar weeks bring the
    // lengths to the ten of `cycleWeeks`.
    expect(
      Object.entries(program.blocks).map(([id, { type, length, status }]) => [id, type, length, status]),
    ).toEqual([
      ['Block0', 'R', 1, 'active'],
      ['Block1', 'S', 4, 'active'],
      ['Block2', 'P', 3, 'pending'],
      ['Block3', 'P', 2, 'pending'],
    ])
    // An ordinary week has one status per chosen weekday, not per calendar day. The lifter starts
    // on Wednesday 8 January, so Monday's session is disabled and two are left, as `prepDays`
    // says.
    expect(program.weeks.week1).toEqual({
      startingWeek: 1,
      blockType: 'RS1_1',
      cycleID: 0,
      expectedDate: '01/06/25',
      trainingDays: [true, false, true, false, true, false, false],
      trainingDayStatus: ['disabled', 'pending', 'pending'],
      trainingDaysCount: 3,
      status: 'pending',
      blockVolume: null,
    })
    expect(program.weeks.week5).toMatchObject({ blockType: 'S44_1', cycleID: 1, status: 'pending' })
    expect(program.weeks.week8).toMatchObject({ blockType: 'P43_3', cycleID: 2, status: 'holding' })
    // The meet phase has one status per calendar day: Monday 3 March to Saturday 15 March makes
    // 13. The second Friday would be a training day, but the day before the meet is `RAS` whatever
    // the weekday.
    expect(program.weeks.week9).toMatchObject({
      blockType: 'FinalPhase',
      cycleID: 3,
      expectedDate: '03/03/25',
      status: 'holding',
      // prettier-ignore
      trainingDayStatus: [
        'taper', 'off', 'taper', 'off', 'taper', 'off', 'off', 'taper', 'off', 'taper', 'off', 'RAS', 'comp',
      ],
    })
    expect(program.volumeData.squat.strength).toEqual({
      MEV: 5,
      MRV: 7,
      freq: 1,
      totalFreq: 1,
      periodization: 'Linear',
      blockOrDUP: 0,
    })
    expect(program.profile).toEqual({
      currentProgram: 'powerlifting',
      currentWeek: 1,
      currentBlock: 0,
      activeWorkout: null,
      units: 1,
    })
  })

  test("a day's lifts carry their sets and this week's loads", () => {
    const { mainLifts, ...day } = program.days.week2_1!
    expect(day).toEqual({
      week: 2,
      day: 1,
      cycleID: 1,
      blockType: 'S41_1',
      status: 'pending',
      accLifts: [],
      exercises: ['SQ0', 'SQ300', 'BN0', 'BN307', 'TR300'],
      movements: ['SQ_1_0', 'SQ_11_1', 'BN_1_2', 'BN_21_3', 'TR_11_4'],
    })
    // The two squat slots add up to 5 sets, the lower landmark, as this is the first week of the
    // strength block.
    expect(mainLifts!.map(({ sets }) => sets)).toEqual([3, 2, 3, 2, 4])

    // `orvane` has one entry more than there are sets: an empty one at index 0, then 0.832, the
    // percentage of the top set below, and 0.8 for the other two.
    const { volume, ...squat } = mainLifts![0]!
    expect(squat).toEqual({
      liftID: 0,
      type: 'mainLift',
      movement: 'squat',
      isOrvaneProgram: true,
      sets: 3,
      exercise: {
        movement: 'SQ',
        type: '1',
        exerciseShortcode: 'SQ0',
        exerciseName: 'Comp Squat',
        weakness: 0,
        category: 'SQ_1_S41_1_0',
        blockPreferenceExerciseShortcode: null,
      },
      orvane: [{}, { percentage: [0.832] }, { percentage: [0.8] }, { percentage: [0.8] }],
    })
    expect(volume!.orvaneWorkSets).toEqual({
      wsIsUsed: true,
      wsProgression: 'intro_intensity',
      wsProtocol: 'rir',
      wsLoadProgression: [-0.05, -0.0375, -0.025, 0, 0, 0],
      wsRepProgression: [0, 0, 0, 0, 0, 0],
      wsRpeProgression: [-2, -1.5, -1, 0, 0, 0],
      wsRirProgression: [2, 1.5, 1, 0, 0, 0],
      reps: [5],
      rest: [4],
      percentage: [0.8155],
      rpe: [7],
      rir: [3],
      weekIndex: 2,
    })
    expect(volume!.orvaneTopSets).toMatchObject({
      tsIsUsed: true,
      reps: [3],
      percentage: [0.832],
      rpe: [6],
      rir: [4],
    })
    expect(volume!.orvaneIntermediateSets).toMatchObject({
      isIsUsed: false,
      reps: [5],
      percentage: [0.85],
      rpe: [9],
    })
    expect(volume!.orvaneLastSets).toMatchObject({ lsIsUsed: false, reps: [-1], percentage: [0], rpe: [9] })
  })

  test('a block behind the partial week keeps what was trained and swapped before it opened anew', () => {
    // The other tests read the same program, so the changes go into a copy.
    const { weeks, days } = structuredClone(program)
    weeks.week2!.trainingDayStatus[0] = 'complete'
    days.week2_1!.status = 'complete'
    days.week2_2!.mainLifts![0]!.exercise.exerciseShortcode = '_MyExercise'
    // The block is active already and its weeks are not locked, so they are rebuilt around the
    // stored days instead of being filled from nothing.
    const opened = openBlock({ ...program, details, weeks, days, cycleID: 1 })
    // A day counts as kept when the rebuilt week hands back the very object that was stored. Only
    // the completed one does; the other days of the block come back as new documents.
    expect(opened.keptDays).toEqual(['week2_1'])
    expect(opened.days).not.toHaveProperty('week2_1')
    // Only the lift itself was changed above, so the day's flat list of exercises must have been
    // derived from it again.
    expect(opened.days.week2_2!.exercises![0]).toBe('_MyExercise')
    expect(opened.weeks.week2!.trainingDayStatus).toEqual(['complete', 'pending', 'pending'])
  })
})

describe('the older engine, powerbuilding four days a week, without a meet', () => {
  const details = createSampleDetails({
    engine: 'pyrrel',
    program: 'powerbuilding',
    zone: 'Europe/Berlin',
    start: new Date('2025-01-06T11:00:00Z'),
    // The test day that the app picks on 3 January.
    meet: new Date('2025-07-04T10:00:00Z'),
    // A tall lifter is advised 2, 3 and 1 sessions.
    bio: { height: 190 },
  })
  const program = generateProgram(details, null, now)

  test('half a year of blocks', () => {
    const { cycleStructure, prepWeek, cycleWeeks, peak } = program.cycleStructure
    const blocks = Object.entries(cycleStructure).map(([key, block]) => [
      key,
      block.startingWeek,
      ...block.cycle,
    ])
    // The last digit of a key counts the blocks of its type, whereas in a code that place holds
    // the week and the count follows the underscore: key H53 is the third H block, with weeks
    // H51_3 to H54_3.
    expect(blocks).toEqual([
      ['H51', 1, 'H51_1', 'H52_1', 'H53_1', 'H54_1'],
      ['H52', 5, 'H51_2', 'H52_2', 'H53_2', 'H54_2'],
      ['S51', 9, 'S51_1', 'S52_1', 'S53_1', 'S54_1'],
      ['H53', 13, 'H51_3', 'H52_3', 'H53_3', 'H54_3'],
      ['S52', 17, 'S51_2', 'S52_2', 'S53_2', 'S54_2'],
      ['P51', 21, 'P51_1', 'P52_1', 'P53_1', 'P54_1', 'P55_1'],
    ])
    // Both dates are Mondays at midnight in Berlin, which is 22:00 UTC the evening before in
    // summer. A start on a Monday needs no preparatory week, and that is stored as null.
    expect({ prepWeek, cycleWeeks, peak }).toEqual({
      prepWeek: null,
      cycleWeeks: 26,
      peak: { peakStart: new Date('2025-05-25T22:00:00Z'), taperStart: new Date('2025-06-22T22:00:00Z') },
    })
    // 23 June to 4 July makes 12 days, and all of them are counted, days off included. The phase
    // has number 6 because it follows the six blocks above as a seventh.
    expect(program.weeks.week25).toMatchObject({ blockType: 'FinalPhase', cycleID: 6, trainingDaysCount: 12 })
    expect(program.volumeData).toMatchObject({
      powerbuilding: true,
      bench: {
        hypertrophy: { MEV: 9, MRV: 13, freq: 3, totalFreq: 3, periodization: 'Linear', blockOrDUP: 0 },
      },
      upperPull: { hypertrophy: { MEV: 5, MRV: 7 } },
      programVolume: { bench: { hypertrophy: { MEV: 9, MRV: 13 } }, upperPull: { hypertrophy: { MEV: 5 } } },
    })
  })

  test('main lifts and paired accessories', () => {
    const { mainLifts, accLifts, ...day } = program.days.week1_1!
    expect(day).toEqual({
      week: 1,
      day: 1,
      cycleID: 0,
      blockType: 'H51_1',
      status: 'pending',
      exercises: ['BN0', 'LT18', 'QD33', 'BN54', 'HM300', 'LT204'],
      movements: ['BN_A_0', 'UP_B_1'],
    })
    // Each value is wrapped in an array of one. For this lift the medium and high variants repeat
    // the plain key, and the load rises as the reps fall from 6 to 4.
    const prescribe = (reps: number, rpe: number, percentage: number) => ({
      reps: [reps],
      rpe: [rpe],
      percentage: [percentage],
    })
    expect(mainLifts![0]).toEqual({
      liftID: 0,
      type: 'mainLift',
      movement: 'bench',
      sets: 3,
      shifter: 'FALSE',
      dropset: false,
      exercise: {
        movement: 'BN',
        type: 'A',
        exerciseShortcode: 'BN0',
        exerciseName: 'Bench Press',
        weakness: 1,
        category: 'BN_A_CH_H1',
        blockPreferenceExerciseShortcode: null,
      },
      volume: {
        HR: prescribe(6, 6.5, 0.7925),
        HR_MEDIUM_INTENSITY: prescribe(6, 6.5, 0.7925),
        HR_HIGH_INTENSITY: prescribe(6, 6.5, 0.7925),
        MR: prescribe(5, 6.5, 0.8075),
        MR_MEDIUM_INTENSITY: prescribe(5, 6.5, 0.8075),
        MR_HIGH_INTENSITY: prescribe(5, 6.5, 0.8075),
        LR: prescribe(4, 6.5, 0.8235),
        LR_MEDIUM_INTENSITY: prescribe(4, 6.5, 0.8235),
        LR_HIGH_INTENSITY: prescribe(4, 6.5, 0.8235),
      },
    } satisfies ProgramDayLift)
    expect(mainLifts![1]).toMatchObject({
      liftID: 1,
      movement: 'upperPull',
      sets: 3,
      exercise: { movement: 'UP', type: 'B', exerciseShortcode: 'LT18', category: 'UP_B_CH_H1' },
    })
    expect(accLifts!.map(({ accID, sets, exercise }) => [accID, sets, exercise.exerciseShortcode])).toEqual([
      ['1', 4, 'QD33'],
      ['1', 4, 'BN54'],
      ['2', 3, 'HM300'],
      ['2', 3, 'LT204'],
    ])
    // Accessories are numbered from 0 again, apart from the main lifts, and their volumes are
    // plain pairs of numbers instead of prescriptions.
    expect(accLifts![0]).toMatchObject({
      liftID: 0,
      isAccessory: true,
      intensity: [2, 3],
      exercise: { movement: 'QD', category: 'QD' },
      volume: { HR: [10, 15], MR: [8, 12], LR: [6, 10], TUT: [30, 45] },
    })
    // `toMatchObject` passes over extra fields, so the absence of `type` needs its own check.
    expect(accLifts![0]!.exercise).not.toHaveProperty('type')
  })
})
