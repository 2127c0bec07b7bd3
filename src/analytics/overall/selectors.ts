import { createSelector } from '@reduxjs/toolkit'
import { selectAllWorkoutHistory, selectTrainedSets } from '../state/profileAnalytics'
import { readVolumeSets } from './periodVolume'
import { groupDatesByWeek } from './weekGroups'
import { calculateIntensityData } from './weekIntensity'
import { calculateVolumeData } from './weekVolume'

// What several cards and sheets need, worked out once for all of them.

const selectWeekGroups = createSelector([selectAllWorkoutHistory], history =>
  groupDatesByWeek(Object.keys(history ?? {})),
)

export const selectWeekVolumes = createSelector(
  [selectAllWorkoutHistory, selectWeekGroups],
  (history, weeks) => history && calculateVolumeData(history, weeks),
)

export const selectWeekIntensities = createSelector(
  [selectAllWorkoutHistory, selectWeekGroups],
  (history, weeks) => history && calculateIntensityData(history, weeks),
)

export const selectVolumeSets = createSelector([selectTrainedSets], sets => readVolumeSets(sets ?? []))
