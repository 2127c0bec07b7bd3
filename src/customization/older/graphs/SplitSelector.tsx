import { useRef } from 'react'
import { changeProgramData } from '#/program/making/detailsWriters'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { DropdownChip } from '#/ui/settings/DropdownChip'
import { OptionSheet } from '#/ui/menus/OptionSheet'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { useBlockContext } from '../BlockProvider'
import { frequencyPreferencePowerbuildingTypes, frequencyPreferencePowerliftingTypes } from '../splitStyles'

const SHORT_NAMES = { hypertrophy: 'Hyp', strength: 'Str', peaking: 'Peak' } as const

/** How the block spreads the main lifts over the week. */
export function SplitSelector() {
  const { blockType } = useBlockContext()
  const data = useTypedSelector(selectProgramData)
  const sheet = useRef<SheetHandle>(null)
  const isPowerlifting = data?.programIndex === 0
  const kind = isPowerlifting ? 'Powerlifting' : 'Powerbuilding'
  const field = `frequencyPreference${SHORT_NAMES[blockType]}${kind}` as const
  const options = isPowerlifting
    ? frequencyPreferencePowerliftingTypes
    : frequencyPreferencePowerbuildingTypes
  const selectedIndex = data?.[field] ?? data?.[`frequencyPreference${kind}`] ?? 0
  const title = options[selectedIndex]?.title
  return (
    <>
      <DropdownChip
        state="unselected"
        accessibilityLabel={`Training split: ${title}`}
        style={{ alignSelf: 'flex-start' }}
        onPress={() => sheet.current?.expand()}
      >
        {title}
      </DropdownChip>
      <OptionSheet
        ref={sheet}
        title={isPowerlifting ? 'Choose Lift Distribution' : 'Choose Powerbuilding Training Split'}
        subtitle={
          isPowerlifting
            ? 'This will determine how squat, bench, and deadlift are distributed throughout the week'
            : undefined
        }
        options={options}
        selectedIndex={selectedIndex}
        onSelectedIndexChange={index => {
          sheet.current?.close()
          void changeProgramData(
            'splitStyle',
            () => ({ [field]: index }),
            'Your training split could not be saved.',
          )
        }}
      />
    </>
  )
}
