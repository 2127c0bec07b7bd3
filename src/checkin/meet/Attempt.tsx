/*
 * Shows one attempt of a lift with buttons to change its weight and mark its result. The weight is
 * kept in kilograms and converted only for display, so the shown unit never enters the stored
 * value. A press dispatches a step in kilograms, and the new weight comes back through `details`.
 * The marks below work on the same lift and type.
 */
import { StyleSheet, View } from 'react-native'
import type { WeightUnit } from '#/model/exerciseTypes'
import type { AttemptEntry } from '#/model/meetDay'
import { clampedPercentage } from '#/model/numbers'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { HeadlineText, LabelMediumText, OverlineText } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { AttemptMarks } from './AttemptMarks'
import type { AttemptPlace } from './attempts'
import { describeAttempt, describeInOtherUnit, getShownWeights, stepInKilograms } from './attemptTexts'
import { LowHighAttempt } from './LowHighAttempt'
import { stepAttempt } from './meetDay'

interface AttemptProps extends AttemptPlace {
  /**
   * Its weight is read as kilograms, whatever `units` says.
   */
  details: AttemptEntry
  /** The lift's, in kilograms; 0 without one. */
  max: number
  /** The unit that is shown. */
  units: WeightUnit
  /**
   * Leaves out the line that would divide this attempt from the next one.
   */
  isLast: boolean
}

/** An attempt with its weight, which the lifter still changes, and what came of it. */
export function Attempt({ lift, type, details, max, units, isLast }: AttemptProps) {
  const dispatch = useAppDispatch()
  // Kept apart from the shown weight because the percentage compares it with `max`, which is in
  // kilograms too. Without a max there is nothing to divide by, and the percentage is left out.
  const kilograms = details.attempt.weight
  // All three are in the shown unit. `low` equals `weight` when a step down would change nothing,
  // and that disables the minus button.
  const { weight, low, high } = getShownWeights(kilograms, units)
  // For a squat this reads like "squat third attempt". It sets the buttons of the attempts apart
  // for screen readers, as their icons are all the same.
  const name = `${lift} ${type} attempt`
  // What minus and plus have in common; each button adds its own icon and label.
  const step = (direction: 1 | -1) => ({
    variant: 'outlined' as const,
    size: 'medium' as const,
    noMargin: true,
    semanticIconColor: 'onSurface' as const,
    // The sign carries the direction: if a step is 2.5 kilograms, minus sends -2.5 and plus 2.5.
    // The step depends on the shown unit but is always handed over in kilograms.
    onPress: () => void dispatch(stepAttempt({ lift, type }, direction * stepInKilograms(units))),
  })
  return (
    <>
      <View role="group" aria-label={capitalizeFirstLetter(name)} style={styles.attempt}>
        <OverlineText>{`${type} attempt`}</OverlineText>
        <Row gap="xs" justifyContent="space-between">
          <LowHighAttempt type="Low" attempt={low} units={units} />
          <IconButton
            {...step(-1)}
            icon="minus"
            accessibilityLabel={`Decrease ${name}`}
            disabled={low === weight}
          />
          <View>
            {max > 0 && (
              <LabelMediumText textAlign="center">
                {`${clampedPercentage(kilograms, max, Infinity)}%`}
              </LabelMediumText>
            )}
            <HeadlineText textAlign="center">{describeAttempt(weight, units)}</HeadlineText>
            <LabelMediumText semanticColor="onSurfaceVariant" textAlign="center">
              {describeInOtherUnit(weight, units)}
            </LabelMediumText>
          </View>
          <IconButton {...step(1)} icon="plus" accessibilityLabel={`Increase ${name}`} />
          <LowHighAttempt type="High" attempt={high} units={units} />
        </Row>
        <AttemptMarks {...{ lift, type }} status={details.status} />
      </View>
      {!isLast && <HorizontalLine />}
    </>
  )
}

const styles = StyleSheet.create({ attempt: { gap: spacing.s, paddingVertical: spacing.m } })
