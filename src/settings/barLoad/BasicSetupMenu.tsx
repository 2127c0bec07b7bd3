import { useState } from 'react'
import { MaxWarmupRepsRow, WarmupStyleRow } from '#/exercises/settings/ExerciseWarmupSettings'
import type { WeightUnit } from '#/model/exerciseTypes'
import { useGlobalWarmups } from '#/program/exercises/useGlobalWarmups'
import { BodyText1 } from '#/theme/Text'
import { Switch } from '#/ui/checks/Switch'
import { Row } from '#/ui/layout/Row'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { Separator } from '#/ui/menus/Separator'

/** What counts for every exercise without settings of its own. */
export function BasicSetupMenu() {
  const { warmups, updateUnits, updateMaxWarmupReps, updateWarmupStyle } = useGlobalWarmups()
  if (!warmups) return null
  return (
    <Menu title="BASIC SETUP">
      <UnitsMenuItem units={warmups.units} onChange={updateUnits} />
      <Separator />
      <MaxWarmupRepsRow icon="flag-3" maxWarmupReps={warmups.maxWarmupReps} onChange={updateMaxWarmupReps} />
      <Separator />
      <WarmupStyleRow icon="sliders-vert-2" warmupStyle={warmups.warmupStyle} onChange={updateWarmupStyle} />
    </Menu>
  )
}

interface UnitsMenuItemProps {
  /** As stored. */
  units: WeightUnit
  onChange: (units: WeightUnit) => void
}

function UnitsMenuItem({ units, onChange }: UnitsMenuItemProps) {
  const [isPounds, setPounds] = useState(units === 'lb')
  const choose = (isOn: boolean) => {
    setPounds(isOn)
    onChange(isOn ? 'lb' : 'kg')
  }
  return (
    <MenuItem
      leftComponent="route"
      rightComponent={
        <Row>
          <BodyText1 semanticColor="onSurfaceVariant">{isPounds ? 'Pounds' : 'Kilograms'}</BodyText1>
          <Switch accessibilityLabel="Pounds" value={isPounds} onValueChange={choose} />
        </Row>
      }
    >
      Units
    </MenuItem>
  )
}
