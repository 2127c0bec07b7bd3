/*
 * A switch turns the benchmark sets of an exercise on or off, and two rows below it lead to the
 * sets of the hypertrophy and the strength block. The switch writes the record's benchmark field
 * through useChange. The rows write nothing themselves: they open BenchmarkScreen with the block
 * and what is set for it so far.
 */
import type { BenchmarkPair, BenchmarkSettings } from '#/model/exerciseTypes'
import { openScreen } from '#/navigation/openScreen'
import { Switch } from '#/ui/checks/Switch'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import { Separator } from '#/ui/menus/Separator'
import { getUsualBenchmarks, hasBenchmarks, noBenchmarks } from '../benchmarks/benchmarks'
import { useChange, type ExerciseProps } from './exerciseRecord'

/**
 * Words a pair for its row: a first of "A" and a second of "B" read "A | B", and a first alone
 * reads "A". Without a first the row says "Not set", even if a second is there.
 */
function describe(pair: BenchmarkPair | null | undefined): string {
  if (!pair?.first) return 'Not set'
  return pair.second ? `${pair.first} | ${pair.second}` : pair.first
}

/** The heavy sets before the working sets, which the lifter can have or not. */
export function ExerciseBenchmarkSets({ exercise }: ExerciseProps) {
  const change = useChange(exercise)
  // The state is read from the record and not kept here, so the switch and the two rows follow the
  // stored benchmark. Switching replaces the whole field: turning it off and on again brings the
  // usual sets, not the ones the lifter had picked.
  const isEnabled = hasBenchmarks(exercise.benchmark)
  return (
    <Menu
      title="BENCHMARK SETS"
      subtitle="Benchmark sets increase the overall intensity and give the lifter chances to assess meaningful progress well before a peaking condition."
    >
      <MenuItem
        rightComponent={
          <Switch
            accessibilityLabel="Enable Benchmark Sets"
            value={isEnabled}
            onValueChange={isOn =>
              change({ benchmark: isOn ? getUsualBenchmarks(exercise.exerciseShortcode) : noBenchmarks })
            }
          />
        }
      >
        Enable Benchmark Sets
      </MenuItem>
      {isEnabled && (
        <>
          <Separator />
          <Benchmark exercise={exercise} block="hypertrophy" label="Hypertrophy" />
          <Separator />
          <Benchmark exercise={exercise} block="strength" label="Strength" />
        </>
      )}
    </Menu>
  )
}

interface BenchmarkProps extends ExerciseProps {
  /**
   * The block is a key of the stored settings, and picks both the pair to show and the one to
   * edit.
   */
  block: keyof BenchmarkSettings
  label: string
}

function Benchmark({ exercise, block, label }: BenchmarkProps) {
  const { exerciseShortcode: shortcode, exerciseName = '', benchmark } = exercise
  // A block without a pair gives an empty object, so the screen gets an object to start from in
  // either case.
  const previousBenchmark = benchmark?.[block] ?? {}
  return (
    <MenuItem
      rightComponent={
        <MenuTextWithChevronRight
          onPress={() => openScreen('BenchmarkScreen', { shortcode, exerciseName, block, previousBenchmark })}
        >
          {describe(benchmark?.[block])}
        </MenuTextWithChevronRight>
      }
    >
      {label}
    </MenuItem>
  )
}
