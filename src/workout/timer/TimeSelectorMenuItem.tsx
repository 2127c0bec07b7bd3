/*
 * Shows one band of effort as a menu row with its current rest, and opens a sheet to pick another.
 * The value belongs to the parent: a choice or a reset is reported through a callback, and the row
 * changes once the new value comes back as a prop. The sheet is opened and closed through its ref.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import { OptionSheet } from '#/ui/menus/OptionSheet'
import type { SheetHandle } from '#/ui/platform/Sheet'

/**
 * From 1 to 7 in steps of a half: index 0 gives 1, index 3 gives 2.5 and index 12 gives 7.
 */
const halfMinutes = Array.from({ length: 13 }, (_, index) => 1 + index / 2)

/** Minutes of rest. */
const options = [
  { title: 'Disabled', value: 0 },
  { title: '30 Seconds', value: 0.5 },
  ...halfMinutes.map(value => ({ title: value === 1 ? '1 Minute' : `${value} Minutes`, value })),
]

interface TimeSelectorMenuItemProps {
  /** The same effort, as main lifts and as accessories count it. */
  rpe: string
  rir: string
  /**
   * Minutes, with 0 for no timer. It has to equal one of the options exactly to be shown as
   * selected.
   */
  value: number
  onValueChange: (minutes: number) => void
  onResetToDefault: () => void
}

/** The rest after sets of one effort. */
export function TimeSelectorMenuItem({
  rpe,
  rir,
  value,
  onValueChange,
  onResetToDefault,
}: TimeSelectorMenuItemProps) {
  const sheet = useRef<SheetHandle>(null)
  // For 2.5 this is 5, after the two short options and three of the longer ones. A value outside
  // the list gives -1, and the row then falls back to its placeholder.
  const selectedIndex = options.findIndex(option => option.value === value)
  const close = () => sheet.current?.close()
  return (
    <>
      <MenuItem
        rightComponent={
          <MenuTextWithChevronRight onPress={() => sheet.current?.expand()}>
            {options[selectedIndex]?.title ?? 'Select Reps'}
          </MenuTextWithChevronRight>
        }
      >
        <View>
          <BodyText1>{`RPE ${rpe}`}</BodyText1>
          <BodyText3 semanticColor="onSurfaceVariant">{`${rir} RIR`}</BodyText3>
        </View>
      </MenuItem>
      <OptionSheet
        ref={sheet}
        title="Choose Timer"
        snapPoints={['80%']}
        options={options}
        selectedIndex={selectedIndex}
        onSelectedIndexChange={index => {
          // The index refers to the same list that the sheet was given, so there is an option
          // behind it.
          onValueChange(options[index]!.value)
          close()
        }}
      >
        <Button
          variant="text"
          size="large"
          semanticTextColor="error"
          onPress={() => {
            // The default is known to the parent alone; this only asks for it and closes the
            // sheet.
            onResetToDefault()
            close()
          }}
        >
          Reset to Default
        </Button>
      </OptionSheet>
    </>
  )
}
