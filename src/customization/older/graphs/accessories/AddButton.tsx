/*
 * Opens a sheet of accessory types from a plus button and reports the code of the picked one,
 * leaving it to the parent to add it to the day. The list starts short, and a row at its end
 * switches between the short and the whole list.
 */
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Weekday } from '#/model/types'
import { PickerRow } from '#/splits/flow/pickers/PickerRow'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { CaptionText } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { Touchable } from '#/ui/buttons/Touchable'
import { RadioMark } from '#/ui/checks/RadioMark'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { ACCESSORIES } from './accessoryWeek'

/**
 * The first entries of `ACCESSORIES` are the ones shown, so that list's order decides which need
 * no extra press.
 */
const SHOWN_AT_FIRST = 4

interface AddButtonProps {
  day: Weekday
  /**
   * Gets the code alone; the parent has to know the day.
   */
  onAccessoryAdd: (code: string) => void
}

/** Adds an accessory to a day. */
export function AddButton({ day, onAccessoryAdd }: AddButtonProps) {
  const sheet = useRef<SheetHandle>(null)
  // Kept here and not reset on closing, so a list that was opened in full is still so the next
  // time.
  const [isWhole, setWhole] = useState(false)
  // An end of undefined makes `slice` return the whole list.
  return (
    <>
      <IconButton
        variant="primary"
        size="small"
        icon="plus"
        noMargin
        accessibilityLabel={`Add an accessory on ${day}`}
        onPress={() => sheet.current?.expand()}
      />
      <ModalBottomSheet ref={sheet} title="Select Accessory Type">
        {ACCESSORIES.slice(0, isWhole ? undefined : SHOWN_AT_FIRST).map(({ code, name, description }) => (
          <PickerRow
            key={code}
            {...{ code, name, description }}
            onPress={() => {
              // A press adds at once, without a confirming step, which is why no radio mark is
              // ever shown as selected.
              onAccessoryAdd(code)
              sheet.current?.close()
            }}
          >
            <RadioMark isSelected={false} />
          </PickerRow>
        ))}
        <Touchable onPress={() => setWhole(!isWhole)} style={styles.more}>
          <CaptionText>{isWhole ? 'Restore' : 'See all'}</CaptionText>
          <SvgIcon type={isWhole ? 'chevron-up' : 'chevron-down'} semanticColor="labelSecondary" />
        </Touchable>
      </ModalBottomSheet>
    </>
  )
}

const styles = StyleSheet.create({
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
})
