/*
 * Lets the lifter pick how many days a week to train from a single row of numbers. The current
 * count comes in as a prop, and a choice goes out through onChange before the sheet closes. The
 * range is fixed by the two limits in formValues, which also decide the number of columns.
 */
import { useRef, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeaderText3 } from '#/theme/Text'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { SingleSelect } from '#/ui/selection/SingleSelect'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { Anchor } from './Anchor'
import { MAX_LIFTING_DAYS_PER_WEEK, MIN_LIFTING_DAYS_PER_WEEK } from './formValues'

interface LiftingDaysBottomSheetProps {
  /** Draws what opens the sheet. */
  anchor: (open: () => void) => ReactNode
  /**
   * A count outside the range gives an index of -1, so no button is marked.
   */
  daysPerWeek: number
  onChange: (daysPerWeek: number) => void
}

/**
 * Both limits are included, hence the + 1: limits of 2 and 6 would give a length of 5 and the
 * counts 2, 3, 4, 5, 6. It is built once because the limits don't change.
 */
const counts = Array.from(
  { length: MAX_LIFTING_DAYS_PER_WEEK - MIN_LIFTING_DAYS_PER_WEEK + 1 },
  (_, index) => MIN_LIFTING_DAYS_PER_WEEK + index,
)

export function LiftingDaysBottomSheet({ anchor, daysPerWeek, onChange }: LiftingDaysBottomSheetProps) {
  // Opening and closing go through this handle, so the component needs no state for whether the
  // sheet is open.
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <Anchor draw={anchor} onOpen={() => sheet.current?.expand()} />
      <ModalBottomSheet ref={sheet} title="Days Per Week" subtitle="Total days in the gym each week">
        <SingleSelect
          columns={counts.length}
          data={counts}
          keyExtractor={String}
          renderItem={({ item, isSelected }) => <DayButton count={item} isSelected={isSelected} />}
          selectedIndex={counts.indexOf(daysPerWeek)}
          onSelectedIndexChange={index => {
            // SingleSelect reports a position and not a count, so it is looked up in the same
            // array that was given as data.
            onChange(counts[index]!)
            sheet.current?.close()
          }}
        />
      </ModalBottomSheet>
    </>
  )
}

/**
 * Only draws the number; the press is handled by SingleSelect around it.
 */
function DayButton({ count, isSelected }: { count: number; isSelected: boolean }) {
  const { colors, cornerRadius } = useAppTheme()
  // Background and text colour switch on the same flag and have to be changed together to keep the
  // number readable.
  const backgroundColor = colors[isSelected ? 'gray1' : 'bgElevatedSecondary']
  return (
    <View style={[styles.day, { borderRadius: cornerRadius.XL, backgroundColor }]}>
      <HeaderText3 semanticColor={isSelected ? 'tintSolid' : 'labelElevatedPrimary'}>{count}</HeaderText3>
    </View>
  )
}

/**
 * Takes its width from the column and sets only a minimum height, so a larger font can stretch it.
 */
const styles = StyleSheet.create({
  day: { alignItems: 'center', justifyContent: 'center', minHeight: 64, padding: spacing.s },
})
