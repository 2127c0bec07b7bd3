import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Button } from '#/ui/buttons/Button'
import { Switch } from '#/ui/checks/Switch'
import { Row } from '#/ui/layout/Row'
import { outOfReach } from '#/ui/platform/outOfReach'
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
    <Row>
      <Button
        variant="primary"
        size="medium"
        leftIcon="gear"
        style={styles.thumb}
        onPress={restTime ? () => setExplained(true) : onSettingsPress}
      >
        {restTime ? `Auto Timer\n${restTime} seconds` : 'Auto Timer'}
      </Button>
      <Pressable
        role="switch"
        aria-checked={isOn}
        accessibilityLabel="Auto Timer"
        onPress={() => onToggle(!isOn)}
        style={styles.switch}
      >
        <View {...outOfReach} style={styles.picture}>
          <Switch value={isOn} />
        </View>
      </Pressable>
      <RestTimePresetDialog
        isVisible={isExplained}
        onClose={() => setExplained(false)}
        onShowTimerAnywayPress={onSettingsPress}
      />
    </Row>
  )
}

const styles = StyleSheet.create({
  thumb: { minHeight: 48 },
  /** All that the button leaves: a shaking hand hits it. */
  switch: { flex: 1, minHeight: 56, alignItems: 'flex-end', justifyContent: 'center' },
  picture: { pointerEvents: 'none' },
})
