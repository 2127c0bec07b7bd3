/*
 * Picks the text that leads from a finished block to the next one. Week codes are reduced to their
 * first letter, which names the pair, and their last character, which tells two kinds of
 * hypertrophy pairs apart. `introduceNextBlock` finds the two codes in a list of weeks and hands
 * them to `getBlockTransitionText`; a pair without a text gives an empty string.
 */
import type { ProgramWeek } from '#/model/types'

/**
 * Stands outside the table because the letters HH alone can't choose between this text and the one
 * for fewer reps.
 */
const SAME_REPS =
  'Another hypertrophy block. Your main exercises keep the reps per set of your last block. You still overload them, because your number of sets rises from week to week.'

/** By the letters of the finished block and the next one. */
const TEXTS: Readonly<Partial<Record<string, string>>> = {
  HH: 'Another hypertrophy block, now with slightly fewer reps in a set than the last one. It supports your bodyweight goals and eases your way into the coming strength block.',
  HS: 'Well done, your hypertrophy block is behind you! The first week of strength work may feel heavy. Give it time: your body adapts fast, and it learns to turn your new muscle into force.',
  SS: 'One strength block done, another one ahead. The weights go up, so your sets have slightly fewer reps. You will do about as many sets as before, or fewer if the last weeks were hard on you.',
  SH: 'Back to hypertrophy: you want strength and muscle, so you train for both in turn. Your body stops responding when it does the same for too long, and with the strength that you have gained you can grow on heavier weights.',
  SP: 'Time to peak. You sharpen your technique, get used to weights near your max and let go of fatigue. Don’t worry if you feel worse for a while. That is part of it, and the taper at the end is there to freshen you up.',
  BH: 'From a bridge into hypertrophy: there is no better start for the long run. You build muscle first, and that leads smoothly into more focused powerlifting.',
  BS: 'Going from a bridge straight into strength work can be hard, because the weights are much heavier. Choose them with care in the first weeks, and collect good sets at moderate loads.',
}

/** What the lifter reads about the way from one block to the next, by the codes of their weeks. */
export function getBlockTransitionText(finished: string | undefined, next: string | undefined): string {
  if (!finished || !next) return ''
  // From `H51_4` to `S41_1` this gives HS, and the numbers between play no part.
  const letters = `${finished[0]}${next[0]}`
  // From `H41_1` to `H51_2` this gives 12. Only the order 12 or 34 keeps the reps, so 23 falls
  // through to the table's HH text.
  const versions = `${finished.at(-1)}${next.at(-1)}`
  if (letters === 'HH' && (versions === '12' || versions === '34')) return SAME_REPS
  return TEXTS[letters] ?? ''
}

type Coded = Pick<ProgramWeek, 'cycleID' | 'startingWeek' | 'blockType'>

/** The same for a finished block. `weeks` are in order. */
export function introduceNextBlock(weeks: readonly Coded[], cycleID: number): string {
  // Relies on the order of `weeks`: the last match has to be the block's final week for the search
  // below to work.
  const finished = weeks.filter(week => week.cycleID === cycleID)
  // A block whose last week starts at 4 is followed by the week that starts at 5. With no finished
  // week the comparison is with undefined, which no number equals, so the result is an empty
  // string.
  const next = weeks.find(({ startingWeek }) => startingWeek - 1 === finished.at(-1)?.startingWeek)
  return getBlockTransitionText(finished[0]?.blockType, next?.blockType)
}
