/*
 * Draws the card of one exercise: a coloured bar, the name, and a line of details with the number
 * of sets, the category and the priority. The colour comes from the exercise's code or movement,
 * the details from its sets and type. The button to its slot is added only in edit mode.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeaderText3 } from '#/theme/Text'
import { toList } from '#/model/numberLists'
import type { WeekExerciseItem } from '#/program/week/weekExercises'
import { toCategory, toPriority } from '../settingsRow/slotTexts'
import { SlotButton } from './SlotButton'
import { useModeContext } from './WeekEditorProviders'

/**
 * Looked up first by the first two letters of the code, then by the whole movement. A code that
 * starts with "SQ" gives squatData; with another code and the movement "BN" it is benchData; with
 * neither known the result is undefined.
 */
const LIFT_COLORS: Readonly<Record<string, SemanticColor>> = {
  SQ: 'squatData',
  BN: 'benchData',
  DL: 'deadliftData',
}

/** Of the competition lift that an exercise trains; other exercises have none. */
const getExerciseColor = (code = '', movement = ''): SemanticColor | undefined =>
  LIFT_COLORS[code.slice(0, 2)] ?? LIFT_COLORS[movement]

/**
 * Without a colour the bar is still laid out, only unpainted, so the names of all cards start at
 * the same distance from the edge.
 */
const ColoredBar = ({ color }: { color: SemanticColor | undefined }) => {
  const { colors } = useAppTheme()
  return <View style={[styles.bar, { backgroundColor: color && colors[color] }]} />
}

interface ExerciseProps {
  name: string
  item: WeekExerciseItem
}

/** A lift of the week. While the week is edited, its card leads to its slot. */
export function Exercise({ name, item }: ExerciseProps) {
  const { mode } = useModeContext()
  const { colors, cornerRadius, shadows } = useAppTheme()
  const type = String(item.exerciseType)
  // Only the first number counts, and an empty list reads as 0. So 1 becomes "1 set", while 0 and
  // 3 become "0 sets" and "3 sets". An empty category or priority is filtered out below, so that
  // no separator is left hanging.
  const sets = toList(item.sets)[0] ?? 0
  return (
    <View
      style={[
        styles.card,
        shadows.containerFaint,
        { borderRadius: cornerRadius.XL, backgroundColor: colors.bgElevatedSecondary },
      ]}
    >
      <ColoredBar color={getExerciseColor(item.exerciseShortcode, item.movement)} />
      <View style={styles.texts}>
        <HeaderText3 semanticColor="labelPrimary" numberOfLines={1} style={styles.name}>
          {name}
        </HeaderText3>
        <BodyText1 semanticColor="labelSecondary" numberOfLines={1} style={styles.details}>
          {[`${sets} ${sets === 1 ? 'set' : 'sets'}`, toCategory(type), toPriority(type)]
            .filter(Boolean)
            .join(' • ')}
        </BodyText1>
      </View>
      {mode === 'edit' && <SlotButton item={item} name={name} />}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.sm,
  },
  bar: { width: 4, borderRadius: 2, marginRight: spacing.sm, marginVertical: spacing.s },
  texts: { flex: 1, gap: spacing.xs },
  name: { fontSize: 18 },
  // Small enough to be read to its end beside the buttons of a narrow phone.
  details: { fontSize: 11, letterSpacing: 0 },
})
