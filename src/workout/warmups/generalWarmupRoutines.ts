/**
 * Holds the warm-up drills, groups them into routines and chooses a routine for a day's lifts.
 * Routines share the same drill objects, so these must not be changed in place. The chooser
 * returns a key rather than the list, and its rules run from the most specific to the fallback.
 */
export interface WarmupDrill {
  exercise: string
  /**
   * Also the key of the drill's row on the screen, so it must be unique within a routine.
   */
  exerciseShortcode: string
  notes: string
}

const drill = (exercise: string, exerciseShortcode: string, notes: string): WarmupDrill => ({
  exercise,
  exerciseShortcode,
  notes,
})

const squat = drill('Bodyweight Squat', 'MO101', '10-15 reps')
const legSwings = drill('Dynamic Leg Swings', 'MO102', '10 reps per side')
const hipRotations = drill('Lying Hip Rotations', 'MO113', '20 reps')
const deadbug = drill('Deadbug', 'MO2', '10 reps per side')
const birdDogs = drill('Bird Dogs', 'MO12', '10 reps per side')
const gluteBridge = drill('Glute Bridge', 'MO13', '10 - 20 Reps')
const lateralRaise = drill('Lateral Raise', 'SH302', '10 reps per side')
const frontRaise = drill('Front Raise', 'SH85', '10 reps per side')
const reverseFlye = drill('Reverse Flye', 'MO104', '10 reps per side')
const clappingPushUp = drill('Clapping Push-up', 'JP189', '3-5 reps')
const bandPullaparts = drill('Band Pullaparts', 'MO3', '10 - 20 Reps')

/**
 * Returns a copy, since the drill is shared: editing birdDogs itself would change its notes in 'S'
 * too.
 */
const perSide = (row: WarmupDrill) => ({ ...row, notes: '10 Reps per side' })

/** By the day's lifts: squat, bench, deadlift; conventional or sumo. */
export const generalWarmupRoutines = {
  S: [squat, legSwings, hipRotations, deadbug, birdDogs],
  B: [lateralRaise, frontRaise, reverseFlye, clappingPushUp, bandPullaparts],
  BDM: [squat, legSwings, hipRotations, perSide(birdDogs), deadbug],
  BDC: [squat, legSwings, hipRotations, frontRaise, bandPullaparts],
  DM: [squat, legSwings, hipRotations, perSide(birdDogs), gluteBridge],
  DC: [squat, perSide(deadbug), hipRotations, perSide(birdDogs), gluteBridge],
  SBD: [squat, legSwings, hipRotations, gluteBridge, lateralRaise, bandPullaparts],
} satisfies Record<string, WarmupDrill[]>

/** `deadliftStyle` 0 is conventional; undefined while the program's details load. */
export function findWarmupRoutine(
  movements: readonly string[],
  deadliftStyle: number | null | undefined,
): keyof typeof generalWarmupRoutines {
  const has = (movement: string) => movements.includes(movement)
  // Null and any number other than 0 fall on the sumo side.
  const isConventional = deadliftStyle === 0
  // Comes before the rules below, so a deadlift day whose style isn't known yet gets 'SBD' rather
  // than a guess.
  if (!movements.length || deadliftStyle === undefined) return 'SBD'
  // Must precede the next rule, which a day with all three lifts would also meet.
  if (has('BN') && has('SQ') && has('DL')) return 'SBD'
  // With SQ and BN, style 0 gives 'BDC' and style 1 or null gives 'BDM'.
  if (has('BN') && (has('SQ') || has('UP'))) return isConventional ? 'BDC' : 'BDM'
  // No bench is left here if there is a squat, so SQ with DL ends as 'S' whatever the style.
  if (has('SQ')) return 'S'
  // BN with DL but no SQ or UP also ends here, as 'B'.
  if (has('BN') || has('UP')) return 'B'
  if (has('DL')) return isConventional ? 'DC' : 'DM'
  return 'S'
}
