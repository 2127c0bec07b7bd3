/*
 * Draws the chosen tab of an exercise, with a menu on top that switches tabs. `EXERCISE_TABS`
 * supplies the component, label and icon of each tab, and the index in the store picks one of
 * them. A press in the menu dispatches a new index, which renders this content again with another
 * component. A new tab therefore needs an entry in that list and no change here.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { DropDown } from '#/ui/menus/DropDown'
import { setSelectedIndividualExerciseIndex, type IntervalKey } from '../slice'
import { selectExerciseRecord } from '../state/profileAnalytics'
import { useAnalytics } from '../state/useAnalytics'
import { EXERCISE_TABS } from './exerciseTabs'
import { Dropdown } from '../kit/Dropdown'

interface ContentProps {
  intervalKey: IntervalKey
  exerciseShortcode: string
}

export function IndividualExerciseBottomSheetContent({ intervalKey, exerciseShortcode }: ContentProps) {
  // May give no record, for instance before the data has arrived; it is passed on as it is, so
  // each tab has to cope with that.
  const exercise = useAnalytics(state => selectExerciseRecord(state, exerciseShortcode))
  const selectedIndex = useTypedSelector(state => state.individualExercise.selectedIndex)
  // The index has to lie within `EXERCISE_TABS`: the `!` only quiets the type check, and
  // destructuring a missing entry would throw.
  const { Content } = EXERCISE_TABS[selectedIndex]!
  return (
    <>
      <Content intervalKey={intervalKey} exercise={exercise} />
      <View style={styles.menu}>
        <TabMenu selectedIndex={selectedIndex} />
      </View>
    </>
  )
}

/**
 * A button with the current tab's icon that opens a list of all tabs. The icon has no text beside
 * it, so the label is given to screen readers.
 */
function TabMenu({ selectedIndex }: { selectedIndex: number }) {
  const dispatch = useAppDispatch()
  const selected = EXERCISE_TABS[selectedIndex]!
  return (
    <DropDown
      anchor={open => (
        <Dropdown accessibilityLabel={selected.label} onPress={open}>
          <SvgIcon type={selected.icon} size={18} semanticColor="onPrimary" />
        </Dropdown>
      )}
    >
      {close =>
        EXERCISE_TABS.map(({ label, icon }, index) => {
          // The current tab is drawn in the stronger color and can't be pressed, so a press always
          // means a change.
          const isSelected = index === selectedIndex
          const color = isSelected ? 'onSurface' : 'onSurfaceVariant'
          return (
            <Fragment key={label}>
              {index > 0 && <HorizontalLine semanticColor="outlineVariant" />}
              <Touchable
                accessibilityRole="menuitem"
                disabled={isSelected}
                onPress={() => {
                  // Stores the position in `EXERCISE_TABS`, the same number that the content and
                  // the sheet's title look up.
                  dispatch(setSelectedIndividualExerciseIndex({ selectedIndex: index }))
                  close()
                }}
                style={styles.item}
              >
                <SvgIcon type={icon} semanticColor={color} />
                <BodyText1 semanticColor={color}>{label}</BodyText1>
              </Touchable>
            </Fragment>
          )
        })
      }
    </DropDown>
  )
}

/**
 * `menu` is taken out of the layout and lies over the content's top right corner, so the tab below
 * starts at the top as if it weren't there.
 */
const styles = StyleSheet.create({
  menu: { position: 'absolute', top: spacing.m, right: spacing.m },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.m,
  },
})
