/*
 * Lists the sets of a lift of the older engine, each as a row that shows what is planned and what
 * has been logged. For each row the list may put a group header above and the number of reps left
 * below. Rows, headers and log parameters all draw on the same `place`, which carries the lift,
 * its exercise settings and its position in the program. The header of the very first set is left
 * to the card, which calls `SingleSetHeader` itself.
 */
import { StyleSheet, View } from 'react-native'
import { readLoggedSet } from '#/engine/loggedSets'
import type { SetRow as OlderSetRow } from '#/program/day/useSetValues'
import { spacing } from '#/theme/spacing'
import { BodyText2, BodyText3, HeaderText2 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Tag } from '#/ui/chips/Tag'
import { countRepsLeft } from './cardProgress'
import { getOlderLogParams, type CardPlace } from './logParams'
import { getSetHeader } from './setHeader'
import { Performance, SetRow } from './SetRow'
import { describeLoggedSet } from './setTexts'
import { TenRpeLabel } from './TenRpeLabel'

interface SingleSetListProps {
  rows: readonly OlderSetRow[]
  place: CardPlace
}

/** The older engine's sets. What stands above the first one is the card's. */
export const SingleSetList = ({ rows, place }: SingleSetListProps) => (
  <View style={styles.list}>
    {rows.map((row, index) => (
      <View key={row.set.set} style={styles.list}>
        {index > 0 && <SingleSetHeader rows={rows} place={place} index={index} />}
        <SingleSetRow row={row} place={place} />
        <RepsLeft row={row} next={rows[index + 1]} lift={place.lift} />
      </View>
    ))}
  </View>
)

/** Names a group of sets above its first one. */
export function SingleSetHeader({
  rows,
  place: { lift, exerciseType, exerciseDetails },
  index,
}: SingleSetListProps & { index: number }) {
  // `getSetHeader` sees all sets and an index, as a header speaks for a whole group: of four sets
  // whose last is an AMRAP, the first header covers three sets.
  const sets = rows.map(({ set }) => set)
  const header = getSetHeader({ sets, index, lift, exerciseType, exerciseDetails })
  // Sets inside a group have no header of their own, so only the first set of each group gets past
  // this.
  if (!header) return null
  const content = (
    <>
      {header.title && (
        <Tag state="toggleOn" size="inline">
          {header.title}
        </Tag>
      )}
      <View style={styles.lines}>
        {header.lines.map(line => (
          <BodyText3 key={line} semanticColor="onSurfaceVariant">
            {line}
          </BodyText3>
        ))}
      </View>
    </>
  )
  // The first header lies plainly in the card. Later ones get a box of their own, which sets the
  // new group off from the rows above it.
  if (index === 0) return <View style={styles.header}>{content}</View>
  return (
    <MaterialCard noShadow padding="sm" backgroundColor="fillQuaternary" style={styles.header}>
      {content}
    </MaterialCard>
  )
}

function SingleSetRow({ row, place }: { row: OlderSetRow; place: CardPlace }) {
  const { lift, exerciseDetails } = place
  const { set, text } = row
  // Looked up by the set's own number, so set 1 reads key 1. The combo cards count their keys from
  // 0 instead.
  const performance = lift.performance?.[set.set]
  // Stays undefined until something is logged, and both the row and its `Performance` receive that
  // same value.
  const logged = performance && describeLoggedSet(performance, exerciseDetails, !!lift.isAccessory)
  return (
    <View style={styles.row}>
      <SetRow
        badge={String(set.set)}
        label={text}
        logged={logged}
        // Rehabilitation is no part of the stored day.
        logParams={lift.liftID === undefined ? undefined : getOlderLogParams(place, row)}
        end={<Performance logged={logged} />}
      >
        {text === '10 RPE' ? <TenRpeLabel /> : <BodyText2>{text}</BodyText2>}
      </SetRow>
    </View>
  )
}

/** Below the last logged set. */
function RepsLeft({
  row,
  next,
  lift,
}: {
  row: OlderSetRow
  next: OlderSetRow | undefined
  lift: CardPlace['lift']
}) {
  // A set logged with zero reps counts here like one that isn't logged.
  const hasReps = ({ set }: OlderSetRow) => readLoggedSet(set.performance).reps > 0
  const repsLeft = countRepsLeft(lift)
  // With sets 1 and 2 of four logged, only row 2 has reps and a next row without them, so the
  // number stands below set 2. The last row has no next one to check. Zero still shows, since only
  // undefined, the answer for lifts without a rep goal, is turned away.
  if (repsLeft === undefined || !hasReps(row) || (next && hasReps(next))) return null
  return (
    <View style={styles.repsLeft}>
      <HeaderText2>{repsLeft}</HeaderText2>
      <BodyText3>Reps Left</BodyText3>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: spacing.m },
  header: { flexDirection: 'row', gap: spacing.s },
  /** In line with the title's text. */
  lines: { flex: 1, paddingTop: spacing.xxs },
  row: { paddingHorizontal: spacing.m },
  repsLeft: { alignItems: 'center' },
})
