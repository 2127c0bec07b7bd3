/*
 * Shows three kinds of slider, one kind to a sample, and keeps one number in state for each
 * sample. The sliders of a sample read the same number and are handed the same setter, so moving
 * one also moves its neighbours. The exception is the disabled MaterialSlider, whose value is
 * fixed at 2.
 */
import { useState } from 'react'
import { BodyText1 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { GradedSlider } from '#/ui/sliders/GradedSlider'
import { MaterialSlider } from '#/ui/sliders/MaterialSlider'
import { SegmentedSlider } from '#/ui/sliders/SegmentedSlider'
import { Sample } from './Sample'

export function Sliders() {
  // Starts between two steps on purpose of comparison: (80.9 - 60) / 0.5 is 41.8, no whole number,
  // so the slider with steps and the one without can be seen handling the same uneven value. The
  // text above them prints the raw number.
  const [weight, setWeight] = useState(80.9)
  const [rating, setRating] = useState(3)
  // The three ranges are 1 to 5, 1 to 10 and 2 to 4, so a start value has to lie from 2 to 4 to
  // fit them all.
  const [choice, setChoice] = useState(2)
  return (
    <>
      <Sample of="GradedSlider, in steps of 0.5 and without">
        <BodyText1 testID="weight">{weight}</BodyText1>
        <GradedSlider
          min={60}
          max={100}
          minLabel="60 kg"
          maxLabel="100 kg"
          step={0.5}
          value={weight}
          accessibilityLabel="Goal weight"
          onValueChange={setWeight}
        />
        <GradedSlider min={60} max={100} value={weight} onValueChange={setWeight} />
      </Sample>
      <Sample of="MaterialSlider">
        <MaterialCard gap="m">
          <MaterialSlider
            title="Squat"
            helperText="About right"
            min={1}
            max={5}
            value={rating}
            onValueChange={setRating}
          />
          <MaterialSlider
            mode="outlined"
            title="Bench press"
            min={1}
            max={5}
            value={rating}
            onValueChange={setRating}
          />
          <MaterialSlider disabled title="Deadlift" min={1} max={5} value={2} onValueChange={setRating} />
        </MaterialCard>
      </Sample>
      <Sample of="SegmentedSlider" style={{ gap: 16 }}>
        <SegmentedSlider
          title="Focus"
          min={1}
          max={5}
          minLabel="Mostly powerlifting"
          maxLabel="Mostly bodybuilding"
          helperText="Moves accessories between the two"
          value={choice}
          onValueChange={setChoice}
        />
        <SegmentedSlider min={1} max={10} value={choice} onValueChange={setChoice} />
        <SegmentedSlider disabled min={2} max={4} value={choice} onValueChange={setChoice} />
      </Sample>
    </>
  )
}
