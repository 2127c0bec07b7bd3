/*
 * Draws labels as a group of radio buttons, of which the caller holds the chosen index and gets
 * the new one.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText2 } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { RadioMark } from '#/ui/checks/RadioMark'
import { Radios } from '#/ui/selection/Radios'

interface RadioRowsProps {
  /**
   * Have to differ from one another, as each is also the key of its row.
   */
  labels: readonly string[]
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
}

/** One option a row, with a radio button at its end. */
export const RadioRows = ({ labels, ...choice }: RadioRowsProps) => (
  <View role="radiogroup">
    <Radios {...choice} data={labels} keyExtractor={label => label}>
      {({ choice: { item, isSelected }, touch }) => (
        <Touchable {...touch} style={styles.row}>
          <BodyText2 style={styles.label}>{item}</BodyText2>
          <RadioMark isSelected={isSelected} />
        </Touchable>
      )}
    </Radios>
  </View>
)

/**
 * The label takes the free width, which pushes the mark to the end of the row and lets long texts
 * wrap.
 */
const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  label: { flex: 1 },
})
