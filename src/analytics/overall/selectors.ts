/*
 * Derives the weekly volumes, the weekly intensities and the list of volume sets from the store.
 * Both weekly results build on one shared grouping of the logged days, and each is recomputed only
 * when its inputs change.
 */
import { createSelector } from '@reduxjs/toolkit'
import { selectWorkoutHistory } from '#/program/documents/workoutHistory'
import { selectTrainedSets } from '../state/profileAnalytics'
import { readVolumeSets } from './periodVolume'
import { groupDatesByWeek } from './weekGroups'
import { calculateIntensityData } from './weekIntensity'
import { calculateVolumeData } from './weekVolume'

// What several cards and sheets need, worked out once for all of them.

const selectWeekGroups = createSelector([selectWorkoutHistory], history =>
  groupDatesByWeek(Object.keys(history ?? {})),
)

/**
 * A missing history is passed on as it is, while an empty one gives an empty map.
 */
export const selectWeekVolumes = createSelector(
  [selectWorkoutHistory, selectWeekGroups],
  (history, weeks) => history && calculateVolumeData(history, weeks),
)

export const selectWeekIntensities = createSelector(
  [selectWorkoutHistory, selectWeekGroups],
  (history, weeks) => history && calculateIntensityData(history, weeks),
)

/**
 * Falls back to an empty list, so callers get an array even before there are sets.
 */
export const selectVolumeSets = createSelector([selectTrainedSets], sets => readVolumeSets(sets ?? []))
