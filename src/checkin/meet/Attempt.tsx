import type { Ref } from 'react'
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
  ref?: Ref<View>
}

/** An attempt with its weight, which the lifter still changes, and what came of it. */
export function Attempt({ lift, type, details, max, units, isLast, isNext, ref }: AttemptProps) {
  const dispatch = useAppDispatch()
  const kilograms = details.attempt.weight
  const { weight, low, high } = getShownWeights(kilograms, units)
  const step = (direction: 1 | -1) => ({
    variant: 'outlined' as const,
    size: 'large' as const,
    noMargin: true,
    semanticIconColor: 'onSurface' as const,
    onPress: () => void dispatch(stepAttempt({ lift, type }, direction * stepInKilograms(units))),
  })
  const name = `${lift} ${type} attempt`
  return (
    <>
      <View ref={ref} role="group" aria-label={capitalizeFirstLetter(name)} style={styles.attempt}>
        <Row justifyContent="space-between">
          <OverlineText style={styles.label}>
            {isNext && `${lift} · `}
            {`${type.toUpperCase()} ATTEMPT`}
          </OverlineText>
          {max > 0 && <BodyText2>{`${clampedPercentage(kilograms, max, Infinity)}%`}</BodyText2>}
        </Row>
        <Weight weight={weight} units={units} isLarge={isNext} />
        <Row justifyContent="space-between">
          <LowHighAttempt type="Low" attempt={low} units={units} />
          <Row gap="m">
            <IconButton
              {...step(-1)}
              icon="minus"
              accessibilityLabel={`Decrease ${name}`}
              disabled={low === weight}
            />
            <IconButton {...step(1)} icon="plus" accessibilityLabel={`Increase ${name}`} />
          </Row>
          <LowHighAttempt type="High" attempt={high} units={units} />
        </Row>
        <AttemptMarks {...{ lift, type }} status={details.status} isLarge={isNext} />
      </View>
      {!isLast && <HorizontalLine />}
    </>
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
      <Text
        numberOfLines={1}
        onLayout={watchText}
        style={[digits, styles.wholeLine, { fontSize: scale * digits.fontSize }]}
      >
        {weight.toFixed(1)}
        <Text style={[unit, { fontSize: scale * unit.fontSize }]}>{units}</Text>
      </Text>
      <BodyText2 semanticColor="onSurfaceVariant">{describeInOtherUnit(weight, units)}</BodyText2>
    </View>
  )
}

const styles = StyleSheet.create({
  attempt: { gap: spacing.s, paddingVertical: spacing.m },
  label: { flexShrink: 1 },
  weight: { alignItems: 'center' },
  wholeLine: { flexShrink: 0 },
})
