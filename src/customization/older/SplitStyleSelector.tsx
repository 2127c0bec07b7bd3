import { useRef } from 'react'
import { OptionSheet } from '#/ui/menus/OptionSheet'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { DropdownChip } from '#/ui/settings/DropdownChip'
import { frequencyPreferencePowerbuildingTypes, frequencyPreferencePowerliftingTypes } from './splitStyles'

const KINDS = {
  Powerlifting: {
    options: frequencyPreferencePowerliftingTypes,
    title: 'Choose Lift Distribution',
    subtitle: 'This will determine how squat, bench, and deadlift are distributed throughout the week',
  },
  Powerbuilding: {
    options: frequencyPreferencePowerbuildingTypes,
    title: 'Choose Powerbuilding Training Split',
  },
}

interface SplitStyleSelectorProps {
  kind: keyof typeof KINDS
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
}

/** How the main lifts are spread over the week. */
export function SplitStyleSelector({ kind, selectedIndex, onSelectedIndexChange }: SplitStyleSelectorProps) {
  const sheet = useRef<SheetHandle>(null)
  const style = KINDS[kind].options[selectedIndex]?.title
  return (
    <>
      <DropdownChip
        state="unselected"
        accessibilityLabel={`Training split: ${style}`}
        style={{ alignSelf: 'flex-start' }}
        onPress={() => sheet.current?.expand()}
      >
        {style}
      </DropdownChip>
      <OptionSheet
        ref={sheet}
        {...KINDS[kind]}
        selectedIndex={selectedIndex}
        onSelectedIndexChange={index => {
          sheet.current?.close()
          onSelectedIndexChange(index)
        }}
      />
    </>
  )
}
