import { MaxWarmupRepsRow, WarmupStyleRow } from '#/exercises/settings/ExerciseWarmupSettings'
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
  const isPounds = warmups?.units === 'lb'
  return (
    <MenuItem
      leftComponent="route"
      rightComponent={
        <Row>
          <BodyText1 semanticColor="onSurfaceVariant">{isPounds ? 'Pounds' : 'Kilograms'}</BodyText1>
          <Switch
            accessibilityLabel="Pounds"
            value={isPounds}
            onValueChange={isOn => updateUnits(isOn ? 'lb' : 'kg')}
          />
        </Row>
      }
    >
      Units
    </MenuItem>
  )
}
