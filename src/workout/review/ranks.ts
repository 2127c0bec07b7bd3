import type { AwardRecord } from '#/model/exerciseTypes'

// What a place among an exercise's records is worth, and what it is called.

/** Records compared overall, and among sets of the same reps. */
export const RANK_RANGE = 10
export const RANK_RANGE_REP_SPECIFIC = 5

type RankKind = 'weight' | 'estimate' | 'volume'

/** A heavier set is worth more than a better estimate, and that more than a bigger volume. */
const FIRST_PLACE: Record<RankKind, number> = { weight: 1000, estimate: 990, volume: 980 }
export const ALL_TIME_RECORD = FIRST_PLACE.weight
const TIE = 50

/** 0 behind the last place that counts. */
export const getRankPoints = (kind: RankKind, rank: number, isTie = false): number =>
  rank > RANK_RANGE ? 0 : FIRST_PLACE[kind] - 100 * (rank - 1) - (isTie ? TIE : 0)

type RankTexts = Pick<AwardRecord, 'rankAward' | 'rankAwardIcon' | 'awardType'>

interface KindTexts {
  awardType: string
  /** The first place's label and icon, and those of a tie for it; the second label is for sets of the same reps. */
  first: [overall: string, sameReps: string, icon: string]
  firstTie: [overall: string, sameReps: string, icon: string]
  /** Behind the place's number. */
  later: [overall: string, sameReps: string]
  laterIcons: [own: string, tie: string]
}

const TEXTS: Record<RankKind, KindTexts> = {
  weight: {
    awardType: 'Absolute Weight',
    first: ['All-time PR', 'All-time Rep PR', 'fire'],
    firstTie: ['Tie PR', 'Tied All-time Rep PR', 'align-middle'],
    later: ['heaviest weight', 'heaviest weight for rep range'],
    laterIcons: ['lightning', 'align-middle'],
  },
  estimate: {
    awardType: 'Estimated Max',
    first: ['New Est. Max', 'New Est. Rep Max', 'trend-up-2'],
    firstTie: ['Tie est. max PR', 'Tie est. max rep PR', 'align-middle'],
    later: ['estimated max', 'estimated rep max'],
    laterIcons: ['lightning', 'align-middle'],
  },
  volume: {
    awardType: 'Volume',
    first: ['Volume PR', 'Volume PR', 'soundwave'],
    firstTie: ['Tie 1st volume', 'Tie 1st volume', 'soundwave'],
    later: ['volume', 'volume'],
    laterIcons: ['soundwave', 'soundwave'],
  },
}

const getOrdinal = (rank: number) => `${rank}${{ 2: 'nd', 3: 'rd' }[rank] ?? 'th'}`

/** How points read. */
export function getRankTexts(points: number, isRepPR: boolean): RankTexts {
  for (const kind of ['weight', 'estimate', 'volume'] as const) {
    const lost = FIRST_PLACE[kind] - points
    if (lost % TIE !== 0) continue
    const isTie = lost % 100 !== 0
    const rank = Math.floor(lost / 100) + 1
    const { awardType, first, firstTie, later, laterIcons } = TEXTS[kind]
    const own = isRepPR ? 1 : 0
    if (rank === 1) {
      const texts = isTie ? firstTie : first
      return { awardType, rankAward: texts[own], rankAwardIcon: texts[2] }
    }
    const rankAward = `${isTie ? 'tied ' : ''}${getOrdinal(rank)} ${later[own]}`
    return { awardType, rankAward, rankAwardIcon: laterIcons[isTie ? 1 : 0] }
  }
  throw new Error(`No rank is worth ${points} points.`)
}
