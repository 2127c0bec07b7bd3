/*
 * Shows the highest estimated max above the card of the top three estimates, marked with "~" to
 * tell it from a load that was lifted.
 */
import { Section } from '../../kit/blocks'
import type { TopThreeEntry } from './repRecords'
import { SheetValue } from '../../kit/SheetValue'
import { TopThreeCard } from './TopThreeCard'

interface OstrelProps {
  /** The highest estimated max; absent without one. */
  value: string | undefined
  unitType: string | undefined
  TOP_THREE_HIGHTEST_ESTIMATED_DATA: readonly TopThreeEntry[]
}

/**
 * The default keeps the word "undefined" out of the text that is put together below.
 */
export const Ostrel = ({ value = '', unitType, TOP_THREE_HIGHTEST_ESTIMATED_DATA }: OstrelProps) => (
  <Section>
    <SheetValue value={`~${value}`} suffix={unitType} description="Ostrel" />
    <TopThreeCard data={TOP_THREE_HIGHTEST_ESTIMATED_DATA} />
  </Section>
)
