/*
 * Takes the one-rep max of each lift as typed text. The text is kept in local state so that the
 * field shows exactly what was typed, while each readable value goes straight to the signUp slice.
 * The same read function decides on storing, on the error under a field and on whether the page is
 * complete.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { ORVANE_MOVEMENTS } from '#/model/movements'
import type { CompetitionLift } from '#/model/types'
import { getMaxUnit, writeMax } from '#/onboarding/questions/lifts/maxes'
import { updateLiftingData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import type { StepProps } from '../flow/LegacyStack'
import {
  InputContentWrapper,
  LeftInputWrapper,
  StyledSectionDescription,
  StyledSectionHeader,
  StyledTextInput,
  UnitLabel,
} from '../kit/page'
import { readTypedMax } from './stepRules'
import { TrainingStep } from './TrainingStep'

const titles = {
  squat: 'Squat 1 Rep Max',
  bench: 'Bench 1 Rep Max',
  deadlift: 'Deadlift 1 Rep Max',
}

export default function UserMaxes(step: StepProps) {
  const dispatch = useAppDispatch()
  const unitsIndex = useTypedSelector(({ signUp }) => signUp.userBioData.unitsIndex)
  const lifts = useTypedSelector(({ signUp }) => signUp.userLiftingData)
  // A snapshot from the first render. The slice changes with each readable keystroke, so reading
  // against it would compare the text with what was just typed instead of the max the page opened
  // with.
  const [stored] = useState(lifts)
  // Filled once from the stored maxes, written in the lifter's unit; later store updates don't
  // rewrite what is in the fields.
  const [texts, setTexts] = useState({
    squat: writeMax(lifts.squat.max, unitsIndex),
    bench: writeMax(lifts.bench.max, unitsIndex),
    deadlift: writeMax(lifts.deadlift.max, unitsIndex),
  })
  const read = (lift: CompetitionLift, text: string) => readTypedMax(text, stored[lift].max, unitsIndex)

  // The text is kept even when it can't be read, so typing is never blocked. An unreadable text
  // leaves the last readable max in the slice. Typing 100 key by key calls this three times, with
  // 1, 10 and 100.
  function change(lift: CompetitionLift, text: string) {
    setTexts({ ...texts, [lift]: text })
    const max = read(lift, text)
    if (max !== undefined) dispatch(updateLiftingData({ [lift]: { ...lifts[lift], max } }))
  }
  // Completeness needs a truthy max for each lift, which is stricter than the error below: a null
  // or 0 would show no error and still keep the button disabled.
  return (
    <TrainingStep {...step} isComplete={ORVANE_MOVEMENTS.every(lift => read(lift, texts[lift]))}>
      <StyledSectionHeader>What are your current maxes?</StyledSectionHeader>
      <StyledSectionDescription>
        If you aren't sure of your maxes you can estimate from recent workouts. A good rule of thumb is weight
        x reps x 0.0333 + weight
      </StyledSectionDescription>
      {ORVANE_MOVEMENTS.map(lift => {
        const isInvalid = read(lift, texts[lift]) === undefined
        return (
          <View key={lift}>
            <StyledSectionDescription>{titles[lift]}</StyledSectionDescription>
            <InputContentWrapper>
              <LeftInputWrapper>
                <StyledTextInput
                  accessibilityLabel={titles[lift]}
                  keyboardType="decimal-pad"
                  selectTextOnFocus={!!texts[lift]}
                  value={texts[lift]}
                  error={isInvalid ? 'Invalid weight entered' : undefined}
                  hasError={isInvalid}
                  onChangeText={text => change(lift, text)}
                />
              </LeftInputWrapper>
              <UnitLabel>{getMaxUnit(unitsIndex)}</UnitLabel>
            </InputContentWrapper>
          </View>
        )
      })}
    </TrainingStep>
  )
}
