/*
 * Draws one day of a training split as a titled group with a row for each container. A row has a
 * coloured dot, the container's text and its secondary text, and ends in a label where a primary
 * movement is named. Dot and label take the same `color`, which ties them together by eye.
 */
import { StyleSheet, View } from 'react-native'
import type { MicrocycleContainer } from '#/engine/split/microcycle'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelSmallText } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'

interface MicrocycleDayExercisesProps {
  /** "DAY 1" */
  day: string
  /**
   * The `text` of a container is its React key, so it must be unique within the day.
   */
  exercises: readonly MicrocycleContainer[]
}

/** What a training day of a split holds. */
export const MicrocycleDayExercises = ({ day, exercises }: MicrocycleDayExercisesProps) => (
  <SettingsGroup title={day} rowStyle={styles.groupRow} separatorContainerStyle={styles.separator}>
    {exercises.map(container => (
      <ExerciseRow key={container.text} {...container} />
    ))}
  </SettingsGroup>
)

/** A container: its slots, and the lift whose heaviest session it is. */
const ExerciseRow = ({ color, textColor, text, secondaryText, primaryMovement }: MicrocycleContainer) => (
  <View style={styles.row}>
    <Circle size={8} semanticColor={color} />
    <BodyText1 semanticColor="labelPrimary" style={styles.text}>
      {text}: <BodyText1 semanticColor="labelSecondary">{secondaryText}</BodyText1>
    </BodyText1>
    {primaryMovement !== '' && (
      <ExerciseLabel color={color} textColor={textColor}>
        {`Primary ${primaryMovement}`}
      </ExerciseLabel>
    )}
  </View>
)

/**
 * A plain View needs an actual colour, so the name in `color` is looked up in the theme here; the
 * dot and the texts take semantic names as they are.
 */
function ExerciseLabel({
  color,
  textColor,
  children,
}: Pick<MicrocycleContainer, 'color' | 'textColor'> & { children: string }) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View style={[styles.label, { borderRadius: cornerRadius.XXS, backgroundColor: colors[color] }]}>
      <LabelSmallText semanticColor={textColor}>{children}</LabelSmallText>
    </View>
  )
}

const styles = StyleSheet.create({
  groupRow: { paddingVertical: spacing.xs + spacing.xxs },
  separator: { paddingLeft: spacing.l + spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, minHeight: 20 },
  text: { flex: 1 },
  label: { paddingHorizontal: 5, paddingVertical: 3 },
})
