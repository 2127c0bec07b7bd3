import { accessoryDayLayouts } from '#/data/accessoryLayouts'
import { findMainLiftLayout } from '#/data/dayLayouts'
import { findPowerbuildingLayout } from '#/data/dayLayoutsPowerbuilding'
import { findExercise } from '#/data/exercises/catalogue'
import { findStandard } from '#/data/lifterClasses'
import { cycleGraphDataUpdate } from '#/data/macrocycleGraph'
import { findSetGroupTemplate } from '#/data/setGroups'
import { findTrainingStructureTemplate } from '#/data/structures'
import { findExerciseCode } from '#/data/weaknessExercises'

/** One look-up in every table, as the app makes them: the big tables are built only then. */
export const lookUpEach = (): unknown[] => [
  accessoryDayLayouts['4Day'],
  cycleGraphDataUpdate,
  findExercise('SQ0')?.swapCategories,
  findExerciseCode('SQ', '1', 'S42_1', null),
  findMainLiftLayout('4Day', '232', '0'),
  findPowerbuildingLayout(4, '0', '2322'),
  findSetGroupTemplate('S42_1', '1'),
  findStandard(0, 90, 'Total', 'Raw'),
  findTrainingStructureTemplate({ days: '4Day', frequency: '232', style: '0', goal: 'PL' }),
]
