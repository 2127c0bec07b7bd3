/*
 * Lays out a single-choice list as a row of equally wide buttons inside a card. `Radios` walks the
 * data and hands each option's `choice` and `touch` to the render function here, which adds only
 * the look. No selection is stored here: it arrives with the choice props and goes on to `Radios`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { MaterialCard } from '../cards/MaterialCard'
import type { ChoiceListProps } from '../choiceList'
import { Row } from '../layout/Row'
import { Radios, type Choice } from '../selection/Radios'
import { raisedShadow } from '../selection/raisedShadow'
import { MaterialTouchable } from './MaterialTouchable'

interface MaterialButtonGroupProps<Item> extends ChoiceListProps<Item, Choice<Item>> {
  /** Of the group; the options that aren't selected show it. */
  backgroundColor?: SemanticColor
  /**
   * A function gets the option's index and is called for unselected options too, because their
   * ripple uses the colour as well.
   */
  selectionColor?: SemanticColor | ((index: number) => SemanticColor)
  /** Placed after every option but the last. */
  renderSeparator?: (choice: Choice<Item>) => ReactNode
  buttonStyle?: StyleProp<ViewStyle>
}

/** A few options in a card, the selected one raised. */
export function MaterialButtonGroup<Item>({
  renderItem,
  backgroundColor = 'surfaceContainerLowest',
  selectionColor = 'surfaceContainerHighest',
  renderSeparator,
  buttonStyle,
  accessibilityLabel,
  ...choices
}: MaterialButtonGroupProps<Item>) {
  // The group's label goes on the `radiogroup` view, so it is taken out of the props before the
  // rest go to `Radios`.
  const { colors } = useAppTheme()
  return (
    <MaterialCard backgroundColor={backgroundColor} padding="xs" borderRadius={12} noShadow>
      <View role="radiogroup" aria-label={accessibilityLabel}>
        <Row>
          <Radios {...choices}>
            {({ choice, touch }) => {
              const { index, isSelected } = choice
              // The colour is worked out for each option: as a ripple at a quarter of its strength
              // for all of them, and as the fill for the selected one alone.
              const raised =
                colors[typeof selectionColor === 'function' ? selectionColor(index) : selectionColor]
              // Two views are needed because `overflow: 'hidden'` on the one with the shadow would
              // cut the shadow off. The outer one carries the shadow, the inner one keeps the fill
              // and ripple within the rounded corners. With three options, separators follow
              // indexes 0 and 1.
              return (
                <>
                  <View style={[styles.option, isSelected && raisedShadow]}>
                    <View style={styles.clip}>
                      <MaterialTouchable
                        {...touch}
                        rippleColor={rgba(raised, 0.25)}
                        style={[styles.surface, isSelected && { backgroundColor: raised }, buttonStyle]}
                      >
                        {renderItem(choice)}
                      </MaterialTouchable>
                    </View>
                  </View>
                  {index < choices.data.length - 1 && renderSeparator?.(choice)}
                </>
              )
            }}
          </Radios>
        </Row>
      </View>
    </MaterialCard>
  )
}

const styles = StyleSheet.create({
  option: { flex: 1, borderRadius: 9 },
  clip: { borderRadius: 9, overflow: 'hidden' },
  surface: { padding: spacing.s, alignItems: 'center', justifyContent: 'center' },
})
