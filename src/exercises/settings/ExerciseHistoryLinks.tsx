/*
 * A button and a menu row both lead to the history of one exercise, the row also telling when the
 * last set was done and what it was. The row builds two lines of text from the record's lastSet,
 * and uses them for what is shown as well as for the accessibility label. An exercise without a
 * last set has no such row.
 */
import { StyleSheet, View } from 'react-native'
import { dateToDate } from '#/model/dates'
import type { ExerciseResult } from '#/model/exerciseTypes'
import { openScreen } from '#/navigation/openScreen'
import { BodyText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Row } from '#/ui/layout/Row'
import { ChevronRightForMenuItem } from '#/ui/menus/ChevronRightForMenuItem'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { describeWorkout } from '../history/describeWorkout'
import type { ExerciseProps } from './exerciseRecord'

const openHistory = (shortcode: string) => openScreen('ExerciseHistoryScreen', { shortcode })

export const ExerciseHistoryButton = ({ exercise }: ExerciseProps) => (
  <Button variant="primary" size="large" onPress={() => openHistory(exercise.exerciseShortcode)}>
    Exercise History
  </Button>
)

/** What the last workout with the exercise has left. */
export function ExerciseLastSet({ exercise }: ExerciseProps) {
  const { lastSet, style, exerciseShortcode } = exercise
  if (!lastSet) return null
  // The first line names the type of set and its day; without a date it is just "Top Set", as the
  // trailing space is trimmed. The second counts seconds for an exercise of style TUT and reps for
  // others. Each line also serves as its React key, so the two texts have to differ.
  const lines = [
    describeOccasion(lastSet),
    describeWorkout({ ...lastSet, repType: style === 'TUT' ? 'seconds' : 'reps' }),
  ]
  return (
    <Menu>
      <MenuItem
        accessibilityLabel={['Last Set', ...lines].join(', ')}
        onPress={() => openHistory(exerciseShortcode)}
        rightComponent={
          <Row gap="xs" style={styles.value}>
            <View style={styles.value}>
              {lines.map(line => (
                <BodyText3 key={line} semanticColor="onSurfaceVariant" textAlign="right" numberOfLines={1}>
                  {line}
                </BodyText3>
              ))}
            </View>
            <ChevronRightForMenuItem />
          </Row>
        }
      >
        Last Set
      </MenuItem>
    </Menu>
  )
}

/** "Top Set 3/5/2024" */
const describeOccasion = ({ type, date }: ExerciseResult) =>
  `${capitalizeFirstLetter(type)} Set ${date ? dateToDate(date).toLocaleDateString() : ''}`.trim()

/**
 * Both the row and the column of texts may shrink, so that a long line is cut off within the room
 * it has instead of pushing the chevron out.
 */
const styles = StyleSheet.create({ value: { flexShrink: 1 } })
