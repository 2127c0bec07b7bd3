/*
 * Loads the logged sets of an exercise and lists those of the chosen kind. The hook isn't given
 * the filter, so a press only narrows the sets that are already here.
 */
import { useState } from 'react'
import { getExerciseUnit } from '#/engine/loggedSets'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { Column } from '#/ui/layout/Column'
import { useHeaviestPerformanceData } from './performanceData'
import { PerformanceHistoryList } from './PerformanceHistoryList'
import { SetTypeFilter } from './SetTypeFilter'
import { SET_TYPE_FILTERS } from './setTypes'

const FILTERS = [{ type: 'all', label: 'All' }, ...SET_TYPE_FILTERS] as const

export function PerformanceHistoryTab({ exerciseDetails }: { exerciseDetails: ExerciseSettings }) {
  const [filter, setFilter] = useState<(typeof FILTERS)[number]['type']>('all')
  const { performanceData, loading } = useHeaviestPerformanceData({ exerciseDetails })
  // "All" means the kinds that have a filter of their own: a set with another type, or with none,
  // isn't listed under any choice.
  const isListed = (type: string | undefined) =>
    filter === 'all' ? SET_TYPE_FILTERS.some(listed => listed.type === type) : type === filter
  // The `!` holds because the filter's state can only be a type taken from FILTERS.
  return (
    <Column gap="m" alignItems="stretch">
      <SetTypeFilter filters={FILTERS} selected={filter} onChange={setFilter} />
      {!loading && (
        <PerformanceHistoryList
          data={performanceData.filter(({ orvaneSetType }) => isListed(orvaneSetType))}
          units={getExerciseUnit(exerciseDetails)}
          title={`History (Last 12 weeks) - ${FILTERS.find(({ type }) => type === filter)!.label}`}
        />
      )}
    </Column>
  )
}
