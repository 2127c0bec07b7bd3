/*
 * A line of text that opens RecordMaxScreen for a ten-rep max, with the unit found for the
 * exercise and a previous maximum of 0.
 */
import { Pressable, StyleSheet } from 'react-native'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { getExerciseUnit } from '#/engine/loggedSets'
import { openScreen } from '#/navigation/openScreen'
import { BodyText3 } from '#/theme/Text'

/**
 * exerciseID is handed on as the shortcode, and the exercise itself serves to find the unit.
 */
interface RM10HeaderProps {
  exercise: ExerciseSettings
  exerciseID: string
}

/** For a lifter who knows their ten-rep max and needs no test. */
export const RM10Header = ({ exercise, exerciseID }: RM10HeaderProps) => (
  <Pressable
    role="button"
    style={styles.link}
    onPress={() =>
      openScreen('RecordMaxScreen', {
        shortcode: exerciseID,
        initialUnits: getExerciseUnit(exercise),
        type: '10RM',
        previousMax: 0,
      })
    }
  >
    <BodyText3 semanticColor="primary">To get weights enter 10RM</BodyText3>
  </Pressable>
)

/**
 * Gives one small line enough height to press.
 */
const styles = StyleSheet.create({ link: { minHeight: 40, justifyContent: 'center' } })
