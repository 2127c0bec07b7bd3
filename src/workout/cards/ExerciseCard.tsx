import { useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { spacing } from '#/theme/spacing'
import { AnimatedMaterialCard } from '#/ui/cards/MaterialCard'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { Row } from '#/ui/layout/Row'
import { Spacer } from '#/ui/layout/Spacer'
import { cardTransition } from '#/ui/platform/cardTransition'
import { ExpandWorkoutButton } from './ExpandWorkoutButton'
import { SingleSetCardFooter, type SingleSetCardFooterProps } from './SingleSetCardFooter'

export interface ExerciseCardProps {
  header: (isExpanded: boolean) => ReactNode
  itemCount: number
  completedItems: number
  /** There is more to do than the sets on the card. */
  isOpenEnded?: boolean
  /** For cards whose sets can be added to. */
  footer?: SingleSetCardFooterProps | false
  children: ReactNode
}

/** A card of the workout. It folds into one line when its last set is logged. */
export function ExerciseCard({
  header,
  itemCount,
  completedItems,
  isOpenEnded = false,
  footer,
  children,
}: ExerciseCardProps) {
  const isDone = itemCount > 0 && completedItems === itemCount && !isOpenEnded
  const progress = `${completedItems}/${itemCount}`
  const [folding, setFolding] = useState({ progress, isExpanded: !isDone })
  // What the lifter has unfolded stays so until the next set.
  if (folding.progress !== progress) setFolding({ progress, isExpanded: folding.isExpanded && !isDone })
  const { isExpanded } = folding
  return (
    <AnimatedMaterialCard gap="s" paddingVertical="s" layout={cardTransition}>
      <Row justifyContent="space-between" style={styles.header}>
        {header(isExpanded)}
        <ExpandWorkoutButton
          {...{ isExpanded, itemCount, completedItems, isDone }}
          onPress={() => setFolding({ progress, isExpanded: !isExpanded })}
        />
      </Row>
      {isExpanded && (
        <FadeTransitionView style={styles.content}>
          {children}
          {footer ? <SingleSetCardFooter {...footer} /> : <Spacer height="xs" />}
        </FadeTransitionView>
      )}
    </AnimatedMaterialCard>
  )
}

const styles = StyleSheet.create({ header: { minHeight: 48 }, content: { gap: spacing.m } })
