/*
 * Draws a group of radio buttons as segments on a common track. `SideBySide` decides between row
 * and column, `Radios` supplies each segment's state and press handling, and the default label
 * reports a word that doesn't fit. Such a report turns the row into a column, and it stays one for
 * as long as the component is mounted. The selection itself belongs to the caller.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SFCompactText } from '#/theme/fonts'
import type { SemanticColor } from '#/theme/schemes'
import { MaterialTouchable } from '../buttons/MaterialTouchable'
import type { ChoiceListProps } from '../choiceList'
import { VerticalLine } from '../layout/VerticalLine'
import { Radios, type Choice } from './Radios'
import { raisedShadow } from './raisedShadow'
import { SideBySide, WholeWords } from './WholeWords'

/**
 * Both omitted props come back below as optional ones.
 */
interface SegmentedButtonsProps<Item> extends Omit<ChoiceListProps<Item>, 'keyExtractor' | 'renderItem'> {
  variant?: 'default' | 'thin'
  backgroundColor?: SemanticColor
  /**
   * A function is called for every segment, selected or not, because the ripple uses the colour
   * too.
   */
  selectionColor?: SemanticColor | ((index: number) => SemanticColor)
  buttonStyle?: StyleProp<ViewStyle>
  /**
   * Defaults to the index, which suits options that keep their order.
   */
  keyExtractor?: (item: Item, index: number) => string
  /** Without it the items themselves are the labels. */
  renderItem?: (segment: Choice<Item>) => ReactNode
}

/** A few options side by side on a track, the selected one raised. Long words bring them one below the other. */
export function SegmentedButtons<Item>({
  keyExtractor = (_, index) => String(index),
  renderItem,
  variant = 'default',
  backgroundColor = 'fillQuaternary',
  selectionColor = 'bgPrimary',
  buttonStyle,
  accessibilityLabel,
  ...choices
}: SegmentedButtonsProps<Item>) {
  const { colors, components } = useAppTheme()
  const { cornerRadius, padding, verticalLineWidth } = components.segmentedButtons
  return (
    <SideBySide>
      {isStacked => (
        <View
          role="radiogroup"
          aria-label={accessibilityLabel}
          style={[
            !isStacked && styles.row,
            {
              gap: padding.container[variant],
              padding: padding.container[variant],
              borderRadius: cornerRadius.container,
              backgroundColor: colors[backgroundColor],
            },
          ]}
        >
          <Radios {...choices} keyExtractor={keyExtractor}>
            {({ choice, touch }) => {
              const { item, index, selectedIndex, isSelected } = choice
              // Each segment draws the line on its right, so two lines touch the selected one:
              // with `selectedIndex` 2, those after segments 1 and 2. They turn transparent rather
              // than disappear, which keeps their width and stops the segments from shifting.
              const isBesideSelected = isSelected || index + 1 === selectedIndex
              // Fills the selected segment, and at a quarter of its opacity serves as the ripple
              // on all of them.
              const raised =
                colors[typeof selectionColor === 'function' ? selectionColor(index) : selectionColor]
              // Two views are needed here: the outer one carries the shadow, the inner one clips
              // the ripple to the rounded corners. Clipping on the same view would cut off the
              // shadow on iOS.
              return (
                <>
                  <View style={[styles.segment, !isStacked && styles.share, isSelected && raisedShadow]}>
                    <View style={{ borderRadius: cornerRadius.button, overflow: 'hidden' }}>
                      <MaterialTouchable
                        {...touch}
                        rippleColor={rgba(raised, 0.25)}
                        style={[
                          styles.surface,
                          {
                            padding: padding.button[variant],
                            backgroundColor: isSelected ? raised : 'transparent',
                          },
                          buttonStyle,
                        ]}
                      >
                        {renderItem ? (
                          renderItem(choice)
                        ) : (
                          <SegmentLabel isSelected={isSelected}>{String(item)}</SegmentLabel>
                        )}
                      </MaterialTouchable>
                    </View>
                  </View>
                  {!isStacked && index < choices.data.length - 1 && (
                    <VerticalLine
                      height="75%"
                      thickness={verticalLineWidth[variant]}
                      semanticColor={isBesideSelected ? 'transparent' : 'gray1'}
                      style={styles.divider}
                    />
                  )}
                </>
              )
            }}
          </Radios>
        </View>
      )}
    </SideBySide>
  )
}

/**
 * Uses `WholeWords` so that a long word is noticed while the segments stand in a row. The selected
 * label is also set in a heavier font.
 */
const SegmentLabel = ({ isSelected, children }: { isSelected: boolean; children: string }) => (
  <WholeWords
    variant="LabelLarge"
    textAlign="center"
    semanticColor={isSelected ? 'labelPrimary' : 'labelSecondary'}
    style={
      isSelected
        ? { fontFamily: SFCompactText.Medium500, fontWeight: '500' }
        : { fontFamily: SFCompactText.Regular400, fontWeight: '400' }
    }
  >
    {children}
  </WholeWords>
)

/**
 * `share` gives the segments equal widths in a row. In a column it would divide the height
 * instead, so it is left out there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  segment: { borderRadius: 9 },
  share: { flex: 1 },
  surface: { alignItems: 'center', justifyContent: 'center' },
  divider: { borderRadius: 1, opacity: 0.5 },
})
