/*
 * Renders one exercise slot as a rounded row with a drag handle, its name and its options menu.
 * The row has no gesture of its own: SlotRows wraps it in the detector that moves it. The name is
 * built once, for the visible text and for the label of the menu button.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import type { SlotEntry } from './slotList'
import { SlotMenu } from './SlotMenu'

/** An exercise slot, with what can be done to it. */
export function SlotRow({ entry }: { entry: SlotEntry }) {
  const { colors, cornerRadius } = useAppTheme()
  // The last character of the slot's key tells apart slots of the same exercise and type: a key
  // ending in 2 gives "Name (Type - 2)".
  const name = `${entry.exerciseName} (${entry.exerciseType} - ${entry.exercise.at(-1)})`
  return (
    <View style={[styles.row, { borderRadius: cornerRadius.S, backgroundColor: colors.bgElevatedTertiary }]}>
      <DragHandle />
      <BodyText1 numberOfLines={2} semanticColor="labelPrimary" style={styles.name}>
        {name}
      </BodyText1>
      <View>
        <SlotMenu name={name} entry={entry} />
      </View>
    </View>
  )
}

/**
 * Both the diameter of a dot and the gap between dots, in either direction.
 */
const DOTS = 3

const DragHandle = () => (
  <View style={styles.handle}>
    {[0, 1, 2].map(row => (
      <View key={row} style={styles.dots}>
        <Circle size={DOTS} semanticColor="labelTertiary" />
        <Circle size={DOTS} semanticColor="labelTertiary" />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingLeft: spacing.sm },
  name: { flex: 1 },
  handle: { gap: DOTS },
  dots: { flexDirection: 'row', gap: DOTS },
})
