/*
 * Holds the form for one set, derives from it which maxes it could change, and stores the result.
 * Typing and stepping alter the form state, and each render works out the estimates, the advised
 * increase and the timer setting anew. Both handlers build a record from the form, post the set
 * first, touch the maxes after that, and start the rest last. Each resolves with a boolean, so the
 * caller can keep the form open when something was not stored.
 */
import { useState } from 'react'
import { getWeightIncrement } from '#/engine/loggedSets'
import { splitByExercise } from '#/engine/swappedSets'
import { openScreen } from '#/navigation/openScreen'
import type { PerformanceRouteParams } from '#/navigation/routes'
import { postPerformance } from '#/program/day/logSet'
import { selectOpenDay } from '#/program/day/openDay'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateExercise } from '#/program/exercises/exerciseSettings'
import { logLift, updateMax } from '#/program/exercises/maxes'
import { useExercises } from '#/program/exercises/useExercises'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { startTimer } from '../slice'
import { getAutoTimerSeconds } from './autoTimer'
import { getEstimatedMax, getEstimatedTenRepMax, getTenRepMaxIncrease } from './maxEstimates'
import { prefillSet, STEP_BOUNDS, stepSet, type StepType } from './setForm'
import { createSetRecord, isMaxTest, TEST_SET, type SetToStore } from './setRecord'
import type { StepDirection } from './StepperValueInput'

export type PerformanceInfo = ReturnType<typeof usePerformanceInfo>

/** The set that the lifter is logging, what it says about their maxes, and the ways to store it. */
export function usePerformanceInfo(params: PerformanceRouteParams) {
  const { exerciseID, setIndex, lift, restTime, isAccessory = false, is10RMTest = false } = params
  const dispatch = useAppDispatch()
  const day = useTypedSelector(selectOpenDay)
  const program = useTypedSelector(state => selectProgramData(state)?.program)
  const exercise = useExercises().exercises[exerciseID]
  // The fallback also replaces an increment of 0, with which a step would not move the weight.
  const weightIncrement = params.weightIncrement || getWeightIncrement(exercise)

  // The form is filled on the first render alone, so later changes to the params do not overwrite
  // what was typed.
  const [performance, setPerformance] = useState(() => prefillSet(params))
  const handleWeightRepsRPEChange = (type: StepType, change: StepDirection) =>
    setPerformance(form => stepSet(form, { type, change, ...STEP_BOUNDS[type] }, weightIncrement))

  const movementType = exerciseID.slice(0, 2)
  // Undefined until the lifter touches the switch. From then on the choice wins over the stored
  // setting and the rest time, even when it is false.
  const [timerChoice, setTimerChoice] = useState<boolean>()
  const autoTimerEnabled =
    movementType !== 'CE' && (timerChoice ?? Boolean(exercise?.autoTimerEnabled || restTime))

  const canSetMax = isMaxTest({ params, day })
  const max = getEstimatedMax(performance)
  const [wantsNewMax, setMaxUpdate] = useState(false)
  // A wish for a new max counts only while the form yields an estimate above 0.
  const maxUpdate = wantsNewMax && max[0] > 0

  const max10 = is10RMTest && setIndex === TEST_SET ? getEstimatedTenRepMax(performance, weightIncrement) : 0
  const canRaiseMax10 = program === 'powerbuilding' && isAccessory && !!params.isLastSet && !is10RMTest
  const advisedIncrease = canRaiseMax10
    ? getTenRepMaxIncrease({
        set: performance,
        setIndex,
        performance: splitByExercise(lift).at(-1)!.performance,
        exercise,
        blockType: day?.blockType,
        weightIncrement,
      })
    : 0
  const [chosenIncrease, setMax10Update] = useState<number>()
  // A chosen 0 is kept, since only undefined falls back to the advice: with 2.5 advised, a choice
  // of 0 gives 0. Without advice the result is undefined, whatever was chosen before.
  const max10Update = advisedIncrease ? (chosenIncrease ?? advisedIncrease) : undefined

  // Built at the moment of the press, from the form of the current render.
  const record = () =>
    createSetRecord({ form: performance, params, day, exercise, maxUpdate, max10, max10Update })

  /** The lifter's maxes follow only a set that is logged. */
  async function store({ performance: set, max: newMax, estimate }: SetToStore): Promise<boolean> {
    const { currentWeek, currentDay } = params
    const place = { lift, isAccessory, setIndex, currentWeek, currentDay }
    const performance = { ...set, exerciseShortcode: exerciseID }
    // The maxes must wait for this answer, or they could rest on a set that was refused.
    if (!(await dispatch(postPerformance({ ...place, performance, isMaxTest: canSetMax })))) return false
    // Neither update is awaited, so the result speaks for the set alone.
    if (newMax) void dispatch(updateMax(newMax))
    if (estimate) void dispatch(logLift(estimate))
    return true
  }

  function rest() {
    const { rpe } = performance
    const { autoTimer } = exercise ?? {}
    // Gives false with the timer off, and neither that nor 0 seconds starts a rest.
    const seconds = autoTimerEnabled && getAutoTimerSeconds({ rpe, isAccessory, restTime, autoTimer })
    if (seconds) dispatch(startTimer(seconds))
  }

  /** Resolves with whether the set is stored. */
  async function handlePerformanceChange(): Promise<boolean> {
    const set = record()
    // An unchanged set skips the store and so leaves the maxes alone, yet counts as stored, so the
    // rest starts again.
    const isStored = set.kind === 'unchanged' || (await store(set))
    if (isStored) rest()
    return isStored
  }

  /** Stores the set and the max that the lifter has chosen from it. */
  async function handleMaxChange(value: number): Promise<boolean> {
    const set = record()
    const { weight, reps, rpe, units } = set.performance
    // Unlike "Done", this posts an unchanged set too. The chosen max is sent once the set is
    // stored, and here it is awaited, so the rest needs both to succeed.
    const isStored =
      (await store(set)) && (await dispatch(updateMax({ exerciseID, max: value, units, weight, reps, rpe })))
    if (isStored) rest()
    return isStored
  }

  const openTimerSettings = () =>
    openScreen('AutoTimerPickerScreen', { exercise: { ...exercise, exerciseShortcode: exerciseID } })

  return {
    performance,
    setPerformance,
    handleWeightRepsRPEChange,
    movementType,
    weightIncrement,
    canSetMax,
    max,
    maxUpdate,
    setMaxUpdate,
    max10,
    max10Update,
    setMax10Update,
    autoTimerEnabled,
    setAutoTimerEnabled: (isOn: boolean) => {
      // The switch moves at once, without waiting for the setting to be stored.
      setTimerChoice(isOn)
      void dispatch(updateExercise(exerciseID, { autoTimerEnabled: isOn }))
      // A timer without stored lengths leads straight to the screen where they are picked.
      if (isOn && !exercise?.autoTimer) openTimerSettings()
    },
    onTimerSettingsPress: () => {
      // With the choice cleared, the stored setting shows through again.
      setTimerChoice(undefined) // saving them switches the timer on
      openTimerSettings()
    },
    handlePerformanceChange,
    handleMaxChange,
  }
}
