/*
 * Draws one round of a combo: a set of each lift, joined by a dashed line under a numbered chip.
 * The same group serves an accessory that stands alone, then without chip and line. Each row turns
 * its set into a planned text, a logged text and the parameters for logging, and leaves the layout
 * to `SetRow`.
 */
import { StyleSheet, View } from 'react-native'
import { getRM10, getWeightDisplay, type ComboSetValue } from '#/engine/comboSets'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3 } from '#/theme/Text'
import { Chip } from '#/ui/chips/Chip'
import { DashedLine } from '#/ui/layout/DashedLine'
import { SetBadge } from '../SetBadge'
import { SetRow } from '../SetRow'
import { describeComboPerformance } from '../setTexts'
import { getBadgeLook } from './comboColors'
import { getComboLogParams } from './comboLogParams'

interface ComboSetGroupProps {
  /** One of each lift, as far as it has as many. */
  sets: readonly ComboSetValue[]
  /**
   * Counted from 1. It names the round in a combo, and is the badge itself when there is only one
   * lift.
   */
  number: number
  /** There is more than one lift. */
  isComboSet: boolean
  /** The day is finished. */
  isComplete: boolean
  currentWeek: number
  currentDay: number
}

/**
 * What is left in `day`, the week, the day and whether it is finished, goes to each row unchanged.
 */
export const ComboSetGroup = ({ sets, number, isComboSet, ...day }: ComboSetGroupProps) => (
  <View style={styles.group}>
    {isComboSet && (
      <Chip variant="normal" state="unselected">
        {`Combo Set ${number}`}
      </Chip>
    )}
    <View style={styles.rows}>
      {isComboSet && <DashedLine style={styles.line} />}
      {sets.map((set, index) => (
        <ComboSetRow
          key={set.lift.liftID}
          {...day}
          set={set}
          exerciseIndex={index}
          badge={isComboSet ? set.liftLetter : String(number)}
          isComboSet={isComboSet}
        />
      ))}
    </View>
  </View>
)

interface ComboSetRowProps extends Omit<ComboSetGroupProps, 'sets' | 'number'> {
  set: ComboSetValue
  exerciseIndex: number
  /**
   * The lift's letter in a combo, otherwise the number of the set.
   */
  badge: string
}

/**
 * `place` gathers the week, the day and the lift's position in the round, which the log parameters
 * need.
 */
function ComboSetRow({ set, badge, isComboSet, isComplete, ...place }: ComboSetRowProps) {
  const { lift, exerciseDetails, liftLetter, intensity } = set
  const badgeLook = getBadgeLook(liftLetter, isComboSet)
  // A lift with no exercise chosen yet keeps its place with a bare badge, so the other rows and
  // the line don't shift.
  if (!lift.exercise.exerciseShortcode) {
    return (
      <View style={styles.withoutExercise}>
        <SetBadge {...badgeLook}>{badge}</SetBadge>
      </View>
    )
  }
  // Combo performances are keyed from 0, so set 1 reads key 0.
  const performance = lift.performance?.[set.set - 1]
  const logged = performance && describeComboPerformance(performance, exerciseDetails, !!lift.isAccessory)
  const load = getWeightDisplay({ ...getRM10(set, isComplete), set })
  // A range of effort is joined with a dash: an intensity of 2 and 3 ends the text in "2-3 RIR", a
  // single 2 in "2 RIR".
  const text = `${load} x ${intensity.join('-')} RIR`
  return (
    <SetRow
      badge={badge}
      {...badgeLook}
      label={text}
      logged={logged}
      logParams={exerciseDetails ? getComboLogParams(set, place, isComplete) : undefined}
      end={
        <>
          <BodyText3 semanticColor="primary" textAlign="right" style={styles.logged}>
            {logged}
          </BodyText3>
          <SvgIcon type="chevron-right" size={20} semanticColor="onSurfaceVariant" />
        </>
      }
    >
      <BodyText3>{text}</BodyText3>
    </SetRow>
  )
}

/**
 * The line ends 22 above the bottom, half of a row's height of 44, which is the middle of the last
 * badge.
 */
const styles = StyleSheet.create({
  group: { gap: spacing.xs },
  rows: { gap: spacing.xs },
  /** From the chip to the last circle, through the middle of all. */
  line: { left: 9, top: 0, bottom: 22 },
  logged: { flexShrink: 1 },
  /** As high as the other rows. */
  withoutExercise: { height: 44, justifyContent: 'center' },
})
