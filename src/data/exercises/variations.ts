import type { CompetitionLift } from '#/model/types'

/**
 * Shares of the competition lift's max, for every barbell lift that a program may have in its place. Other exercises are
 * prescribed by effort until they have a max.
 */
export const VARIATIONS: Readonly<Record<CompetitionLift, Record<string, number>>> = {
  squat: { SQ1: 0.8, SQ2: 0.95, SQ3: 0.9, SQ5: 0.85, SQ6: 0.9, SQ11: 0.8, SQ12: 1, DL134: 0.9 },
  bench: {
    ...{ BN47: 0.92, BN52: 0.95, BN53: 0.95, BN61: 0.9, BN73: 0.92, BN310: 0.88, BN311: 1 },
    ...{ BN62: 0.8, BN65: 0.75, BN80: 0.9, BN82: 0.9, BN95: 1.05, BN98: 1, BN304: 1 },
  },
  deadlift: {
    // From blocks.
    ...{ DL97: 1.05, DL125: 1.05, DL126: 1.05, DL136: 1.05, DL137: 1.05, DL147: 0.8 },
    // From a deficit.
    ...{ DL118: 0.93, DL301: 0.93, DL132: 0.93, DL119: 0.9, DL133: 0.9 },
    ...{ DL101: 0.95, DL102: 1, DL302: 1, DL99: 0.9, DL138: 0.9, DL100: 0.85, DL122: 0.9 },
    ...{ DL150: 0.75, DL14: 0.7 },
  },
}
