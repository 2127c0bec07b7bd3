import type { ExerciseSettings } from '#/model/exerciseTypes'

type EffortBand = '6' | '7' | '8' | '9'

/** What isn't logged counts as a hard set. */
function getEffortBand(effort: number, isAccessory: boolean): EffortBand {
  if (isAccessory) {
    if (effort >= 4) return '6'
    if (effort === 3) return '7'
    return effort === 2 ? '8' : '9'
  }
  if (effort <= 6.5) return '6'
  if (effort < 8) return '7'
  return effort < 9 ? '8' : '9'
}

/** The rest after a set; null when none is set. */
export function getAutoTimerSeconds({
  rpe,
  isAccessory,
  restTime,
  autoTimer,
}: {
  /** As logged: reps in reserve on accessories. */
  rpe: string
  isAccessory: boolean
  /** Seconds that the program prescribes. */
  restTime?: number | null
  /** The exercise's own minutes by effort. */
  autoTimer: ExerciseSettings['autoTimer']
}): number | null {
  const chosen = autoTimer?.[getEffortBand(Number.parseFloat(rpe), isAccessory)]
  return (restTime ?? (chosen ?? 0) * 60) || null
}
