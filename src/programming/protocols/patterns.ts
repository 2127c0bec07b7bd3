/*
 * Connects the names of progressions with their icons, their order and the fields that a choice
 * stores. A chosen name becomes lists of steps, which activate completes with the flags that make
 * the preference count. No name is stored, so findRpePattern compares the lists to recover it and
 * falls back to findProgressionType when none match.
 */
import {
  findProgressionType,
  getLoadProgression,
  getRepProgression,
  getRirProgression,
  getRpeProgression,
  hasRepProgression,
  type ProgressionName,
} from '#/engine/newer/progressionPatterns'
import type { SetGroupPreference, SetGroupPrefix } from '#/model/slotTypes'
import type { IconName } from '#/theme/icons/icons'
import { activate } from './setGroupRules'

/**
 * The key order matters: RPE_PATTERNS is read from it, and REP_PATTERNS keeps it. The Record type
 * demands an icon for each ProgressionName.
 */
export const PROGRESSION_ICONS: Readonly<Record<ProgressionName, IconName>> = {
  '+1 INT (Linear)': 'progression-plus-one-int-linear',
  '+0.5 INT (Linear)': 'progression-plus-half-int-linear',
  Static: 'progression-static',
  '-0.5 INT (Linear)': 'progression-minus-half-int-linear',
  '-1 INT (Linear)': 'progression-minus-one-int-linear',
  '+1 INT (Plateau)': 'progression-plus-one-int-plateau',
  '+1 INT (Inverted Plateau)': 'progression-plus-one-int-inverted-plateau',
  '-1 INT (Inverted Plateau)': 'progression-minus-one-int-inverted-plateau',
  'Alternating A': 'progression-alternating-a',
  'Alternating B': 'progression-alternating-b',
  'Pacing A': 'progression-pacing-a',
  'Pacing B': 'progression-pacing-b',
}

/** In the order in which a lifter chooses from them. */
export const RPE_PATTERNS = Object.keys(PROGRESSION_ICONS) as ProgressionName[]

/** Sets go by the same ones. */
export const REP_PATTERNS = RPE_PATTERNS.filter(hasRepProgression)

/** Two patterns have the same RPE steps: their loads tell which of them was chosen. */
export const findRpePattern = (rpeSteps: readonly number[], loadSteps: readonly number[]): ProgressionName =>
  RPE_PATTERNS.find(
    name =>
      String(getRpeProgression(name)) === String(rpeSteps) &&
      String(getLoadProgression(name)) === String(loadSteps),
  ) ?? findProgressionType(rpeSteps, true)

/**
 * For the prefix ts this sets tsRepProgression and the three flags, and touches no load, RIR or
 * RPE steps.
 */
export const chooseRepPattern = (prefix: SetGroupPrefix, pattern: ProgressionName): SetGroupPreference =>
  activate(prefix, { [`${prefix}RepProgression`]: getRepProgression(pattern) })

/**
 * All three lists have to change together: findRpePattern needs RPE and load steps of the same
 * pattern to recognise it.
 */
export const chooseRpePattern = (prefix: SetGroupPrefix, pattern: ProgressionName): SetGroupPreference =>
  activate(prefix, {
    [`${prefix}LoadProgression`]: getLoadProgression(pattern),
    [`${prefix}RirProgression`]: getRirProgression(pattern),
    [`${prefix}RpeProgression`]: getRpeProgression(pattern),
  })
