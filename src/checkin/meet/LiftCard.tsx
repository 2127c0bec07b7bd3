/*
 * Shows a lift's estimated max above its attempts. The estimate is the weight of the third
 * attempt, so a change to that attempt also changes the heading. The edit button hands this weight
 * on to another screen, and each attempt below changes and marks itself.
 */
import { StyleSheet, View } from 'react-native'
import type { WeightUnit } from '#/model/exerciseTypes'
import { ATTEMPTS, type LiftAttempts } from '#/model/meetDay'
import { roundDecimals } from '#/model/numbers'
import type { CompetitionLift } from '#/model/types'
import { openScreen } from '#/navigation/openScreen'
import { BodyText1, HeaderText3 } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Row } from '#/ui/layout/Row'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { Attempt } from './Attempt'

interface LiftCardProps {
  lift: CompetitionLift
  /**
   * Holds an entry for each name in `ATTEMPTS`, which also sets the order of the rows.
   */
  attempts: LiftAttempts
  /** In kilograms; 0 without one. */
  max: number
  /**
   * Applies to the attempts only; the estimate above them is shown in the unit stored with it.
   */
  units: WeightUnit
}

/** A lift with its three attempts. */
export function LiftCard({ lift, attempts, max, units }: LiftCardProps) {
  const { attempt: best } = attempts.third
  const name = capitalizeFirstLetter(lift)
  // At most two decimals: 182.456 becomes 182.46. The edit screen gets this rounded number too, so
  // it starts from what the card shows.
  const estimated = roundDecimals(best.weight, 2)
  // The max travels as text and together with its own unit, since the number means nothing without
  // it.
  const edit = () => openScreen('UpdateMaxScreen', { lift, max: String(estimated), units: best.units })
  return (
    <MaterialCard>
      <Row justifyContent="space-between">
        <View style={styles.title}>
          <HeaderText3 role="heading">{name}</HeaderText3>
          <BodyText1>{`Estimated Max: ${estimated}${best.units}`}</BodyText1>
        </View>
        <IconButton
          variant="secondary"
          size="medium"
          icon="edit"
          accessibilityLabel={`Update ${name} Max`}
          onPress={edit}
        />
      </Row>
      {ATTEMPTS.map((type, index) => (
        <Attempt
          key={type}
          {...{ lift, type, max, units }}
          details={attempts[type]}
          isLast={index === ATTEMPTS.length - 1}
        />
      ))}
    </MaterialCard>
  )
}

const styles = StyleSheet.create({ title: { flex: 1 } })
