/*
 * Shows a ten-rep max as one text, which `describe` chooses from the number, the bodyweight flag
 * and the bands flag.
 */
import type { WeightUnit } from '#/model/exerciseTypes'
import { HeaderText1, LabelMediumText } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'

interface EstimatedTenRepMaxCardProps {
  max: number
  units?: WeightUnit
  usingBodyweight?: boolean
  usesBands?: boolean
}

/**
 * Bodyweight is asked about first and wins over a number. Bands are named only while `max` is 0:
 * 50 kg with bands reads '50kg', 0 with bands 'Banded'.
 */
function describe({ max, units, usingBodyweight, usesBands }: EstimatedTenRepMaxCardProps): string {
  const isBanded = !max && usesBands
  if (usingBodyweight) return isBanded ? 'Bodyweight\n+ Bands' : 'Bodyweight'
  if (isBanded) return 'Banded'
  return max > 0 ? `${max}${units}` : '-'
}

export const EstimatedTenRepMaxCard = ({ units = 'kg', ...max }: EstimatedTenRepMaxCardProps) => (
  <MaterialCard alignItems="center" gap="xs">
    <LabelMediumText semanticColor="onSurfaceVariant">Estimated 10 Rep Max</LabelMediumText>
    <HeaderText1 textAlign="center">{describe({ units, ...max })}</HeaderText1>
  </MaterialCard>
)
