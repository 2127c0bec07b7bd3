/*
 * Shows a menu row with a lift's total weekly sets and its volume level, and lets the lifter
 * change the level. Pressing the row opens a bottom sheet through a ref, and choosing there stores
 * the level under the preference that belongs to the row's code, then closes the sheet. The new
 * level comes back through the `volumeLevel` prop.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { ACCESSORY_MOVEMENTS } from '#/model/defaultVolume'
import type { WeeklySets } from '#/model/slotTypes'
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

/**
 * Maps each code to the program data field that holds its level; `as const` keeps the field names
 * literal.
 */
const preferences = {
  SQ: 'squatVolumePreference',
  BN: 'benchVolumePreference',
  DL: 'deadliftVolumePreference',
  AC: 'accessoryVolumePreference',
} as const

type VolumeCode = keyof typeof preferences

/**
 * A lift counts its own entry alone, while "AC" adds up the accessory movements. A movement
 * missing from the profile counts as 0, so entries of 4, none and 3 give 7.
 */
const countSets = (volume: WeeklySets, code: VolumeCode): number =>
  (code === 'AC' ? ACCESSORY_MOVEMENTS : [code]).reduce((sum, movement) => sum + (volume[movement] ?? 0), 0)

interface SquatBenchDeadliftAccessoryVolumeMenuItemProps {
  lift: string
  /**
   * Used only for the total; choosing a level does not alter it here.
   */
  defaultVolumeProfile: WeeklySets
  /** "AC" for all accessories together, which no screen asks for. */
  stringToLookup: VolumeCode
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
    // The computed key picks the field: with "BN" and level 2, `benchVolumePreference` becomes 2.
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
            Total Sets: {countSets(defaultVolumeProfile, stringToLookup)}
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
