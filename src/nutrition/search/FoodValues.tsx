import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { Macros } from '#/model/food'
import { BodyText3 } from '#/theme/Text'

/** Widths of "Cal: 1234" and "F: 123g" in ordinary text. */
const COLUMNS = [64, 54, 54, 54]

/** A food's values in columns, so that rows below each other can be compared. */
export function FoodValues({ calories, fats, carbs, proteins }: Macros) {
  const { fontScale } = useWindowDimensions()
  const values = [`Cal: ${calories}`, `F: ${fats}g`, `C: ${carbs}g`, `P: ${proteins}g`]
  return (
    <View style={styles.row}>
      {values.map((value, column) => (
        <BodyText3
          key={column}
          semanticColor="onSurfaceVariant"
          style={[styles.value, { minWidth: COLUMNS[column]! * fontScale }]}
        >
          {value}
        </BodyText3>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  value: { fontVariant: ['tabular-nums'] },
})
