import { Pressable, StyleSheet, View } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2, LabelMediumText } from '#/theme/Text'
import { Switch } from '#/ui/checks/Switch'

interface AutoTimerRowProps {
  isOn: boolean
  onToggle: (isOn: boolean) => void
  /** The program's own rest in seconds. */
  restTime?: number
}

/** Whether a logged set starts the rest timer. The whole row is the switch. */
export const AutoTimerRow = ({ isOn, onToggle, restTime }: AutoTimerRowProps) => (
  <Pressable
    role="switch"
    aria-checked={isOn}
    accessibilityLabel="Auto Timer"
    onPress={() => onToggle(!isOn)}
    style={styles.row}
  >
    <SvgIcon type="timer" semanticColor="onSurfaceVariant" />
    <View style={styles.texts}>
      <BodyText2>Auto Timer</BodyText2>
      {restTime !== undefined && (
        <LabelMediumText semanticColor="onSurfaceVariant">{`${restTime} seconds`}</LabelMediumText>
      )}
    </View>
    <View aria-hidden style={styles.picture}>
      <Switch value={isOn} tabIndex={-1} />
    </View>
  </Pressable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, minHeight: 56 },
  texts: { flex: 1 },
  picture: { pointerEvents: 'none' },
})
