import { useState } from 'react'
import { Button } from '#/ui/buttons/Button'
import { Switch } from '#/ui/checks/Switch'
import { Row } from '#/ui/layout/Row'
import { RestTimePresetDialog } from './RestTimePresetDialog'

interface AutoTimerRowProps {
  isOn: boolean
  onToggle: (isOn: boolean) => void
  /** Leads to the exercise's own minutes. */
  onSettingsPress: () => void
  /** The program's own rest in seconds. */
  restTime?: number
}

/** Whether a logged set starts the rest timer, and the way to how long it runs. */
export function AutoTimerRow({ isOn, onToggle, onSettingsPress, restTime }: AutoTimerRowProps) {
  const [isExplained, setExplained] = useState(false)
  return (
    <Row justifyContent="space-between">
      <Button
        variant="primary"
        size="medium"
        leftIcon="gear"
        onPress={restTime ? () => setExplained(true) : onSettingsPress}
      >
        {restTime ? `Auto Timer\n${restTime} seconds` : 'Auto Timer'}
      </Button>
      <Switch accessibilityLabel="Auto Timer" value={isOn} onValueChange={onToggle} />
      <RestTimePresetDialog
        isVisible={isExplained}
        onClose={() => setExplained(false)}
        onShowTimerAnywayPress={onSettingsPress}
      />
    </Row>
  )
}
