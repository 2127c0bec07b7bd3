import { Fragment } from 'react'
import { useSpecialtyPlates, type SpecialtyPlate } from '#/program/exercises/useSpecialtyPlates'
import { Menu } from '#/ui/menus/Menu'
import { OptionRow } from '#/ui/menus/OptionRow'
import { Separator } from '#/ui/menus/Separator'

const PLATES: readonly SpecialtyPlate[] = ['100 lb', '55 lb', '35 lb', '50 kg']

const availablePlateCounts = ['0', '1', '2', '3', '4', '5', '5+']
const options = availablePlateCounts.map(title => ({ title }))

/** The plates that not every gym has. */
export function AvailablePlatesMenu() {
  const { specialtyPlates, updateSpecialtyPlates } = useSpecialtyPlates()
  if (!specialtyPlates) return null
  return (
    <Menu title="AVAILABLE PLATES">
      {PLATES.map((plate, index) => (
        <Fragment key={plate}>
          {index > 0 && <Separator />}
          <OptionRow
            label={`Pairs of ${plate} plates`}
            title={`Pairs of ${plate} plates`}
            options={options}
            selectedIndex={availablePlateCounts.indexOf(specialtyPlates[plate])}
            onSelectedIndexChange={count => updateSpecialtyPlates(plate, availablePlateCounts[count]!)}
          />
        </Fragment>
      ))}
    </Menu>
  )
}
