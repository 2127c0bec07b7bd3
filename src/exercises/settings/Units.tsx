import type { WeightUnit } from '#/model/exerciseTypes'
import { OptionRow } from '#/ui/menus/OptionRow'

/** By the index that the whole app uses for units. */
export const unitTypes = [
  { code: 'LB', title: 'Pounds' },
  { code: 'KG', title: 'Kilograms' },
] as const

export const unitTypeCodes = unitTypes.map(({ code }) => code)

/** As an exercise's record stores it. */
export const unitOfIndex = (index: number): WeightUnit => (index === 0 ? 'lb' : 'kg')

export interface UnitsProps {
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
}

/** A menu's row that shows the unit and lets the lifter choose another. */
export const Units = (selection: UnitsProps) => (
  <OptionRow
    label="Units"
    title="Choose Units"
    value={unitTypes[selection.selectedIndex === 0 ? 0 : 1].title}
    options={unitTypes}
    {...selection}
  />
)
