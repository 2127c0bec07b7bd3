import { View, StyleSheet } from 'react-native'
import { readLoggedSet } from '#/engine/loggedSets'
import type { SetRow as OlderSetRow } from '#/program/day/useSetValues'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText2 } from '#/theme/Text'
import { Tag } from '#/ui/chips/Tag'
import { getOlderLogParams, type CardPlace } from './logParams'
import { getSetHeader } from './setHeader'
import { SetRow } from './SetRow'
import { describeLoggedSet } from './setTexts'
import { TenRpeLabel } from './TenRpeLabel'

interface SingleSetListProps {
  rows: readonly OlderSetRow[]
  place: CardPlace
  /** The number of the set to do now. */
  nextSet: number | undefined
}

/** The older engine's sets, with a line above each group of them. */
export function SingleSetList({ rows, place, nextSet }: SingleSetListProps) {
  const { lift, exerciseDetails } = place
  const exercises = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  return rows.map((row, index) => {
    const { set, text } = row
    const logged = lift.performance?.[set.set]
    return (
      <View key={set.set} style={styles.set}>
        <SingleSetHeader rows={rows} place={place} index={index} />
        <SetRow
          badge={String(set.set)}
          title={text}
          logged={logged && describeLoggedSet(logged, exerciseDetails, !!lift.isAccessory, exercises)}
          isNext={set.set === nextSet}
          // Rehabilitation is no part of the stored day.
          logParams={lift.liftID === undefined ? undefined : getOlderLogParams(place, row)}
        />
        <RepsLeft rows={rows} index={index} lift={lift} />
      </View>
    )
  })
}

const MAXIMAL = '10 RPE'

function SingleSetHeader({
  rows,
  place: { lift, exerciseType, exerciseDetails },
  index,
}: Omit<SingleSetListProps, 'nextSet'> & { index: number }) {
  const sets = rows.map(({ set }) => set)
  const header = getSetHeader({ sets, index, lift, exerciseType, exerciseDetails })
  // Once for all such sets in a row.
  const startsMaximalSets = rows[index]!.text === MAXIMAL && rows[index - 1]?.text !== MAXIMAL
  if (!header && !startsMaximalSets) return null
  return (
    <View style={styles.header}>
      {header?.title && (
        <Tag state="toggleOn" size="inline">
          {header.title}
        </Tag>
      )}
      {header?.lines.map(line => (
        <BodyText3 key={line} semanticColor="onSurfaceVariant">
          {line}
        </BodyText3>
      ))}
      {startsMaximalSets && <TenRpeLabel />}
    </View>
  )
}

/** Bridge weeks ask for a number of reps, in as many sets as that takes. */
function RepsLeft({
  rows,
  index,
  lift: { isBridge, isAccessory, totalReps = 0 },
}: {
  rows: readonly OlderSetRow[]
  index: number
  lift: { isBridge?: boolean; isAccessory?: boolean; totalReps?: number }
}) {
  const repsOf = (row: OlderSetRow | undefined) => (row ? readLoggedSet(row.set.performance).reps : 0)
  if (!isBridge || isAccessory || !repsOf(rows[index]) || repsOf(rows[index + 1])) return null
  const done = rows.reduce((sum, row) => sum + repsOf(row), 0)
  return (
    <View style={styles.repsLeft}>
      <HeaderText2>{totalReps - done}</HeaderText2>
      <BodyText3>Reps Left</BodyText3>
    </View>
  )
}

const styles = StyleSheet.create({
  set: { gap: spacing.xs },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s },
  repsLeft: { alignItems: 'center' },
})
