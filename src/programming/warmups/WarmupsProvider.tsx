import { createContext, use, useState, type ReactNode } from 'react'
import { getFirstWorkingSetRep, getPlannedFirstWorkingSetWeight } from '#/engine/warmups/firstWorkingSet'
import { calculateWarmupReps, calculateWarmupWeights } from '#/engine/warmups/ladder'
import { calculatePlates } from '#/engine/warmups/plates'
import {
  defaultBarWeight,
  defaultWarmupValues,
  defaultWeightPerCollar,
  warmupWeightUnitsToIndex,
} from '#/engine/warmups/warmupDefaults'
import type { ExerciseSettings, WarmupStyle, WeightUnit } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { updateExercise } from '#/program/exercises/exerciseSettings'
import { useGlobalWarmups } from '#/program/exercises/useGlobalWarmups'
import { useProfile } from '#/state/profile'
import { useAppDispatch } from '#/state/store'

interface WarmupsInput {
  repeatedBeforeExerciseCount: number
  lift: ProgramDayLift
  /** Of the first set. */
  intensities: readonly number[] | undefined
  firstSet: Parameters<typeof getFirstWorkingSetRep>[0]
  /** The load that its row asks for, for lifts without a fixed one. */
  expectedWeight?: number
  exerciseDetails: ExerciseSettings
}

export interface Warmup {
  /** "bar" when no plates are needed. */
  weight: number | 'bar'
  reps: number
  /** For one side, lightest first. */
  plates: number[]
}

interface Warmups extends Pick<ExerciseSettings, 'exerciseShortcode'> {
  /** None as long as nobody knows where they lead. */
  warmupData: Warmup[]
  /** In the exercise's unit; nothing when the first set has no fixed load. */
  firstWorkingSetWeight: number | undefined
  units: WeightUnit
  weightPerCollar: number
  /** As the lifter typed it. */
  customFirstWorkingSetWeight: number | undefined
  /** Nothing brings the planned load back. */
  setCustomFirstWorkingSetWeight: (weight: number | undefined) => void
  // What the lifter chooses shows at once, and is stored for the exercise. A reset brings back what they have set for
  // all of them.
  warmupStyle: WarmupStyle
  setWarmupStyle: (style: WarmupStyle) => void
  resetWarmupStyle: () => void
  maxWarmupReps: number
  setMaxWarmupReps: (reps: number) => void
  resetMaxWarmupReps: () => void
}

/** On this card. */
interface Choices extends Pick<ExerciseSettings, 'warmupStyle' | 'maxWarmupReps'> {
  firstWorkingSetWeight?: number
}

const WarmupsContext = createContext<Warmups | null>(null)

export function useWarmupsContext(): Warmups {
  const context = use(WarmupsContext)
  if (!context) throw new Error('useWarmupsContext needs a WarmupsProvider around it.')
  return context
}

/** Exercises have settings of their own; what they leave out comes from the profile. */
function useWarmupSettings(exerciseDetails: ExerciseSettings) {
  const { specialtyPlates } = useProfile()
  const settings = useGlobalWarmups().warmups ?? defaultWarmupValues
  const units = exerciseDetails.units ?? settings.units
  return {
    units,
    ofAllExercises: settings,
    specialtyPlates,
    barWeight: exerciseDetails.barWeight ?? defaultBarWeight(units),
    weightPerCollar: exerciseDetails.weightPerCollar ?? defaultWeightPerCollar,
    maxWarmupReps: exerciseDetails.maxWarmupReps ?? settings.maxWarmupReps,
    warmupStyle: exerciseDetails.warmupStyle ?? settings.warmupStyle,
  }
}

/** Choices for one exercise say nothing about another one that takes its place. */
function useChoices(shortcode: string | undefined) {
  const [choices, setChoices] = useState<Choices & { shortcode?: string }>({})
  const current: Choices = choices.shortcode === shortcode ? choices : {}
  const choose = (change: Choices) => setChoices({ ...current, ...change, shortcode })
  return [current, choose] as const
}

/** Works out the warm-ups of one exercise, from the empty bar to its first working set. */
export function WarmupsProvider({
  repeatedBeforeExerciseCount: repeatedCount,
  lift,
  intensities,
  firstSet,
  expectedWeight,
  exerciseDetails,
  children,
}: WarmupsInput & { children: ReactNode }) {
  const settings = useWarmupSettings(exerciseDetails)
  const { units, barWeight, weightPerCollar, specialtyPlates, ofAllExercises } = settings
  const { exerciseShortcode } = exerciseDetails
  const [choices, choose] = useChoices(exerciseShortcode)
  const { firstWorkingSetWeight: customFirstWorkingSetWeight } = choices
  const { warmupStyle, maxWarmupReps } = { ...settings, ...choices }
  const dispatch = useAppDispatch()
  const store = (change: Pick<Choices, 'warmupStyle' | 'maxWarmupReps'>) => {
    choose(change)
    if (exerciseShortcode) void dispatch(updateExercise(exerciseShortcode, change))
  }

  const firstWorkingSetWeight = getPlannedFirstWorkingSetWeight(
    ...([lift, intensities, firstSet, 1, exerciseDetails, !!lift.isOrvaneProgram] as const),
  )
  const weight = firstWorkingSetWeight || (customFirstWorkingSetWeight ?? expectedWeight ?? 0)
  const bar = [
    warmupWeightUnitsToIndex(units),
    `${barWeight}${units}`,
    `${weightPerCollar}${units} each`,
  ] as const
  const reps = calculateWarmupReps(
    maxWarmupReps,
    getFirstWorkingSetRep(firstSet),
    ...bar,
    weight,
    repeatedCount,
    warmupStyle,
  )
  const pairs = (['100 lb', '55 lb', '35 lb', '50 kg'] as const).map(
    plate => Number.parseInt(specialtyPlates?.[plate] ?? '', 10) || 0,
  )
  const loads = weight ? calculateWarmupWeights(...bar, weight, repeatedCount) : []
  const warmupData = loads.map((load, index): Warmup => {
    const plates = calculatePlates(load, ...bar, ...pairs)
    return { weight: plates.length ? load : 'bar', reps: reps[index] ?? 0, plates }
  })

  return (
    <WarmupsContext
      value={{
        exerciseShortcode,
        warmupData,
        firstWorkingSetWeight,
        units,
        weightPerCollar,
        customFirstWorkingSetWeight,
        warmupStyle,
        maxWarmupReps,
        setCustomFirstWorkingSetWeight: weight => choose({ firstWorkingSetWeight: weight }),
        setWarmupStyle: style => store({ warmupStyle: style }),
        resetWarmupStyle: () => store({ warmupStyle: ofAllExercises.warmupStyle }),
        setMaxWarmupReps: count => store({ maxWarmupReps: count }),
        resetMaxWarmupReps: () => store({ maxWarmupReps: ofAllExercises.maxWarmupReps }),
      }}
    >
      {children}
    </WarmupsContext>
  )
}
