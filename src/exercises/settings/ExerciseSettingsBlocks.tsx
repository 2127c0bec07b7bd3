/*
 * Puts together the settings menus of one exercise and decides which of them apply. The program's
 * engine, the record and the catalogue entry settle this between them, and every menu then gets
 * the same record. The global settings and the rep maxes are shown in any case.
 */
import { findExercise, isCustomExercise } from '#/data/exercises/catalogue'
import { selectIsNewerEngine } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { ExerciseBenchmarkSets } from './ExerciseBenchmarkSets'
import type { ExerciseProps } from './exerciseRecord'
import { ExerciseRepMaxes } from './ExerciseRepMaxes'
import { ExerciseWarmupSettings } from './ExerciseWarmupSettings'
import { GlobalSettings } from './GlobalSettings'

interface ExerciseSettingsBlocksProps extends ExerciseProps {
  /** The lift gets warm-up sets. */
  isWarmup: boolean
}

/** All that can be set for an exercise that is trained with a load. */
export function ExerciseSettingsBlocks({ exercise, isWarmup }: ExerciseSettingsBlocksProps) {
  const isNewerEngine = useTypedSelector(selectIsNewerEngine)
  const { exerciseShortcode } = exercise
  // Benchmarks in either the record or the catalogue are enough, so a lift that has them by
  // default offers the menu before the lifter has stored any. The newer engine hides it all the
  // same.
  const hasBenchmark = !!(exercise.benchmark || findExercise(exerciseShortcode)?.benchmark)
  return (
    <>
      <GlobalSettings
        {...{ exercise, isWarmup }}
        isOrvaneProgram={isNewerEngine}
        isUserExercise={isCustomExercise(exerciseShortcode)}
      />
      {hasBenchmark && !isNewerEngine && <ExerciseBenchmarkSets exercise={exercise} />}
      {isWarmup && <ExerciseWarmupSettings exercise={exercise} />}
      <ExerciseRepMaxes exercise={exercise} />
    </>
  )
}
