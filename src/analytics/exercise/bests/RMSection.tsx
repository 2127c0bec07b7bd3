/*
 * Lists the records of one rep count, with a menu that switches between lifted loads and estimated
 * maxes. The parent chooses the rep count and supplies both sets of data; only the choice of
 * source is kept here. Whenever the top load changes, it is reported back to the parent.
 */
import { useEffect, useState } from 'react'
import { ChoiceMenu } from '#/programming/blockPreferences/ChoiceMenu'
import { HeaderText4 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Row } from '#/ui/layout/Row'
import { Section } from '../../kit/blocks'
import { RecordTable } from './RecordTable'
import { formatRepLoadDateData, nameRepMax, type MergedRepMaxes, type RepRecordRow } from './repRecords'

/**
 * The order matters: index 0 is what the code below takes for the lifted loads.
 */
const SOURCES = ['Actual', 'Estimated']

interface RMSectionProps {
  allRepMaxData: MergedRepMaxes
  highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted: readonly (readonly RepRecordRow[])[]
  /** One rep less. */
  selectedMenuItemIndexHeader: number
  /** Gets "142.5 kg", or "-" without a record. */
  onHighestValueChange: (value: string) => void
}

/** The period's records of one rep count, as lifted or as the maxes that they point to. */
export function RMSection({
  allRepMaxData,
  highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted: estimated,
  selectedMenuItemIndexHeader: repIndex,
  onHighestValueChange,
}: RMSectionProps) {
  const [source, setSource] = useState(0)
  // The two sources are keyed differently. For index 4, five reps, the lifted sets are found under
  // the name of rep max 5 and formatted here, while the estimated rows are ready at position 4. A
  // rep count without records gives an empty table.
  const rows =
    source === 0
      ? formatRepLoadDateData(allRepMaxData[nameRepMax(repIndex + 1)]?.actual ?? [])
      : (estimated[repIndex] ?? [])
  // Relies on the rows being sorted with the highest load first.
  const highestValue = rows[0]?.load.value ?? '-'
  // Reported after rendering, since setting a parent's state during it isn't allowed. The callback
  // should keep its identity between renders, or the effect runs each time.
  useEffect(() => onHighestValueChange(highestValue), [highestValue, onHighestValueChange])

  return (
    <Section>
      <Row justifyContent="space-between">
        <HeaderText4 role="heading">Rep PRs</HeaderText4>
        <ChoiceMenu
          options={SOURCES}
          selectedIndex={source}
          onSelectedIndexChange={setSource}
          anchor={open => (
            <Button variant="outlined" size="tiny" rightIcon="filter" aria-haspopup="menu" onPress={open}>
              {SOURCES[source]}
            </Button>
          )}
        />
      </Row>
      <RecordTable title="Rank" rows={rows} getName={(_, index) => String(index + 1)} />
    </Section>
  )
}
