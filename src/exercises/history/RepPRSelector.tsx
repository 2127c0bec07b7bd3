/*
 * Shows the best load for a rep count, a menu to choose that count and, when unfolded, the sets
 * behind it. The choice belongs to the caller; only the unfolding is state here. The menu counts
 * positions from 0 while RepPRHistoryList wants real reps, so one is added on the way there.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { WeightUnit } from '#/model/exerciseTypes'
import { SFCompactRounded } from '#/theme/fonts'
import { BodyText1, BodyText3, Text } from '#/theme/Text'
import { ExpandButton } from '#/ui/buttons/ExpandButton'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { FilterChipMenu } from '#/ui/chips/FilterChipMenu'
import { Row } from '#/ui/layout/Row'
import { DropdownChip } from '#/ui/settings/DropdownChip'
import type { PerformancePoint } from './loggedSets'
import { RepPRHistoryList } from './RepPRHistoryList'
import { MOST_REPS } from './repRecords'

/**
 * The order ties a label to its position: "1 RM" is at 0 and "5 RM" at 4.
 */
const COUNTS = Array.from({ length: MOST_REPS }, (_, index) => `${index + 1} RM`)

interface RepPRSelectorProps {
  /** Its position: one rep less. */
  selectedRep: number
  /**
   * Gets the position in the menu, not the reps: choosing "3 RM" passes 2.
   */
  onRepChange: (position: number) => void
  /** The heaviest load for so many reps. */
  currentValue: string | undefined
  units: WeightUnit
  /**
   * Sets of any rep count; the history picks those that match.
   */
  performanceData: readonly PerformancePoint[]
}

/** The lifter's record for a number of reps, and the sets behind it. */
export function RepPRSelector({
  selectedRep,
  onRepChange,
  currentValue = '--',
  units,
  performanceData,
}: RepPRSelectorProps) {
  // Stays as it is when another count is chosen, so an open history moves on to the new count.
  const [isHistoryShown, setHistoryShown] = useState(false)
  const toggleHistory = () => setHistoryShown(!isHistoryShown)
  // Goes into both "Best 5 RM" and "5 RM History". The position has to lie from 0 to MOST_REPS -
  // 1, or there is no name.
  const name = COUNTS[selectedRep]
  return (
    <MaterialCard gap="m" noShadow>
      <Row>
        <Pressable role="button" aria-expanded={isHistoryShown} onPress={toggleHistory} style={styles.record}>
          <Text semanticColor="labelPrimary" style={styles.figures}>
            {currentValue} <BodyText1 semanticColor="labelSecondary">{units}</BodyText1>
          </Text>
          <BodyText3 semanticColor="labelSecondary">{`Best ${name}`}</BodyText3>
        </Pressable>
        <View>
          <FilterChipMenu
            menuItems={COUNTS}
            selectedIndex={selectedRep}
            onSelectedIndexChange={onRepChange}
            chip={DropdownChip}
          />
        </View>
        <ExpandButton isExpanded={isHistoryShown} onToggle={toggleHistory} />
      </Row>
      {isHistoryShown && (
        <RepPRHistoryList
          performanceData={performanceData}
          selectedRepCount={selectedRep + 1}
          units={units}
          title={`${name} History`}
        />
      )}
    </MaterialCard>
  )
}

/**
 * The record takes the width that the menu and the arrow leave, and that whole area can be
 * pressed.
 */
const styles = StyleSheet.create({
  record: { flex: 1 },
  figures: { fontFamily: SFCompactRounded.Medium500, fontSize: 34 },
})
