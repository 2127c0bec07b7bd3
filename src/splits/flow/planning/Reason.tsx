/*
 * Shows the chosen reason in a settings row, which opens a sheet with the possible ones. Picking
 * one reports its index to the parent and closes the sheet, and the row then shows its text. The
 * parent owns the index, so it can hold back its button until there is one.
 */
import { useRef } from 'react'
import { ListItem } from '#/ui/lists/ListItem'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { SettingsGroupItem } from '#/ui/settings/SettingsGroupItem'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'

/**
 * Known outside by their index alone. An index without an entry, such as -1, gives undefined, and
 * the row falls back to its prompt.
 */
const REASONS = [
  'I’m taking training into my own hands.',
  'I wasn’t making progress.',
  'I need something new.',
]

interface ReasonProps {
  /** -1 for none. */
  reasonIndex: number
  setReasonIndex: (index: number) => void
}

/** Makes the lifter think twice. The answer is not kept. */
export function Reason({ reasonIndex, setReasonIndex }: ReasonProps) {
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <SettingsGroup>
        <SettingsGroupItem rightComponent="chevron-right" onPress={() => sheet.current?.expand()}>
          {REASONS[reasonIndex] ?? 'Choose a reason'}
        </SettingsGroupItem>
      </SettingsGroup>
      <ModalBottomSheet
        ref={sheet}
        title="Restart Training Selection"
        subtitle="Aim to use a short, complete sentence."
      >
        {REASONS.map((reason, index) => (
          <ListItem
            key={reason}
            onPress={() => {
              // A sheet doesn't close by itself on a press, so this is done here.
              setReasonIndex(index)
              sheet.current?.close()
            }}
          >
            {reason}
          </ListItem>
        ))}
      </ModalBottomSheet>
    </>
  )
}
