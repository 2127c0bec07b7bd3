/*
 * Checks which chips of a single day are shown in full as the room shrinks, for a selected main
 * lift and for selected accessories.
 */
import { expect, test } from 'vitest'
import { chooseFullChips } from './chipLayout'

const chip = (movementCode: string, movementIndex: number) => ({
  movementCode,
  movementIndex,
  numberOfExercises: 1,
})
const squat = chip('SQ', 0)
const bench = chip('BN', 1)
/**
 * Shares index 3 with arms, so only the code tells them apart: at 111 points UB alone stays full,
 * and without a code neither does.
 */
const back = chip('UB', 3)
const arms = chip('BI', 3)
const week = [{ exercises: [squat, bench, back, arms] }]

test.each([
  { code: 'BN', movementIndex: 1, room: 176, full: [squat, bench, back, arms] },
  { code: 'BN', movementIndex: 1, room: 112, full: [squat, bench] },
  { code: 'UB', movementIndex: 3, room: 112, full: [back, arms] },
  { code: 'UB', movementIndex: 3, room: 111, full: [back] },
  { code: undefined, movementIndex: 3, room: 111, full: [] },
])(
  'with $room points for the bars, $full.length of 4 chips show their sets',
  ({ room, full, ...adjusted }) => {
    expect(week[0]!.exercises.filter(chooseFullChips(week, adjusted, room))).toEqual(full)
  },
)
