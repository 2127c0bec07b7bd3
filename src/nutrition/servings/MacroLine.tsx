import { StyleSheet, View } from 'react-native'
import type { Macros } from '#/model/food'
import { floorMacros } from '#/program/food/servings'
import { spacing } from '#/theme/spacing'
import { BodyText3 } from '#/theme/Text'
import { readMacros } from './serving'

/** A food's values in columns, so that those of several rows line up. */
export function MacroLine({ food }: { food: Macros }) {
  const { calories, fats, carbs, proteins } = floorMacros(readMacros(food))
  return (
    <View style={styles.line}>
      {[`Cal: ${calories}`, `F: ${fats}g`, `C: ${carbs}g`, `P: ${proteins}g`].map(value => (
        <BodyText3 key={value} semanticColor="onSurfaceVariant" style={styles.value}>
          {value}
        </BodyText3>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  // In large text the last ones stand below.
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  value: { minWidth: '25%', paddingRight: spacing.s },
})
