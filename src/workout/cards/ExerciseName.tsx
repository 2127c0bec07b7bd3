import { Pressable, StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { HeaderText5 } from '#/theme/Text'

interface ExerciseNameProps {
  name: string
  onPress: () => void
}

/** Leads to all that can be done with the exercise. */
export const ExerciseName = ({ name, onPress }: ExerciseNameProps) => (
  <View role="heading" style={styles.heading}>
    <Pressable role="button" onPress={onPress} style={styles.name}>
      <HeaderText5>{name}</HeaderText5>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  heading: { flex: 1 },
  // Two lines keep their distance from the card's edge.
  name: { minHeight: 44, paddingVertical: spacing.s, justifyContent: 'center' },
})
