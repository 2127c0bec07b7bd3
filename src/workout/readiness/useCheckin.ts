import { useState } from 'react'
import { computeReadinessScores } from '#/engine/readiness'
import { useProfile } from '#/state/profile'
import { setupNotification } from '#/state/platform/notifications'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import type { WeightUnit } from '#/model/exerciseTypes'
import type { Bodyweight } from '#/model/sessionTypes'
import { METRIC_INDEX, STANDARD_INDEX } from '#/model/units'
import { postReadiness, toKilograms } from '#/program/day/session/readiness'
import { useEarlierReadiness } from '#/program/day/session/useEarlierReadiness'
import { setTrainingDayActive } from '#/program/day/trainingDayState'
import { selectProgram } from '#/program/documents/programDocuments'
import { addWeightLogItem } from '#/program/weight/weightLog'
import { checkWeighing } from '#/questions/bodyWeight'
import { joinAnswers, type GivenAnswers } from './answers'
import { findBodyweight, hasWeighedToday, showBodyweight } from './bodyweight'

const REMINDER = {
  id: 'startWorkout',
  title: 'Workout still active',
  body: "Don't forget to come back and rate your workout!",
  seconds: 14_400,
}

interface CheckinInput {
  isOffDay: boolean
  onStarted: () => void
  /** The workout can't start yet: `bodyweightFault` says why. */
  onFault: () => void
}

/** The answers of the check-in, and the start of the workout that follows from them. */
export function useCheckin({ isOffDay, onStarted, onFault }: CheckinInput) {
  const dispatch = useAppDispatch()
  const profile = useProfile()
  const kilograms = useTypedSelector(state => selectProgram(state).programDetails?.userBioData?.bodyweight)
  const { lastScores, answers: earlier } = useEarlierReadiness()
  const [touched, setTouched] = useState<GivenAnswers>({})
  const [isSubmitting, setSubmitting] = useState(false)
  const [isChecked, setChecked] = useState(false)

  const units: WeightUnit = profile.units === 1 || profile.units === 'kg' ? 'kg' : 'lb'
  const known = findBodyweight(profile, kilograms)
  const answers = joinAnswers(earlier as GivenAnswers | undefined, touched, {
    userBodyweight: showBodyweight(known, units),
    isOffDayCheckin: isOffDay,
  })

  const unitsIndex = units === 'kg' ? METRIC_INDEX : STANDARD_INDEX
  const typed: Bodyweight = { weight: answers.userBodyweight, units }
  // On an off day there is no field to mend it in.
  const fault = isOffDay ? undefined : checkWeighing(toKilograms(typed), unitsIndex)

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
      onFault()
      return
    }
    setSubmitting(true)
    // Converting there and back would change a weight that they have left alone.
    const isChanged = Number(answers.userBodyweight) !== Number(showBodyweight(known, units))
    const bodyweight = isChanged ? typed : known
    const { dataPoints, ...scores } = computeReadinessScores(answers, lastScores)
    const isStored = await dispatch(
      postReadiness({
        scores,
        dataPoints,
        bodyweight,
        readinessScoreIndex: answers,
        rehab: { movementsToRehab: answers.rehab, rehabWeeks: answers.rehabWeeks },
        sessionMindset: answers.sessionMindset,
      }),
    )
    if (isStored) {
      if (isChanged || !hasWeighedToday(profile)) {
        const entry = { date: Date.now(), weight: toKilograms(bodyweight), weightUnit: String(unitsIndex) }
        void dispatch(addWeightLogItem(entry))
      }
      void setupNotification(REMINDER) // it may ask for a permission first
      await dispatch(setTrainingDayActive())
      onStarted()
    }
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
