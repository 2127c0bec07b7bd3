/*
 * Sets a calorie figure in large type with its unit, smaller, on the same line.
 */
import { Text } from '#/theme/Text'

export const CalorieText = ({ children }: { children: number }) => (
  <Text variant="Display">
    {children}
    <Text variant="MacroNutrientUnit"> kcal</Text>
  </Text>
)
