import { useRef } from 'react'
import { View } from 'react-native'
import type { MainMovementCode, WeeklySets } from '#/model/slotTypes'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch } from '#/state/store'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import type { SheetHandle } from '#/ui/platform/Sheet'
import {
  squatBenchDeadliftAccessoryVolumeTypes,
  SquatBenchDeadliftAccessoryVolumeTypesStyleBottomSheet,
} from './SquatBenchDeadliftAccessoryVolumeTypesStyleBottomSheet'

const preferences = {
  SQ: 'squatVolumePreference',
  BN: 'benchVolumePreference',
  DL: 'deadliftVolumePreference',
} as const

interface SquatBenchDeadliftAccessoryVolumeMenuItemProps {
  lift: string
  defaultVolumeProfile: WeeklySets
  stringToLookup: MainMovementCode
  /** 0 low, 1 average, 2 high. */
  volumeLevel: number
}

/** A lift's weekly sets, and the way to more or fewer of them. */
export function SquatBenchDeadliftAccessoryVolumeMenuItem({
  lift,
  defaultVolumeProfile,
  stringToLookup,
  volumeLevel,
}: SquatBenchDeadliftAccessoryVolumeMenuItemProps) {
  const dispatch = useAppDispatch()
  const sheet = useRef<SheetHandle>(null)

  function choose(level: number) {
    dispatch(updateProgramData({ [preferences[stringToLookup]]: level }))
    sheet.current?.close()
  }
  return (
    <>
      <MenuItem
        onPress={() => sheet.current?.expand()}
        rightComponent={
          <MenuTextWithChevronRight>
            {squatBenchDeadliftAccessoryVolumeTypes[volumeLevel]?.text ?? 'Unknown'}
          </MenuTextWithChevronRight>
        }
      >
        <View>
          <BodyText1>{lift}</BodyText1>
          <LabelMediumText semanticColor="onSurfaceVariant">
            Total Sets: {defaultVolumeProfile[stringToLookup]}
          </LabelMediumText>
        </View>
      </MenuItem>
      <SquatBenchDeadliftAccessoryVolumeTypesStyleBottomSheet
        ref={sheet}
        data={squatBenchDeadliftAccessoryVolumeTypes}
        selectedIndex={volumeLevel}
        onSelectedIndexChange={choose}
      />
    </>
  )
}
