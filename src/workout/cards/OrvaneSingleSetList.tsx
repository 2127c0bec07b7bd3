/*
 * Draws one SetRow for each set and joins what is planned with what is logged. The plan's texts
 * come from describeNewerSet, and the result is looked up in the lift by the number of the set.
 * That number is also the React key, so it must be unique within the list.
 */
import { StyleSheet, View } from 'react-native'
import type { OrvaneSetValue } from '#/model/slotTypes'
import type { NewerSetRow } from '#/program/day/useOrvaneSetValues'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2, BodyText3 } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { getNewerLogParams, type CardPlace } from './logParams'
import { Performance, SetRow } from './SetRow'
import { describeLoggedSet, describeNewerSet } from './setTexts'

interface OrvaneSingleSetListProps {
  rows: readonly NewerSetRow[]
  place: CardPlace
}

/**
 * A work set shows its number, such as "3", and the other kinds show a letter: a top set gives "T"
 * whatever its number.
 */
const getBadge = ({ type, set }: OrvaneSetValue): string =>
  ({ topSet: 'T', intermediateSet: 'I', lastSet: 'L', workSet: String(set) })[type]

/** The newer engine's sets. */
export const OrvaneSingleSetList = ({ rows, place }: OrvaneSingleSetListProps) => (
  <View style={styles.list}>
    {rows.map(row => (
      <OrvaneSingleSetRow key={row.set.set} row={row} place={place} />
    ))}
  </View>
)

function OrvaneSingleSetRow({ row, place }: { row: NewerSetRow; place: CardPlace }) {
  const { lift, exerciseDetails } = place
  const { set, isActiveSet, isAboveRpe10 } = row
  // Undefined until the set is logged, and also while the lift has no performance at all. The text
  // in logged then stays empty too, and the rest of the row relies on that to tell open sets from
  // done ones.
  const performance = lift.performance?.[set.set]
  const logged = performance && describeLoggedSet(performance, exerciseDetails, !!lift.isAccessory)
  const { title, effort, range } = describeNewerSet(row, exerciseDetails.style)
  // The range is shown and read out until a result takes its place. Badge colours left undefined
  // let SetBadge fall back to its outlined look.
  return (
    <SetRow
      badge={getBadge(set)}
      badgeColors={isActiveSet ? ['primary', 'onPrimary'] : undefined}
      label={[title, effort, !logged && range].filter(Boolean).join(', ')}
      logged={logged}
      isActive={isActiveSet}
      logParams={getNewerLogParams(place, row)}
      end={
        <>
          {!logged && !!range && (
            <BodyText3 textAlign="right" style={styles.range}>
              {range}
            </BodyText3>
          )}
          <Performance logged={logged} isActiveSet={isActiveSet} />
        </>
      }
    >
      <BodyText2 semanticColor={isActiveSet ? 'primary' : 'labelPrimary'}>{title}</BodyText2>
      <Row gap="xs">
        {isActiveSet && !isAboveRpe10 && <SvgIcon type="target-2" size={16} semanticColor="primary" />}
        <BodyText3 semanticColor={isActiveSet ? 'primary' : 'labelSecondary'}>{effort}</BodyText3>
      </Row>
    </SetRow>
  )
}

/**
 * A long range gives up width and wraps instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  list: { gap: spacing.m },
  range: { flexShrink: 1 },
})
