/*
 * Makes a list of cards behave as a radio group with one choice, which the caller holds as an
 * index. It returns the touchables without a container, so they are laid out by the parent.
 */
import { Children, type ReactNode } from 'react'

import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import { Touchable } from '../buttons/Touchable'

interface CardListProps {
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
  children?: ReactNode
}

export function CardList({ selectedIndex, onSelectedIndexChange, children }: CardListProps) {
  const { oldColors } = useStyledTheme()
  // The index is the child's position. Children.map also counts empty children such as false, so a
  // card left out by a condition doesn't shift the indexes of those after it.
  return Children.map(children, (card, index) => (
    <Touchable
      accessibilityRole="radio"
      aria-checked={index === selectedIndex}
      onPress={() => onSelectedIndexChange(index)}
      style={{
        marginBottom: spacing.m,
        borderRadius: spacing.s,
        backgroundColor: index === selectedIndex ? oldColors.appBluePurple : oldColors.secondary,
      }}
    >
      {card}
    </Touchable>
  ))
}
