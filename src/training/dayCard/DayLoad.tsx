/*
 * Renders the two small facts about a day, each as an icon or dot with a text beside it. Both
 * components are given finished values and compute nothing themselves.
 */
import { StyleSheet, View } from 'react-native'
import type { DifficultyLevelName } from '#/engine/days/difficulty'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText3 } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'

// How hard a day is and how long it takes.

const difficulties: Record<DifficultyLevelName, { label: string; color: string }> = {
  practice: { label: 'Practice', color: '#3D78DC' },
  'skill-building': { label: 'Skill-building', color: '#3DAD95' },
  easy: { label: 'Easy', color: '#6FE938' },
  moderate: { label: 'Moderate', color: '#C3E723' },
  hard: { label: 'Hard', color: '#E1C718' },
  'very-hard': { label: 'Very hard', color: '#EB940F' },
  challenge: { label: 'Challenge', color: '#D62E05' },
}

/**
 * The record covers each level name by its type, so a new level doesn't compile until it has a
 * label and a colour here.
 */
export function DifficultyLevel({ difficulty }: { difficulty: DifficultyLevelName }) {
  const { label, color } = difficulties[difficulty]
  return (
    <Row gap="xs">
      <View style={[styles.dot, { backgroundColor: color }]} />
      <BodyText3 semanticColor="labelPrimary">{label}</BodyText3>
    </Row>
  )
}

/**
 * The length arrives as text and is shown unchanged, so the caller chooses unit and format.
 */
export const ExerciseDuration = ({ sessionLength }: { sessionLength: string }) => (
  <Row gap="xs">
    <SvgIcon type="time" size={12} semanticColor="labelPrimary" />
    <BodyText3 semanticColor="labelPrimary">{sessionLength}</BodyText3>
  </Row>
)

/**
 * The radius is half the side, which makes the dot round.
 */
const styles = StyleSheet.create({ dot: { width: 6, height: 6, borderRadius: 3 } })
