/*
 * Shows foods in titled sections and lets them be picked. The picks live in the store, not here: a
 * press on a row dispatches, the new selection comes back through the selector, and the row is
 * drawn with its new mark. Screens that read the same selection therefore see each change at once.
 */
import type { ReactElement } from 'react'
import { SectionList, StyleSheet } from 'react-native'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { FoodResultItem } from './FoodResultItem'
import type { FoodSection } from './foodSections'
import { addFood, isSameFood, removeFood } from './slice'

interface Props {
  sections: readonly FoodSection[]
  /**
   * Scrolls along with the foods, as does the footer.
   */
  header?: ReactElement
  footer?: ReactElement
}

/** Foods to pick from. */
export function FoodList({ sections, header, footer }: Props) {
  const { colors } = useAppTheme()
  const dispatch = useAppDispatch()
  // Also passed as `extraData`. The list redraws its rows when one of its props changes, and
  // `sections` can stay the same when a food is picked.
  const chosen = useTypedSelector(state => state.foodSelection)
  // The index in the key keeps keys apart when two foods of a section share a `tagId`. With
  // "handled" taps a row reacts to the first press while the keyboard is up; otherwise that press
  // would just close the keyboard.
  return (
    <SectionList
      sections={sections}
      extraData={chosen}
      keyExtractor={({ tagId }, index) => `${tagId} ${index}`}
      renderSectionHeader={({ section: { title } }) => (
        <LabelLargeText
          role="heading"
          semanticColor="primary"
          style={[styles.title, { backgroundColor: colors.bgSecondary }]}
        >
          {title}
        </LabelLargeText>
      )}
      renderItem={({ item }) => (
        <FoodResultItem
          item={item}
          isAdded={chosen.some(food => isSameFood(food, item))}
          onAddItem={() => dispatch(addFood(item))}
          onRemoveItem={() => dispatch(removeFood(item))}
        />
      )}
      ItemSeparatorComponent={Divider}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.content}
    />
  )
}

/**
 * Defined outside the list, because a component made during rendering would be a new type each
 * time and be mounted afresh.
 */
const Divider = () => <HorizontalLine thickness={1} semanticColor="outlineVariant" />

const styles = StyleSheet.create({
  title: { paddingHorizontal: spacing.m, paddingTop: spacing.sm, paddingBottom: spacing.xs },
  content: { paddingBottom: spacing.l },
})
