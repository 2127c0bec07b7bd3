import { StyleSheet, View } from 'react-native'
import type { WeightUnit } from '#/model/exerciseTypes'
import type { AttemptEntry } from '#/model/meetDay'
import { clampedPercentage } from '#/model/numbers'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BodyText2, OverlineText, Text } from '#/theme/Text'
import { typography } from '#/theme/typography'
import { IconButton } from '#/ui/buttons/IconButton'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { SideBySide } from '#/ui/selection/WholeWords'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { useFittingText } from '#/ui/text/useFittingText'
import { AttemptMarks } from './AttemptMarks'
import type { AttemptPlace } from './attempts'
import { describeInOtherUnit, getShownWeights, stepInKilograms } from './attemptTexts'
import { LowHighAttempt } from './LowHighAttempt'
import { stepAttempt } from './meetDay'

interface AttemptProps extends AttemptPlace {
  details: AttemptEntry
  /** The lift's, in kilograms; 0 without one. */
  max: number
  /** The unit that is shown. */
  units: WeightUnit
  isLast: boolean
  /** The lifter goes to the platform with this one. */
  isNext: boolean
}

/** An attempt with its weight, which the lifter still changes, and what came of it. */
export function Attempt({ lift, type, details, max, units, isLast, isNext }: AttemptProps) {
  const kilograms = details.attempt.weight
  const { weight, low, high } = getShownWeights(kilograms, units)
  const name = `${lift} ${type} attempt`
  return (
    <>
      <View role="group" aria-label={capitalizeFirstLetter(name)} style={styles.attempt}>
        <Row justifyContent="space-between">
          <OverlineText style={styles.label}>
            {isNext && `${lift} · `}
            {`${type.toUpperCase()} ATTEMPT`}
          </OverlineText>
          {max > 0 && <BodyText2>{`${clampedPercentage(kilograms, max, Infinity)}%`}</BodyText2>}
        </Row>
        <Weight weight={weight} units={units} isLarge={isNext} />
        <SideBySide>
          {isStacked => {
            const steps = <Steps {...{ lift, type, units, name }} canDecrease={low < weight} />
            return (
              <>
                <Row>
                  <LowHighAttempt type="Low" attempt={low} units={units} />
                  {!isStacked && steps}
                  <LowHighAttempt type="High" attempt={high} units={units} />
                </Row>
                {isStacked && steps}
              </>
            )
          }}
        </SideBySide>
        <AttemptMarks {...{ lift, type }} status={details.status} isLarge={isNext} />
      </View>
      {!isLast && <HorizontalLine />}
    </>
  )
}

interface StepsProps extends AttemptPlace {
  units: WeightUnit
  name: string
  canDecrease: boolean
}

function Steps({ lift, type, units, name, canDecrease }: StepsProps) {
  const dispatch = useAppDispatch()
  const step = (direction: 1 | -1) => ({
    variant: 'outlined' as const,
    size: 'large' as const,
    noMargin: true,
    semanticIconColor: 'onSurface' as const,
    onPress: () => void dispatch(stepAttempt({ lift, type }, direction * stepInKilograms(units))),
  })
  return (
    <Row gap="m" justifyContent="center">
      <IconButton
        {...step(-1)}
        icon="minus"
        accessibilityLabel={`Decrease ${name}`}
        disabled={!canDecrease}
      />
      <IconButton {...step(1)} icon="plus" accessibilityLabel={`Increase ${name}`} />
    </Row>
  )
}

/** Of the next attempt it is read at arm's length, and from the chair at the platform. */
function Weight({ weight, units, isLarge }: { weight: number; units: WeightUnit; isLarge: boolean }) {
  const { scale, watchRoom, watchText } = useFittingText()
  const [digits, unit] = isLarge
    ? [typography.LargeInput, typography.LargeInputSuffix]
    : [typography.Header1, typography.Header4]
  return (
    <View onLayout={watchRoom} style={styles.weight}>
      <View style={styles.line}>
        <Text onLayout={watchText} style={[digits, styles.whole, { fontSize: scale * digits.fontSize }]}>
          {weight.toFixed(1)}
          <Text style={[unit, { fontSize: scale * unit.fontSize }]}>{units}</Text>
        </Text>
      </View>
      <BodyText2 semanticColor="onSurfaceVariant" textAlign="center">
        {describeInOtherUnit(weight, units)}
      </BodyText2>
    </View>
  )
}

const styles = StyleSheet.create({
  attempt: { gap: spacing.s, paddingVertical: spacing.m },
  label: { flexShrink: 1 },
  weight: { overflow: 'hidden' },
  line: { flexDirection: 'row', justifyContent: 'center' },
  whole: { flexShrink: 0 },
})
