import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { Macros } from '#/model/food'
import { BodyText3 } from '#/theme/Text'

const COLUMN = 58 // "Cal: 999" in ordinary text

/** A food's values in columns, so that rows below each other can be compared. */
export function FoodValues({ calories, fats, carbs, proteins }: Macros) {
  const { fontScale } = useWindowDimensions()
  const values = [`Cal: ${calories}`, `F: ${fats}g`, `C: ${carbs}g`, `P: ${proteins}g`]
  return (
    <View style={styles.row}>
      {values.map(value => (
        <BodyText3
          key={value}
          semanticColor="onSurfaceVariant"
          style={[styles.value, { minWidth: COLUMN * fontScale }]}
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
