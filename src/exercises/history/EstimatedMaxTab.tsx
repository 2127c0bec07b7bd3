/*
 * Shows the estimated maxes of one exercise for one kind of set: a filter, a line with the rolling
 * max and a graph by week. The chosen kind is state here and goes to both hooks, so a press on the
 * filter changes the number, the graph and the titles together.
 */
import { useState } from 'react'
import { getExerciseUnit } from '#/engine/loggedSets'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { OrvaneSetType } from '#/model/slotTypes'
import { useFilteredRollingAverageMax } from '#/program/exercises/useRollingMaxes'
import { spacing } from '#/theme/spacing'
import { BodyText2, HeadlineText } from '#/theme/Text'
import { Column } from '#/ui/layout/Column'
import { useScreen } from '#/ui/platform/screen'
import { formatLoad } from './loggedSets'
import { SetTypeFilter } from './SetTypeFilter'
import { SET_TYPE_FILTERS, SET_TYPE_TEXTS } from './setTypes'
import { useWeeklyEstimatedMaxData } from './performanceData'
import { WeeklyMaxGraph } from './WeeklyMaxGraph'

/**
 * The graph grows no wider than this, however wide the screen is.
 */
const WIDEST = 350

interface EstimatedMaxTabProps {
  exerciseDetails: ExerciseSettings
  activeSetType: OrvaneSetType
}

export function EstimatedMaxTab({ exerciseDetails, activeSetType }: EstimatedMaxTabProps) {
  // The prop gives only the first choice. While the tab stays mounted, a later change of
  // activeSetType doesn't move the filter.
  const [setType, setSetType] = useState(activeSetType)
  const { width } = useScreen()
  const units = getExerciseUnit(exerciseDetails)
  const rollingMax = useFilteredRollingAverageMax({ exerciseDetails, orvaneSetType: setType })
  const { weeklyData, loading } = useWeeklyEstimatedMaxData({ exerciseDetails, orvaneSetType: setType })
  const { title, abbreviation } = SET_TYPE_TEXTS[setType]
  // The graph waits for the data, since with an empty list it would say that there is none.
  return (
    <Column gap="m" alignItems="stretch">
      <SetTypeFilter filters={SET_TYPE_FILTERS} selected={setType} onChange={setSetType} />
      <HeadlineText>{title}</HeadlineText>
      <BodyText2>{`${abbreviation} Rolling Max: ${formatLoad(rollingMax, units)} ${units}`}</BodyText2>
      {!loading && (
        <WeeklyMaxGraph
          data={weeklyData}
          units={units}
          width={Math.min(WIDEST, width - 2 * spacing.m)}
          height={200}
          title={title}
        />
      )}
    </Column>
  )
}
