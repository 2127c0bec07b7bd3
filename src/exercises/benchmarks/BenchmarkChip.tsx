/*
 * Pairs a chip that names the current benchmark with a sheet of options that opens when it is
 * pressed. The choice itself belongs to the parent, which gets the new benchmark through the
 * callback; only the length of the list is kept here.
 */
import { useRef, useState } from 'react'
import type { BenchmarkSetting } from '#/model/exerciseTypes'
import { MenuItem } from '#/ui/menus/MenuItem'
import { OptionSheet } from '#/ui/menus/OptionSheet'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { DropdownChip } from '#/ui/settings/DropdownChip'
import type { BenchmarkOption } from './benchmarks'

const MOST_USED = 4

interface BenchmarkChipProps {
  type: 'Benchmark 1' | 'Benchmark 2'
  /**
   * The order matters: the first four are what the sheet offers before "See all".
   */
  data: readonly BenchmarkOption[]
  selectedBenchmark: BenchmarkSetting
  onSelectedBenchmarkChange: (benchmark: BenchmarkSetting) => void
}

/** Shows the chosen benchmark and opens the others: the most used ones first, all of them when asked for. */
export function BenchmarkChip({
  type,
  data,
  selectedBenchmark,
  onSelectedBenchmarkChange,
}: BenchmarkChipProps) {
  const sheet = useRef<SheetHandle>(null)
  // Nothing sets this back, so the long list stays for as long as the chip is mounted.
  const [showsAll, setShowsAll] = useState(false)
  // -1 when the benchmark isn't in `data`; the title is then its bare code. The short list is cut
  // from the front, so an index means the same option in both lists.
  const selectedIndex = data.findIndex(({ benchmark }) => benchmark === selectedBenchmark)
  const title = data[selectedIndex]?.title ?? selectedBenchmark
  return (
    <>
      <DropdownChip accessibilityLabel={`${type}, ${title}`} onPress={() => sheet.current?.expand()}>
        {title}
      </DropdownChip>
      <OptionSheet
        ref={sheet}
        title={`Choose ${type}`}
        backgroundColor="surfaceContainerHighest"
        options={showsAll ? data : data.slice(0, MOST_USED)}
        selectedIndex={selectedIndex}
        onSelectedIndexChange={index => onSelectedBenchmarkChange(data[index]!.benchmark)}
      >
        {!showsAll && (
          <MenuItem rightComponent="chevron-down" onPress={() => setShowsAll(true)}>
            See all
          </MenuItem>
        )}
      </OptionSheet>
    </>
  )
}
