/*
 * Shows the heaviest load in large type above the card of the top three; the caller takes both
 * from the same list, so they agree.
 */
import { Section } from '../../kit/blocks'
import { TopThreeCard } from './TopThreeCard'
import type { TopThreeEntry } from './repRecords'
import { SheetValue } from '../../kit/SheetValue'

interface BestsHeaderProps {
  /** The heaviest load; absent without one. */
  value: string | undefined
  /**
   * Split from the same entry as `value`.
   */
  unitType: string | undefined
  TOP_THREE_HEAVIEST_DATA: readonly TopThreeEntry[]
}

export const BestsHeader = ({ value, unitType, TOP_THREE_HEAVIEST_DATA }: BestsHeaderProps) => (
  <Section>
    <SheetValue value={value} suffix={unitType} description="Actual 1RM" />
    <TopThreeCard data={TOP_THREE_HEAVIEST_DATA} />
  </Section>
)
