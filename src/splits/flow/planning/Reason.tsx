import { useRef } from 'react'
import { OptionSheet } from '#/ui/menus/OptionSheet'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { SettingsGroupItem } from '#/ui/settings/SettingsGroupItem'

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
      <OptionSheet
        ref={sheet}
        title="Restart Training Selection"
        subtitle="Aim to use a short, complete sentence."
        options={REASONS.map(title => ({ title }))}
        selectedIndex={reasonIndex}
        onSelectedIndexChange={index => {
          setReasonIndex(index)
          sheet.current?.close()
        }}
      />
    </>
  )
}
