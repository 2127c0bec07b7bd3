/*
 * Shows the stored number of training days in a chip that opens a sheet of options. The sheet
 * works with positions in the option list, the preference with day counts, and the fewest days are
 * the offset between the two.
 */
import { useRef } from 'react'
import { MenuItem } from '#/ui/menus/MenuItem'
import { OptionSheet, type Option } from '#/ui/menus/OptionSheet'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { DropdownChip } from '#/ui/settings/DropdownChip'
import { savePreference, useProgramDetails } from '../settings/preferences'

/**
 * Belongs to the first option. The options must go up by one day each, or positions and day counts
 * no longer match.
 */
const FEWEST_DAYS = 3

/** From the fewest days on. */
const DAYS_PER_WEEK: readonly Option[] = [
  {
    icon: 'up-arrow',
    iconVariant: 'gestalt',
    title: '3/week',
    description: 'Use lower intensity for higher volume',
  },
  {
    icon: 'level',
    iconVariant: 'gestalt',
    title: '4/week',
    description: 'Middle of the road for intensity and volume',
  },
  {
    icon: 'down-arrow',
    iconVariant: 'gestalt',
    title: '5/week',
    description: 'Use higher intensity for lower volume',
  },
  {
    icon: 'down-arrow',
    iconVariant: 'gestalt',
    title: '6/week',
    description: 'Use higher intensity for lower volume',
  },
]

/** How many days a week are trained. Which ones they are is chosen elsewhere. */
export function TrainingDaysPerWeekMenuItem() {
  // Falls back to three days when the program data or the count in it is undefined. With 4 stored,
  // the selected index below is 4 - 3 = 1, the "4/week" option.
  const { trainingDaysPerWeek = FEWEST_DAYS } = useProgramDetails().userProgramData ?? {}
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <MenuItem
        leftComponent="sliders-vert-2"
        rightComponent={
          <DropdownChip onPress={() => sheet.current?.expand()}>{`${trainingDaysPerWeek}/week`}</DropdownChip>
        }
      >
        Days Per Week
      </MenuItem>
      <OptionSheet
        ref={sheet}
        title="Choose your days/week preference"
        options={DAYS_PER_WEEK}
        selectedIndex={trainingDaysPerWeek - FEWEST_DAYS}
        onSelectedIndexChange={index => {
          sheet.current?.close()
          // Turns the position back into days: index 2 is saved as 5. The sheet is already told to
          // close, and the save isn't awaited.
          void savePreference('userProgramData.trainingDaysPerWeek', index + FEWEST_DAYS)
        }}
      />
    </>
  )
}
