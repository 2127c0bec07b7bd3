/*
 * Lists the slots of the movement chosen in the tab bar, under a heading or, for accessories,
 * under a selector. The movement index comes from one context and the split from another, and
 * together they give the code by which the slots are picked out. Only the accessory is local
 * state.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { ORVANE_MOVEMENT_WITH_AC_CODES, ORVANE_MOVEMENTS_WITH_AC } from '#/model/movements'
import { isAccessoryIndex, isMovementCode, orvaneFullNames } from '#/model/orvaneMovements'
import { useMovementIndexContext } from '#/programming/volume/MovementIndexProvider'
import { spacing } from '#/theme/spacing'
import { HeaderText4 } from '#/theme/Text'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { AccessorySelector } from './AccessorySelector'
import { useMicrocycleContext } from './MicrocycleProvider'
import { createSlotList, findFirstAccessory } from './slotList'
import { SlotRows } from './SlotRows'

/** The slots of the chosen movement, day by day. */
export function ExerciseSlots() {
  const { microcycle } = useMicrocycleContext()
  const { movementIndex } = useMovementIndexContext()
  // Undefined until the lifter picks one; until then the first accessory of the split is shown. A
  // pick outlasts a visit to another movement's tab while this component stays mounted.
  const [accessory, setAccessory] = useState<{ code: string; exerciseName: string }>()

  const first = findFirstAccessory(microcycle)
  const { code, exerciseName } = accessory ?? {
    code: first ?? 'XX', // matches nothing
    exerciseName: first && isMovementCode(first) ? orvaneFullNames[first] : 'Select Accessory Exercise',
  }
  const isAccessory = isAccessoryIndex(movementIndex)
  // Also the key of the rows below, so another movement mounts them anew and no state of the
  // earlier rows carries over.
  const movementCode = isAccessory ? code : ORVANE_MOVEMENT_WITH_AC_CODES[movementIndex]!
  return (
    <View style={{ gap: spacing.s }}>
      {isAccessory ? (
        <AccessorySelector name={exerciseName} onChange={setAccessory} />
      ) : (
        <HeaderText4 role="heading" semanticColor="labelPrimary">
          {capitalizeFirstLetter(ORVANE_MOVEMENTS_WITH_AC[movementIndex]!)} Slots
        </HeaderText4>
      )}
      <SlotRows key={movementCode} entries={createSlotList(movementCode, microcycle)} />
    </View>
  )
}
