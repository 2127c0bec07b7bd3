import { useLayoutEffect, useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Row } from '#/ui/layout/Row'
import { ExpandWorkoutButton } from './ExpandWorkoutButton'

/** What the workout's screen tells each card. */
export interface CardProps {
  /** Position on the screen. */
  index: number
  /** The next set is on this card. */
  isNext: boolean
  /** Whether all sets that a card shows are logged, also after the lifter has added or removed some. */
  onDoneChange: (index: number, isDone: boolean) => void
}

interface ExerciseCardProps extends CardProps {
  header: ReactNode
  itemCount: number
  completedItems: number
  footer?: ReactNode
  children: ReactNode
}

/** A card of the workout. It folds into one line when its last set is logged. */
export function ExerciseCard({
  index,
  isNext,
  onDoneChange,
  header,
  itemCount,
  completedItems,
  footer,
  children,
}: ExerciseCardProps) {
  const isDone = completedItems >= itemCount
  // Before the screen is drawn, so that the next card speaks up in the same moment.
  useLayoutEffect(() => onDoneChange(index, isDone), [onDoneChange, index, isDone])

  // The lifter's choice holds until the sets are done, or no longer are.
  const [choice, setChoice] = useState({ isDone, isExpanded: !isDone })
  const isExpanded = choice.isDone === isDone ? choice.isExpanded : !isDone
  if (!itemCount) return null
  return (
    <MaterialCard gap="s" noShadow={!isNext} paddingVertical="s">
      <Row justifyContent="space-between" style={styles.header}>
        {header}
        <ExpandWorkoutButton
          {...{ isExpanded, itemCount, completedItems }}
          onPress={() => setChoice({ isDone, isExpanded: !isExpanded })}
        />
      </Row>
      {isExpanded && children}
      {isExpanded && footer}
    </MaterialCard>
  )
}

const styles = StyleSheet.create({ header: { minHeight: 48 } })
