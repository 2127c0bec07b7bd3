import { startTransition, useOptimistic, useRef } from 'react'
import { MaxWarmupRepsRow, WarmupStyleRow } from '#/exercises/settings/ExerciseWarmupSettings'
import type { WeightUnit } from '#/model/exerciseTypes'
import type { FormerUnit } from '#/program/exercises/changeWeightUnit'
import { useGlobalWarmups } from '#/program/exercises/useGlobalWarmups'
import { BodyText1 } from '#/theme/Text'
import { Switch } from '#/ui/checks/Switch'
import { Row } from '#/ui/layout/Row'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { Separator } from '#/ui/menus/Separator'

/** What counts for every exercise without settings of its own. */
export function BasicSetupMenu() {
  const { warmups, updateMaxWarmupReps, updateWarmupStyle } = useGlobalWarmups()
  if (!warmups) return null
  return (
    <Menu title="BASIC SETUP">
      <UnitsMenuItem />
      <Separator />
      <MaxWarmupRepsRow icon="flag-3" maxWarmupReps={warmups.maxWarmupReps} onChange={updateMaxWarmupReps} />
      <Separator />
      <WarmupStyleRow icon="sliders-vert-2" warmupStyle={warmups.warmupStyle} onChange={updateWarmupStyle} />
    </Menu>
  )
}

function UnitsMenuItem() {
  const { warmups, updateUnits } = useGlobalWarmups()
  // As long as the page is open, a second press takes the first one back.
  const former = useRef<FormerUnit>({})
  // The exercises change along, which takes a moment. The switch doesn't wait for them.
  const [units, showUnits] = useOptimistic(warmups?.units)
  const isPounds = units === 'lb'
  const choose = (chosen: WeightUnit) =>
    startTransition(async () => {
      showUnits(chosen)
      await updateUnits(chosen, former.current)
    })
  return (
    <MenuItem
      leftComponent="route"
      rightComponent={
        <Row>
          <BodyText1 semanticColor="onSurfaceVariant">{isPounds ? 'Pounds' : 'Kilograms'}</BodyText1>
          <Switch
            accessibilityLabel="Pounds"
            value={isPounds}
            onValueChange={isOn => choose(isOn ? 'lb' : 'kg')}
          />
        </Row>
      }
    >
      Units
    </MenuItem>
  )
}
