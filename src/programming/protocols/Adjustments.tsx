/*
 * Lets the lifter adjust a set group's reps and RPE on two rows of wheels, and choose how each
 * progresses. Each row shares a button layout with the picker that covers the block when it is
 * open, and a chosen pattern is written back to the group by its prefix. The `rpe` state links the
 * rows: it starts from the group, the RPE row updates it and the reps row reads it.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { findProgressionType } from '#/engine/newer/progressionPatterns'
import { useProtocolsSetDataContext } from '#/program/slots/ProtocolsSetDataProvider'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { AdjustmentContainer } from './AdjustmentContainer'
import { VALUES_IN_SIGHT } from './ItemList'
import { chooseRepPattern, chooseRpePattern, findRpePattern, REP_PATTERNS, RPE_PATTERNS } from './patterns'
import { ProgressionPicker } from './Progression'
import { RepsRow, RpeRow } from './rows'
import { getRpe } from './setGroupRules'
import { CURVE_CONTAINER_WIDTH, LABEL_WIDTH } from './ToggleableAdjustmentRow'
import { useProgressionButtonLayout } from './useProgressionButtonLayout'
import { useSetGroup } from './useSetGroup'

/** A set group's reps and intensity, and how both go on from week to week. */
export function Adjustments() {
  const { group, changeGroup } = useSetGroup()
  const { setsData, currentRepProgression, currentRpeProgression } = useProtocolsSetDataContext()
  // Both button layouts get this view, because the pickers are positioned inside it.
  const block = useRef<View>(null)
  const repPicker = useProgressionButtonLayout(block)
  const rpePicker = useProgressionButtonLayout(block)
  // An open picker is absolutely positioned and takes no room by itself. Its reported height
  // becomes the block's minimum height, so that the block grows to hold it, and 0 lets the block
  // shrink back.
  const [pickerHeight, setPickerHeight] = useState(0)
  // Stays 0 until the first layout. The rows wait for it, since a wheel can't be drawn before the
  // width of its boxes is known.
  const [width, setWidth] = useState(0)
  /** From which the loads of other reps follow. */
  const [rpe, setRpe] = useState(getRpe(group))

  // The room beside the label and the curve is shared by the five values in sight. If 253 is left,
  // each box gets 50 and 3 stays unused; whole numbers keep the frame and the wheels on the same
  // grid.
  const boxWidth = Math.floor((width - LABEL_WIDTH - CURVE_CONTAINER_WIDTH) / VALUES_IN_SIGHT)
  const repProgression = findProgressionType(currentRepProgression)
  // An RPE pattern is identified by the load progression as well, so the RPE progression alone is
  // not enough here.
  const rpeProgression = findRpePattern(currentRpeProgression, setsData.currentLoadProgression)
  return (
    <View ref={block} style={{ minHeight: pickerHeight }}>
      <AdjustmentContainer style={styles.fill}>
        <LabelMediumText semanticColor="onSurfaceVariant" textAlign="center">
          ADJUST
        </LabelMediumText>
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.rows}>
          {boxWidth > 0 && (
            <>
              <Rectangle boxWidth={boxWidth} />
              <RepsRow boxWidth={boxWidth} progression={repProgression} picker={repPicker} rpe={rpe} />
              <RpeRow
                boxWidth={boxWidth}
                progression={rpeProgression}
                picker={rpePicker}
                onRpeChange={setRpe}
              />
            </>
          )}
        </View>
      </AdjustmentContainer>
      <ProgressionPicker
        layout={repPicker}
        label="REP PROGRESSION"
        data={REP_PATTERNS}
        defaultProgression={setsData.defaultRepProgression}
        progression={repProgression}
        onProgressionChange={pattern => changeGroup(chooseRepPattern(group.prefix, pattern))}
        onHeightChange={setPickerHeight}
      />
      <ProgressionPicker
        layout={rpePicker}
        label="RPE PROGRESSION"
        data={RPE_PATTERNS}
        defaultProgression={setsData.defaultRpeProgression}
        progression={rpeProgression}
        onProgressionChange={pattern => changeGroup(chooseRpePattern(group.prefix, pattern))}
        onHeightChange={setPickerHeight}
      />
    </View>
  )
}

/** Frames the chosen values of all rows. */
export function Rectangle({ boxWidth }: { boxWidth: number }) {
  // Half of five, rounded down, puts two boxes before the frame: with boxes of 50 it starts 100
  // past the label. This has to match ItemList, which keeps two places free on either side of the
  // chosen value.
  const { colors, cornerRadius } = useAppTheme()
  const place = { left: LABEL_WIDTH + Math.floor(VALUES_IN_SIGHT / 2) * boxWidth, width: boxWidth }
  const look = { borderColor: colors.labelPrimary, borderRadius: cornerRadius.M }
  return <Animated.View entering={FadeIn.delay(500)} style={[styles.frame, place, look]} />
}

/**
 * The frame ignores touches, so the wheels in its area still get them.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  rows: { gap: spacing.xs },
  frame: { position: 'absolute', top: 0, bottom: 0, borderWidth: 1.5, pointerEvents: 'none' },
})
