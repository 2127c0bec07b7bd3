/*
 * Draws a settings row that can be pressed, and a variant of it that opens a sheet of options.
 * PreferenceRow builds on SettingRow: a press expands the sheet through a ref, and a choice
 * reports its index and closes the sheet. Neither keeps the selection, so the row changes once the
 * caller passes a new selectedIndex or value.
 */
import { useRef, type ReactNode } from 'react'
import { View } from 'react-native'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import { OptionSheet, type OptionSheetProps } from '#/ui/menus/OptionSheet'

/**
 * Each detail is also its React key, so the lines under one label must differ.
 */
interface SettingRowProps {
  label: string
  /** Lines under the label. */
  details?: readonly string[]
  value: ReactNode
  editable?: boolean
  onPress: () => void
}

/** A lift's setting, which opens where it is changed. */
export const SettingRow = ({ label, details = [], value, editable = true, onPress }: SettingRowProps) => (
  <MenuItem
    disabled={!editable}
    onPress={onPress}
    rightComponent={<MenuTextWithChevronRight>{value}</MenuTextWithChevronRight>}
  >
    <View>
      <BodyText1>{label}</BodyText1>
      {details.map(detail => (
        <BodyText3 key={detail} semanticColor="onSurfaceVariant">
          {detail}
        </BodyText3>
      ))}
    </View>
  </MenuItem>
)

/**
 * A selectedIndex outside the options, such as -1, shows "Not set" unless a value is given.
 */
type PreferenceRowProps = Omit<SettingRowProps, 'onPress' | 'value'> &
  Omit<OptionSheetProps, 'ref' | 'children'> & {
    /** By default the chosen option's title. */
    value?: ReactNode
  }

/** A setting with a few options. */
export function PreferenceRow({
  label,
  details,
  editable,
  options,
  selectedIndex,
  value = options[selectedIndex]?.title ?? 'Not set',
  onSelectedIndexChange,
  ...sheet
}: PreferenceRowProps) {
  // Null until the sheet has mounted, hence the optional calls.
  const handle = useRef<SheetHandle>(null)
  return (
    <>
      <SettingRow
        label={label}
        details={details}
        value={value}
        editable={editable}
        onPress={() => handle.current?.expand()}
      />
      <OptionSheet
        ref={handle}
        {...sheet}
        options={options}
        selectedIndex={selectedIndex}
        onSelectedIndexChange={index => {
          // The caller hears of the choice first; the sheet then closes without waiting for a
          // save.
          onSelectedIndexChange(index)
          handle.current?.close()
        }}
      />
    </>
  )
}
