/*
 * Keeps the chosen rep count as a position from 0 and gives the selector the logged sets and the
 * best load for it.
 */
import { useState } from 'react'
import { getExerciseUnit } from '#/engine/loggedSets'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { useHeaviestPerformanceData } from './performanceData'
import { getBestRepPR } from './repRecords'
import { RepPRSelector } from './RepPRSelector'

export function RepPRTab({ exerciseDetails }: { exerciseDetails: ExerciseSettings }) {
  const [selectedRep, setSelectedRep] = useState(0)
  const { performanceData } = useHeaviestPerformanceData({ exerciseDetails })
  const units = getExerciseUnit(exerciseDetails)
  // Without a record the value is undefined, and the selector then shows its default of two
  // dashes.
  return (
    <RepPRSelector
      selectedRep={selectedRep}
      onRepChange={setSelectedRep}
      currentValue={getBestRepPR(performanceData, selectedRep + 1, units)?.load.value}
      units={units}
      performanceData={performanceData}
    />
  )
}
