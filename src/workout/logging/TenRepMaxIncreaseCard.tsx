/*
 * Asks by how much to raise a ten-rep max, using the stepper without typing. The parent holds the
 * increase; each press computes a new one and hands it back through setMax10Update. Undefined
 * hides the card, while 0 keeps it open without the plus sign.
 */
import type { WeightUnit } from '#/model/exerciseTypes'
import { BodyText3 } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { StepperValueInput } from './StepperValueInput'

interface TenRepMaxIncreaseCardProps {
  /** Undefined while the sets don't ask for a higher max. */
  max10Update: number | undefined
  /**
   * Takes the whole new increase, not the step.
   */
  setMax10Update: (increase: number) => void
  weightIncrement: number
  units: WeightUnit
}

export const TenRepMaxIncreaseCard = ({
  max10Update,
  setMax10Update,
  weightIncrement,
  units,
}: TenRepMaxIncreaseCardProps) =>
  max10Update === undefined ? null : (
    <>
      <HorizontalLine />
      <StepperValueInput
        label="Increase Estimated 10 Rep Max"
        placeholder="weight"
        units={units}
        prefix={max10Update ? '+' : ''}
        value={String(max10Update)}
        handleChange={change => {
          // With steps of 2.5, plus goes from 0 to 2.5 to 5, and minus at 0 does nothing.
          if (change === 'increase') setMax10Update(max10Update + weightIncrement)
          else if (max10Update > 0) setMax10Update(max10Update - weightIncrement)
        }}
      />
      <BodyText3 semanticColor="onSurfaceVariant">
        Note: We recommend increasing the 10RM to the next weight up available to you (e.g. 5lb/2.5kg). If you
        are using only bands adjust band tension to make the exercise more challenging. Update this max by
        clicking the name of the exercise in the training screen and entering the settings.
      </BodyText3>
    </>
  )
