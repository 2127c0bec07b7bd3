/*
 * Wraps the program questions as screens for changing a program that already runs. Each screen
 * reads the current answer from the store to fill its form, and turns what is submitted into a
 * modification action. A shared hook dispatches that action and then either moves to the next
 * question or submits the check-in. The screens therefore don't know their own place in the
 * sequence, which depends on what the lifter chose.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import { WEEK_DAYS } from '#/model/trainingDays'
import { selectProgram, selectProgramData } from '#/program/documents/programDocuments'
import { LiftingStyleForm } from '#/questions/LiftingStyleForm'
import { LiftingWeaknessForm } from '#/questions/LiftingWeaknessForm'
import {
  PowerbuildingDetailForm1,
  PowerbuildingDetailForm2,
  PowerbuildingDetailForm3,
} from '#/questions/PowerbuildingDetailForms'
import { TrainingDaysForm } from '#/questions/TrainingDaysForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import type { EndOfWeekAction } from '#/state/slices/endOfWeekSheet'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { submitCheckin } from './submitCheckin'

// Each question is filled with the program's answer.

/** Keeps an answer and leads on; after the last one the week is checked in. */
function useAnswer() {
  // The answer is dispatched before anything else because the submission is passed no answers,
  // only the flag that there are modifications. For the last question the returned promise settles
  // when the check-in has ended, and it rejects if that fails; for the others it doesn't wait for
  // anything.
  const dispatch = useAppDispatch()
  const { getNextScreen, goOn } = useStackNavigation()
  return async (answer: EndOfWeekAction & UnknownAction) => {
    dispatch(answer)
    if (getNextScreen()) goOn()
    else await dispatch(submitCheckin({ withProgramModifications: true }))
  }
}

/**
 * Undefined as long as the program has no details; the forms then get undefined for each lift.
 */
const useLifts = () => useTypedSelector(state => selectProgram(state).programDetails?.userLiftingData)

export function LiftingStyleModScreen() {
  const answer = useAnswer()
  const lifts = useLifts()
  return (
    <LiftingStyleForm
      squatStyle={lifts?.squat.style}
      benchStyle={lifts?.bench.style}
      deadliftStyle={lifts?.deadlift.style}
      onSubmit={(squat, bench, deadlift) =>
        answer({ type: 'MODIFY_TECHNIQUE', newTechnique: { squat, bench, deadlift } })
      }
    />
  )
}

export function TrainingDaysModScreen() {
  const answer = useAnswer()
  // Without stored days this is undefined, and spreading it gives the form no props.
  const stored = useTypedSelector(state => selectProgramData(state)?.trainingDays)
  return (
    <TrainingDaysForm
      {...stored}
      onSubmit={({ days }) =>
        answer({
          type: 'MODIFY_TRAINING_DAYS',
          newTrainingDays: Object.fromEntries(WEEK_DAYS.map((day, index) => [day, days[index]])),
        })
      }
    />
  )
}

/**
 * Besides the current weaknesses, this form also gets the program's engine, which is stored with
 * the program data and not with the lifts.
 */
export function LiftingWeaknessModScreen() {
  const answer = useAnswer()
  const lifts = useLifts()
  const engine = useTypedSelector(state => selectProgramData(state)?.zandrelEngine)
  return (
    <LiftingWeaknessForm
      engine={engine}
      squatWeakness={lifts?.squat.weakness}
      benchWeakness={lifts?.bench.weakness}
      deadliftWeakness={lifts?.deadlift.weakness}
      onSubmit={(squat, bench, deadlift) =>
        answer({ type: 'MODIFY_WEAKNESSES', newWeaknesses: { squat, bench, deadlift } })
      }
    />
  )
}

/**
 * The three screens below each take one field of this object, and each dispatches its own action,
 * so an answer to one leaves the others out.
 */
const useFocus = () => useTypedSelector(state => selectProgramData(state)?.powerbuilding)

export function PowerbuildingDetailMod1Screen() {
  const answer = useAnswer()
  return (
    <PowerbuildingDetailForm1
      plFocus={useFocus()?.plFocus}
      onSubmit={({ value }) => answer({ type: 'MODIFY_POWERBUILDING_PL_FOCUS', plFocus: value })}
    />
  )
}

export function PowerbuildingDetailMod2Screen() {
  const answer = useAnswer()
  return (
    <PowerbuildingDetailForm2
      upperFocus={useFocus()?.upperFocus}
      onSubmit={({ selectedIndex }) =>
        answer({ type: 'MODIFY_POWERBUILDING_UPPER_FOCUS', upperFocus: selectedIndex })
      }
    />
  )
}

export function PowerbuildingDetailMod3Screen() {
  const answer = useAnswer()
  return (
    <PowerbuildingDetailForm3
      lowerFocus={useFocus()?.lowerFocus}
      onSubmit={({ selectedIndex }) =>
        answer({ type: 'MODIFY_POWERBUILDING_LOWER_FOCUS', lowerFocus: selectedIndex })
      }
    />
  )
}
