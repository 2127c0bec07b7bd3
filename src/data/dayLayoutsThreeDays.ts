import type { LayoutRule } from '#/data/dayLayoutRules'

/** Three training days, by split style. */
// prettier-ignore
export const threeDayRules: readonly LayoutRule[] = [
  {
    days: {
      SQ: ['1', '13', '132', '1321', '13212'],
      BN: ['2', '23', '231', '2331', '23311'],
      DL: ['3', '31', '312', '3123', '31233'],
    },
    moves: [
      ['BN3', 2, ({ s, b, d }) => b >= 4 && ['21', '24', '25', '34', '35', '44', '45', '55'].includes(`${s}${d}`)],
      ['BN2', 2, ({ s, b, d }) => b >= 4 && s === 1 && d === 1],
      ['BN5', 2, ({ s, b, d }) => b === 5 && s >= 4 && d === 1],
      ['DL2', 2, ({ s, b, d }) => d === 2 && s === 4 && b >= 3],
      ['DL2', 2, ({ s, b, d }) => d >= 3 && s >= 4 && b === 5],
    ],
    order: [
      ['1', 'SQ1 SQ2 SQ4 BN3 BN4 DL2 BN5', ({ b, d }) => b === 1 || d === 1 || (b === 5 && d >= 3)],
      ['1', 'SQ1 SQ2 BN3 BN4 DL2 SQ4 BN5'],
      ['2', 'BN1 BN2 SQ2 SQ3 SQ4 DL2 DL3 BN3 BN5 SQ5', ({ d }) => d === 5],
      ['2', 'BN1 BN2 SQ5 SQ2 SQ3 SQ4 DL2 DL3 BN3 BN5'],
      ['3', 'DL1 DL2 DL4 BN2 SQ2 SQ4 BN3 DL5'],
    ],
    weeks: {
      112: 'SQ1 | BN1 | DL1 DL2',
      221: 'SQ1 SQ2 | BN1 | DL1 BN2',
      231: 'SQ1 | BN1 BN3 | DL1 BN2 SQ2',
      421: 'SQ1 SQ4 | BN1 SQ2 SQ3 | DL1 BN2',
      432: 'SQ1 SQ4 BN3 | BN1 SQ3 DL2 | DL1 BN2 SQ2',
      522: 'SQ1 DL2 | BN1 SQ5 SQ3 SQ4 | DL1 BN2 SQ2',
      532: 'SQ1 SQ4 BN3 DL2 | BN1 SQ5 SQ3 | DL1 BN2 SQ2',
      542: 'SQ1 SQ4 BN4 DL2 | BN1 SQ5 SQ3 | DL1 BN2 SQ2 BN3',
      552: 'SQ1 BN4 DL2 BN5 | BN1 SQ5 SQ3 | DL1 BN2 SQ2 SQ4 BN3',
    },
  },
  {
    days: {
      SQ: ['1', '11', '111', '1112', '11122'],
      BN: ['2', '22', '222', '2223', '22231'],
      DL: ['3', '33', '333', '3332', '33323'],
    },
    moves: [
      ['SQ5', 1, ({ s, d }) => s === 5 && d === 5],
      ['BN3', 3, ({ s, b, d }) => b === 3 && s >= 4 && d <= 2],
      ['DL4', 3, ({ s, d }) => d === 4 && s === 5],
      ['DL5', 2, ({ s, b, d }) => d === 5 && s === 1 && b <= 2],
    ],
    order: [
      ['1', 'SQ1 SQ2 SQ3 SQ5 BN5'],
      ['2', 'BN1 BN2 BN3 SQ5 SQ4 DL4 DL5'],
      ['3', 'DL1 DL2 DL3 DL4 DL5 BN3 BN4'],
    ],
  },
  {
    days: {
      SQ: ['1', '12', '123', '1232', '12312'],
      BN: ['2', '23', '231', '2331', '23311'],
      DL: ['3', '31', '312', '3123', '31232'],
    },
    insteadDays: [
      ['BN', 5, '23123', ({ s, d }) => s <= 2 || (s === 3 && d <= 2)],
    ],
    moves: [
      ['SQ4', 1, ({ s, b, d }) => s === 4 && b <= 2 && d >= 3],
      ['SQ5', 3, ({ s, d }) => s === 5 && d === 5],
      ['SQ4', 2, ({ s, b, d }) => s === 5 && d === 5 && b >= 3],
      ['BN3', 1, ({ s, b, d }) => b === 4 && s <= 3 && d <= 2],
      ['BN4', 2, ({ s, b, d }) => b === 4 && s <= 3 && d <= 2],
      ['BN5', 2, ({ s, b, d }) => b === 5 && s === 3 && d >= 3],
    ],
    order: [
      ['1', 'SQ1 SQ4 BN3 BN4 BN5 DL2'],
      ['2', 'SQ5 SQ2 SQ4 BN1 BN4 BN5 DL5 DL3'],
      ['3', 'SQ5 SQ3 BN2 BN3 BN5 DL1 DL4'],
    ],
    weeks: {
      524: 'SQ1 SQ4 DL2 | SQ2 SQ5 BN1 DL3 | SQ3 BN2 DL1 DL4',
      542: 'SQ1 SQ4 BN3 BN4 DL2 | SQ5 SQ2 BN1 | SQ3 BN2 DL1',
    },
  },
]
