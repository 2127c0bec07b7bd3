/*
 * Merges stored answers, the profile's bodyweight and what the lifter has touched, anew at each
 * render, and carries out the submit. Only the touched answers are kept as state, so stored ones
 * that arrive late still fill in the rest. A submit checks the weight, logs it, posts the scores
 * computed from the answers, and sets the day active, each step waiting for the one before. The
 * block preferences and the reminder are started along the way and not waited for.
 */
import { useState } from 'react'
import { convertExactly } from '#/engine/loadUnits'
import { computeReadinessScores } from '#/engine/readiness'
import { useProfile } from '#/state/profile'
import { setupNotification } from '#/state/platform/notifications'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import type { WeightUnit } from '#/model/exerciseTypes'
import { METRIC_INDEX, STANDARD_INDEX } from '#/model/units'
import { postReadiness } from '#/program/day/session/readiness'
import { useEarlierReadiness } from '#/program/day/session/useEarlierReadiness'
import { setTrainingDayActive } from '#/program/day/trainingDayState'
import { selectProgram } from '#/program/documents/programDocuments'
import { checkWeighing } from '#/nutrition/weight/weightText'
import { createBlockPreferencesIfNotExists } from '#/program/slots/blockPreferences'
import { addWeightLogItem } from '#/program/weight/weightLog'
import { REQUIRED } from '#/ui/forms/validationMessages'
import { joinAnswers, type GivenAnswers } from './answers'
import { showBodyweight } from './bodyweight'

/**
 * 14,400 seconds are four hours.
 */
const REMINDER = {
  id: 'startWorkout',
  title: 'Workout still active',
  body: "Don't forget to come back and rate your workout!",
  seconds: 14_400,
}

interface CheckinInput {
  isOffDay: boolean
  /** The bodyweight is no weight, as its field now says. */
  onRefused: () => void
  /**
   * Called after the scores are posted and the day is set active.
   */
  onStarted: () => void
}

/** The answers of the check-in, and the start of the workout that follows from them. */
export function useCheckin({ isOffDay, onRefused, onStarted }: CheckinInput) {
  const dispatch = useAppDispatch()
  const profile = useProfile()
  // In kilograms whatever the lifter's units are, and used only when the profile has no
  // bodyweight.
  const kilograms = useTypedSelector(state => selectProgram(state).programDetails?.userBioData?.bodyweight)
  const { lastScores, answers: earlier } = useEarlierReadiness()
  const [touched, setTouched] = useState<GivenAnswers>({})
  const [isSubmitting, setSubmitting] = useState(false)
  // False until a submit is refused, so that no fault shows while the lifter is still typing for
  // the first time.
  const [isChecked, setChecked] = useState(false)

  // Units that are not set count as pounds.
  const units: WeightUnit = profile.units === 1 || profile.units === 'kg' ? 'kg' : 'lb'
  const answers = joinAnswers(earlier as GivenAnswers | undefined, touched, {
    userBodyweight: showBodyweight(profile, kilograms, units),
    isOffDayCheckin: isOffDay,
  })

  const unitsIndex = units === 'kg' ? METRIC_INDEX : STANDARD_INDEX
  // An empty text and '0' give 0, and text that is no number gives NaN. All three count as a
  // missing weight, and never reach the check of its range.
  const weight = Number(answers.userBodyweight)
  const kilogramsNow = convertExactly(weight, units, 'kg')
  // On an off day there is no field to mend it in.
  const fault = isOffDay ? undefined : weight ? checkWeighing(kilogramsNow) : REQUIRED

  // Body parts are merged on their own: after { userPec: 1 }, an answer of { userLat: 4 } keeps
  // both. Building on the current state lets two answers given before the next render both count.
  const answer = (given: GivenAnswers) =>
    setTouched(current => ({
      ...current,
      ...given,
      userBodyParts: { ...current.userBodyParts, ...given.userBodyParts },
    }))

  const submit = async () => {
    if (isSubmitting) return
    if (fault) {
      setChecked(true)
      onRefused()
      return
    }
    setSubmitting(true)
    void createBlockPreferencesIfNotExists() // which needs a connection
    // Rounded like a load it would differ from what they read on their scales.
    const weighing = { date: Date.now(), weight: kilogramsNow }
    // The weight goes in as kilograms, with the index of the lifter's unit beside it as text:
    // 181.5 lb are logged as 82.327.
    await dispatch(addWeightLogItem({ ...weighing, weightUnit: String(unitsIndex) }))
    const { dataPoints, ...scores } = computeReadinessScores(answers, lastScores)
    await dispatch(
      postReadiness({
        scores,
        dataPoints,
        bodyweight: { weight: answers.userBodyweight, units },
        readinessScoreIndex: answers,
        rehab: { movementsToRehab: answers.rehab, rehabWeeks: answers.rehabWeeks },
        sessionMindset: answers.sessionMindset,
      }),
    )
    void setupNotification(REMINDER) // it may ask for a permission first
    await dispatch(setTrainingDayActive())
    onStarted()
    setSubmitting(false)
  }

  return {
    answers,
    answer,
    units,
    isSubmitting,
    submit,
    bodyweightFault: isChecked ? fault : undefined,
  }
}
