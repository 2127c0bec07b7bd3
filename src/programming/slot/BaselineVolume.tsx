/*
 * Lets the lifter set a slot's number of sets and the pattern by which it changes over the weeks.
 * The shown count comes from the programmed lift together with the saved preferences, and each
 * choice is written to the preferences of the same slot. Pressing the progression button measures
 * it within this block and opens the picker from there. The row's width and the picker's height
 * are reported by the views and kept here, since both feed back into the layout.
 */
import { useRef, useState } from 'react'
import { View } from 'react-native'
import {
  findProgressionType,
  getSetProgression,
  type ProgressionName,
} from '#/engine/newer/progressionPatterns'
import { selectCycleStructure } from '#/program/documents/programDocuments'
import { updateFirebase } from '#/program/slots/slotWrites'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { AdjustmentContainer } from '../protocols/AdjustmentContainer'
import { Rectangle } from '../protocols/Adjustments'
import { VALUES_IN_SIGHT } from '../protocols/ItemList'
import { REP_PATTERNS } from '../protocols/patterns'
import { ProgressionPicker } from '../protocols/Progression'
import {
  CURVE_CONTAINER_WIDTH,
  LABEL_WIDTH,
  ToggleableAdjustmentRow,
} from '../protocols/ToggleableAdjustmentRow'
import { useProgressionButtonLayout } from '../protocols/useProgressionButtonLayout'
import { getBaseline } from './slotWeeks'
import type { EditedSlot } from './useEditedSlot'

const SET_COUNTS = [1, 2, 3, 4, 5, 6, 7, 8]

/** How many sets the slot gets, and how their number goes on from week to week. */
export function BaselineVolume({ slot }: { slot: EditedSlot }) {
  const { programDay, unalteredLift, preferences, blockType, orvaneSlot } = slot
  const cycleStructure = useTypedSelector(selectCycleStructure)
  const { colors } = useAppTheme()
  // Button and picker both stand in this view, and the button's place is measured against it. The
  // picker's origin is right only while the ref stays on their common parent.
  const block = useRef<View>(null)
  const picker = useProgressionButtonLayout(block)
  // Becomes the block's least height, so that the block makes room for the picker.
  const [pickerHeight, setPickerHeight] = useState(0)
  const [width, setWidth] = useState(0)

  // Below zero until the first layout, as the label and curve widths are then taken from 0, and
  // the row is not drawn. Rounding down keeps the boxes together within the measured width.
  const boxWidth = Math.floor((width - LABEL_WIDTH - CURVE_CONTAINER_WIDTH) / VALUES_IN_SIGHT)
  // The day's own block type goes in here, whereas the writes take the slot's `blockType`.
  const { defaultSets, sets } = getBaseline({
    lift: unalteredLift,
    preferences,
    blockType: programDay.blockType,
    cycleStructure,
  })
  const progression = findProgressionType(preferences?.setProgression)
  // The pattern is spread into a new array, so the write gets a copy and not the one that
  // `getSetProgression` returned.
  const chooseProgression = (name: ProgressionName) =>
    updateFirebase([...getSetProgression(name)], 'setProgression', blockType, orvaneSlot)
  return (
    <View ref={block} style={{ minHeight: pickerHeight, marginHorizontal: spacing.sm }}>
      <AdjustmentContainer style={{ flexGrow: 1, backgroundColor: colors.fillQuaternary }}>
        <LabelMediumText semanticColor="onSurfaceVariant" textAlign="center">
          BASELINE VOLUME
        </LabelMediumText>
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {boxWidth > 0 && (
            <>
              <Rectangle boxWidth={boxWidth} />
              <ToggleableAdjustmentRow
                label="SETS"
                boxWidth={boxWidth}
                data={SET_COUNTS}
                defaultValue={defaultSets}
                value={sets}
                onValueChange={count => updateFirebase(count, 'sets', blockType, orvaneSlot)}
                progression={progression}
                progressionName="Sets Progression"
                onProgressionPress={picker.expandProgression}
                childRef={picker.childRef}
              />
            </>
          )}
        </View>
      </AdjustmentContainer>
      <ProgressionPicker
        layout={picker}
        label="SETS PROGRESSION"
        data={REP_PATTERNS}
        defaultProgression="Static"
        progression={progression}
        onProgressionChange={chooseProgression}
        onHeightChange={setPickerHeight}
      />
    </View>
  )
}
