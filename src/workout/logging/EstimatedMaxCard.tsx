/*
 * Shows the estimated range and, when there is one, a switch for updating the max. The switch's
 * value comes in as `maxUpdate` and goes out through `onMaxUpdate`; the card keeps none itself.
 */
import type { EstimatedMaxRange } from '#/engine/estimatedMax'
import type { WeightUnit } from '#/model/exerciseTypes'
import { BodyText1, BodyText2 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Switch } from '#/ui/checks/Switch'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'

interface EstimatedMaxCardProps {
  /**
   * The low end comes first. A low end of 0 means no estimate: the card shows '-' and no switch.
   * With 100 and 110 in kg it reads '100 - 110 kg'.
   */
  max: EstimatedMaxRange
  units?: WeightUnit
  maxUpdate: boolean
  onMaxUpdate: (isOn: boolean) => void
}

/** The one-rep max that the set points to, and the way to lift by it from now on. */
export const EstimatedMaxCard = ({ max, units = 'kg', maxUpdate, onMaxUpdate }: EstimatedMaxCardProps) => (
  <MaterialCard gap="s">
    <Row justifyContent="space-between">
      <BodyText1>Estimated Max</BodyText1>
      <BodyText2>{max[0] > 0 ? `${max.join(' - ')} ${units}` : '-'}</BodyText2>
    </Row>
    {max[0] > 0 && (
      <>
        <HorizontalLine />
        <Row justifyContent="space-between" style={{ minHeight: 48 }}>
          <BodyText1>Update Max?</BodyText1>
          <Switch accessibilityLabel="Update Max?" value={maxUpdate} onValueChange={onMaxUpdate} />
        </Row>
      </>
    )}
  </MaterialCard>
)
