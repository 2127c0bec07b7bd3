/*
 * Draws a name, cut to one line, as a heading around a button, so that each of the two roles has
 * its own element.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { HeaderText5 } from '#/theme/Text'

interface ExerciseNameProps {
  name: string
  onPress: () => void
}

/** Leads to all that can be done with the exercise. */
export const ExerciseName = ({ name, onPress }: ExerciseNameProps) => (
  <View role="heading" style={styles.heading}>
    <Pressable role="button" onPress={onPress} style={styles.name}>
      <HeaderText5 numberOfLines={1}>{name}</HeaderText5>
    </Pressable>
  </View>
)

/**
 * The heading takes the width its row has left.
 */
const styles = StyleSheet.create({
  heading: { flex: 1 },
  name: { minHeight: 44, justifyContent: 'center' },
})
