/*
 * Holds the lists, field names, conversions and validation behind the periodization form. Stored
 * styles are nested by lift and block, while the form needs flat fields, so `readStyles` and
 * `writeStyles` translate between the two. Both walk the same list of lift and block pairs, as
 * does the validation schema, which keeps the fields in step.
 */
import { number, object } from 'yup'
import { createUserProgramData } from '#/model/detailsDefaults'
import type { PerLiftAndBlock } from '#/model/detailsTypes'
import type { CompetitionLift, VolumeBlockType } from '#/model/types'
import { MUST_SELECT_AN_OPTION } from '#/ui/forms/validationMessages'
import { YES, yesOrNo } from '../yesNo'

export const periodizationTypesUiData: readonly { lift: CompetitionLift; title: string }[] = [
  { lift: 'squat', title: 'Squat' },
  { lift: 'bench', title: 'Bench Press' },
  { lift: 'deadlift', title: 'Deadlift' },
]

export const periodizationSubtypesUiData: readonly { block: VolumeBlockType; title: string }[] = [
  { block: 'hypertrophy', title: 'Hypertrophy' },
  { block: 'strength', title: 'Strength' },
  { block: 'peaking', title: 'Peaking' },
]

/**
 * Stored styles are positions in this list, so its order must not change; its length also sets the
 * upper limit in validation.
 */
export const choicesUiData = ['Linear', 'Alternating', 'Undulating', 'Let Tovrin Decide']

export type StyleField = `${CompetitionLift}${Capitalize<VolumeBlockType>}Index`
/** Positions in `choicesUiData`; -1: not chosen. */
type StyleValues = Record<StyleField, number>
export type PeriodizationValues = StyleValues & { ynIndex: number }

const blockNames = { hypertrophy: 'Hypertrophy', strength: 'Strength', peaking: 'Peaking' } as const

/**
 * Squat and strength, for example, give `squatStrengthIndex`.
 */
export const getStyleField = (lift: CompetitionLift, block: VolumeBlockType): StyleField =>
  `${lift}${blockNames[block]}Index`

/**
 * Three lifts times three blocks make nine entries.
 */
const styles = periodizationTypesUiData.flatMap(({ lift }) =>
  periodizationSubtypesUiData.map(({ block }) => ({ lift, block, field: getStyleField(lift, block) })),
)

/**
 * The cast holds because `styles` covers every lift and block.
 */
const fillFields = <Value>(valueOf: (style: (typeof styles)[number]) => Value) =>
  Object.fromEntries(styles.map(style => [style.field, valueOf(style)])) as Record<StyleField, Value>

/**
 * A missing record, lift or block reads as -1, so that nothing is preselected.
 */
export const readStyles = (stored: Partial<PerLiftAndBlock> | undefined): StyleValues =>
  fillFields(({ lift, block }) => stored?.[lift]?.[block] ?? -1)

export function writeStyles(values: StyleValues): PerLiftAndBlock {
  const { periodization } = createUserProgramData()
  for (const { lift, block, field } of styles)
    if (values[field] >= 0) periodization[lift][block] = values[field]
  return periodization
}

/**
 * With four choices the range is 0 to 3, so an unchosen -1 fails with the message.
 */
const style = number()
  .min(0, MUST_SELECT_AN_OPTION)
  .max(choicesUiData.length - 1, MUST_SELECT_AN_OPTION)

/** The styles count only for a lifter who wants to choose them. */
export const validationSchema = object({
  ynIndex: yesOrNo,
  ...fillFields(() => number().when('ynIndex', { is: YES, then: () => style })),
})
