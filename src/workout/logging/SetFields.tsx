/*
 * Ties the set's form to its inputs: the load in one component, reps or seconds in the other.
 * Neither keeps state. Typing and the chips hand a changed copy of the whole `performance` to
 * `setPerformance`, while the steppers' buttons send a step type and a direction to
 * `handleWeightRepsRPEChange`.
 */
import { Row } from '#/ui/layout/Row'
import { BandPicker } from './BandPicker'
import { noBands } from './bands'
import { BodyweightAndBands } from './BodyweightAndBands'
import { setBodyweight, typeReps } from './setForm'
import { StepperValueInput } from './StepperValueInput'
import type { PerformanceInfo } from './usePerformanceInfo'

interface LoadFieldsProps {
  info: PerformanceInfo
  /** The lift can be done without a weight. */
  canUseBodyweight: boolean
}

export function LoadFields({ info, canUseBodyweight }: LoadFieldsProps) {
  const { performance, setPerformance, handleWeightRepsRPEChange } = info
  // The weight field gives way while `usingBodyweight` is on. Switching the bands on or off resets
  // their counts to `noBands`, so no count lives on behind a hidden picker.
  const { units, bands, usesBands, usingBodyweight } = performance
  return (
    <>
      {!usingBodyweight && (
        <StepperValueInput
          canEdit
          label="Weight"
          placeholder="weight"
          units={units}
          value={performance.weight}
          onChangeText={weight => setPerformance({ ...performance, weight })}
          handleChange={change => handleWeightRepsRPEChange('weight', change)}
        />
      )}
      {canUseBodyweight && (
        <Row justifyContent="center">
          <BodyweightAndBands
            usingBodyweight={usingBodyweight}
            setUsingBodyweight={isUsed => setPerformance(setBodyweight(performance, isUsed))}
            usesBands={usesBands}
            setUsesBands={isUsed => setPerformance({ ...performance, usesBands: isUsed, bands: noBands })}
          />
        </Row>
      )}
      {canUseBodyweight && usesBands && (
        <BandPicker
          bands={bands}
          setBands={changed => setPerformance({ ...performance, bands: changed })}
          units={units}
        />
      )}
    </>
  )
}

/**
 * A timed set keeps its seconds in `reps` as well; only the label and the step type differ. Typed
 * text goes through `typeReps` first, unlike the weight, which is put into the form as typed.
 */
export function RepsField({ info, isTimed }: { info: PerformanceInfo; isTimed: boolean }) {
  const { performance, setPerformance, handleWeightRepsRPEChange } = info
  const name = isTimed ? 'Seconds' : 'Reps'
  return (
    <StepperValueInput
      canEdit
      label={name}
      placeholder={name}
      value={performance.reps}
      onChangeText={typed => setPerformance({ ...performance, reps: typeReps(typed) })}
      handleChange={change => handleWeightRepsRPEChange(isTimed ? 'seconds' : 'reps', change)}
      textInputStyle={{ minWidth: 44 }}
    />
  )
}
