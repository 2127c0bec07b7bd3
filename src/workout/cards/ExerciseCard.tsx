import { useLayoutEffect, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Row } from '#/ui/layout/Row'
import { ExpandWorkoutButton } from './ExpandWorkoutButton'
import { SingleSetCardFooter, type SingleSetCardFooterProps } from './SingleSetCardFooter'
import { useHeldHeight } from './useHeldHeight'

/** What the workout's screen tells each card. */
export interface CardProps {
  /** Position on the screen. */
  index: number
  /** The next set is on this card. */
  isNext: boolean
  /** Whether all sets that a card shows are logged, also after the lifter has added or removed some. */
  onDoneChange: (index: number, isDone: boolean) => void
}

export interface ExerciseCardProps extends CardProps {
  header: ReactNode
  itemCount: number
  completedItems: number
  /** For cards whose sets can be added to. */
  footer?: SingleSetCardFooterProps | false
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
  const { heldHeight, hold, onLayout } = useHeldHeight()
  const isHeld = heldHeight !== undefined
  const isDone = completedItems >= itemCount && !isHeld
  // Before the screen is drawn, so that the next card speaks up in the same moment.
  useLayoutEffect(() => onDoneChange(index, isDone), [onDoneChange, index, isDone])

  // The lifter's choice holds until the sets are done, or no longer are.
  const [choice, setChoice] = useState({ isDone, isExpanded: !isDone })
  const isExpanded = choice.isDone === isDone ? choice.isExpanded : !isDone

  if (!itemCount && !isHeld) return null
  return (
    <View onLayout={onLayout} style={{ minHeight: heldHeight }}>
      <MaterialCard gap="s" noShadow={!isNext} paddingVertical="s" style={styles.card}>
        <Row justifyContent="space-between" style={styles.header}>
          {header}
          <ExpandWorkoutButton
            {...{ isExpanded, itemCount, completedItems }}
            onPress={() => setChoice({ isDone, isExpanded: !isExpanded })}
          />
        </Row>
        {isExpanded && children}
        {isExpanded && footer && (
          <SingleSetCardFooter
            {...footer}
            onRemoveSet={update => {
              hold()
              footer.onRemoveSet(update)
            }}
            // Also on a button that has just been disabled.
            onTouchStart={() => isHeld && hold()}
          />
        )}
      </MaterialCard>
    </View>
  )
}

const styles = StyleSheet.create({ card: { flexGrow: 1 }, header: { minHeight: 48 } })
