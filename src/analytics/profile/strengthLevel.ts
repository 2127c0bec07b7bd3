/** Up to which DOTS score a lifter is of this level; the last one has no end. */
interface Level {
  male: number
  female: number
  color: string
}

const LEVELS: readonly Level[] = [
  { male: 238, female: 209.6, color: '#79C519' },
  { male: 278.7, female: 241.1, color: '#FF9921' },
  { male: 316, female: 274.3, color: '#F2F2F2' },
  { male: 342.6, female: 300.4, color: '#195EC5' },
  { male: 377.2, female: 338.2, color: '#3C19C5' },
  { male: 415, female: 374, color: '#C51938' },
  { male: 437.7, female: 407.4, color: '#976212' },
  { male: 464.5, female: 440.5, color: '#A9A9A9' },
  { male: 495.9, female: 481.1, color: '#CF9017' },
  { male: Infinity, female: Infinity, color: '#111111' },
]

interface DotsLevel {
  badgeColor: string
  /** "Level 4" */
  badgeTitle: string
  /** Percent of the way to the next level. */
  progress: number
}

export function selectBadgeAndTitle(score: number, sex: string): DotsLevel {
  const bounds = LEVELS.map(({ male, female }) => (sex === 'male' ? male : female))
  const found = bounds.findIndex(bound => bound >= score)
  const index = found < 0 ? LEVELS.length - 1 : found
  const start = bounds[index - 1] ?? 0
  const isLast = index === LEVELS.length - 1
  return {
    badgeColor: LEVELS[index]!.color,
    badgeTitle: `Level ${index + 1}`,
    progress: isLast ? 100 : ((score - start) / (bounds[index]! - start)) * 100,
  }
}
