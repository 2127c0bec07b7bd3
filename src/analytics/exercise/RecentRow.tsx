/*
 * Draws one row of the recent exercises: the name on the left, and on the right a two-letter code,
 * the heaviest weight and any gain. The figures come ready-made in `data`, so the row only decides
 * what to show when one is missing. With a weight of 100, the unit kg and a difference of 5 it
 * reads "100 kg" and "+5".
 */
import { StyleSheet, View } from 'react-native'
import { isCustomExercise } from '#/data/exercises/catalogue'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelLargeText, LabelMediumText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { ExerciseCode } from './ExerciseCode'
import type { RecentExercise } from './exerciseGroups'

interface RecentRowProps {
  data: RecentExercise
  onPress: () => void
}

/** An exercise with its heaviest set, and how far it has come. */
export function RecentRow({ data, onPress }: RecentRowProps) {
  // `difference` is shown without a unit and only above zero, so a lifter who stands still or
  // falls back sees no badge. A weight of 0 counts as none and shows "-".
  const { exercise, heaviestWeight, unit, difference } = data
  const { exerciseShortcode, exerciseName, exerciseMovement } = exercise
  // A custom exercise shows its movement as the code; for the others the first two characters of
  // the shortcode serve.
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <BodyText1 numberOfLines={2} style={styles.name}>
        {exerciseName}
      </BodyText1>
      <View style={styles.figures}>
        <ExerciseCode>
          {isCustomExercise(exerciseShortcode) ? exerciseMovement : exerciseShortcode.slice(0, 2)}
        </ExerciseCode>
        <LabelLargeText style={styles.weight}>
          {heaviestWeight ? `${heaviestWeight} ${unit}` : '-'}
        </LabelLargeText>
        {difference > 0 && <Gain>{`+${difference}`}</Gain>}
      </View>
    </Touchable>
  )
}

/**
 * A pill whose background is a faint tint of the success color, at 16 % opacity, behind text in
 * the full color.
 */
function Gain({ children }: { children: string }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.gain, { backgroundColor: rgba(colors.successContainer, 0.16) }]}>
      <LabelMediumText semanticColor="success">{children}</LabelMediumText>
    </View>
  )
}

/**
 * `figures` has a fixed width so that codes and weights line up from row to row, whatever the
 * length of the name.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, minHeight: 44 },
  name: { flex: 1 },
  figures: { width: 140, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  weight: { flex: 1, fontVariant: ['tabular-nums'] },
  gain: { borderRadius: 100, paddingHorizontal: spacing.xs, paddingVertical: spacing.xxs },
})
