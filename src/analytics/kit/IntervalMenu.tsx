/*
 * Shows a row of period chips as a radio group, with a description of the chosen period below. The
 * choice lives in the store under the sheet's intervalKey: a press dispatches a new index,
 * useInterval hands it back, and the effect then scrolls that chip to the middle. The scrolling
 * relies on sizes that the layout callbacks have stored by then.
 */
import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactRounded } from '#/theme/fonts'
import { spacing } from '#/theme/spacing'
import { LabelLargeText, Text } from '#/theme/Text'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { Touchable } from '#/ui/buttons/Touchable'
import { setSelectedIntervalIndex, type IntervalKey } from '../slice'
import { describePeriod } from './describePeriod'
import { PERIOD_CHIPS } from './periods'
import { useInterval } from './useInterval'

/** The periods that a sheet can show, with the chosen one in the middle. */
export function IntervalMenu({ intervalKey }: { intervalKey: IntervalKey }) {
  const dispatch = useAppDispatch()
  const { colors } = useAppTheme()
  // The action carries the choices of all keys, so a press copies this map and replaces its own
  // entry; leaving out the copy would drop the others from the action.
  const indices = useTypedSelector(({ interval }) => interval.indices)
  const { intervalSelectedIndex } = useInterval(intervalKey)
  const list = useRef<ScrollView>(null)
  // Measurements are kept in refs, as storing them needn't render the menu again.
  const width = useRef(0)
  const chips = useRef<{ x: number; width: number }[]>([])

  // The chip's centre goes to the list's centre: a chip at 300 with a width of 60 in a list of 390
  // scrolls to 300 + 30 - 195 = 135. A chip that isn't measured yet is skipped.
  useEffect(() => {
    const timer = setTimeout(() => {
      const chip = chips.current[intervalSelectedIndex]
      if (chip) list.current?.scrollTo({ x: chip.x + chip.width / 2 - width.current / 2 })
    }, 100) // the chips are measured by then
    // A new choice or closing the sheet within the delay cancels the pending scroll.
    return () => clearTimeout(timer)
  }, [intervalSelectedIndex])

  return (
    <View style={styles.menu}>
      <ScrollView
        ref={list}
        role="radiogroup"
        aria-label="Period"
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: spacing.m }}
        onLayout={({ nativeEvent }) => (width.current = nativeEvent.layout.width)}
      >
        {PERIOD_CHIPS.map((chip, index) => {
          const isSelected = index === intervalSelectedIndex
          return (
            <Touchable
              key={chip}
              accessibilityRole="radio"
              aria-checked={isSelected}
              onLayout={({ nativeEvent }) => (chips.current[index] = nativeEvent.layout)}
              onPress={() =>
                dispatch(setSelectedIntervalIndex({ indices: { ...indices, [intervalKey]: index } }))
              }
              style={[styles.chip, isSelected && { backgroundColor: colors.surfaceContainer }]}
            >
              <LabelLargeText>{chip}</LabelLargeText>
            </Touchable>
          )
        })}
      </ScrollView>
      <Text textAlign="center" style={styles.range}>
        {describePeriod(intervalSelectedIndex)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  menu: { gap: spacing.m },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    borderRadius: 100,
    overflow: 'hidden',
  },
  range: { fontFamily: SFCompactRounded.Regular400, fontSize: 16, fontWeight: '400' },
})
