/*
 * Offers a grid of progression patterns that zooms out over the set group's values.
 * ProgressionPicker switches between the open picker and a brief shield that follows it. A choice
 * first collapses the picker through the shared button layout and then goes to the caller. While
 * it is open, the picker reports its height so that the view beneath can make room.
 */
import { useEffect, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated'
import type { ProgressionName } from '#/engine/newer/progressionPatterns'
import { useAppTheme } from '#/theme/appTheme'
import { LabelMediumText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { Circle } from '#/ui/layout/Circle'
import { Radios } from '#/ui/selection/Radios'
import { AdjustmentContainer } from './AdjustmentContainer'
import { ProgressionIcon } from './ProgressionIcon'
import type { ProgressionButtonLayout } from './useProgressionButtonLayout'

interface ProgressionProps {
  /**
   * Heads the box and also names the radio group for screen readers.
   */
  label: string
  /**
   * Should contain `progression`: for one that is not in the list `indexOf` gives -1, and no
   * pattern is selected.
   */
  data: readonly ProgressionName[]
  /** As programmed: marked by a dot. */
  defaultProgression: ProgressionName
  progression: ProgressionName
  onProgressionChange: (progression: ProgressionName) => void
}

/** The patterns to choose from. */
const Progression = ({
  label,
  data,
  defaultProgression,
  progression,
  onProgressionChange,
}: ProgressionProps) => (
  <AdjustmentContainer style={styles.fill}>
    <LabelMediumText semanticColor="onSurfaceVariant" textAlign="center">
      {label}
    </LabelMediumText>
    <View role="radiogroup" aria-label={label} style={styles.grid}>
      <Radios
        data={data}
        keyExtractor={name => name}
        selectedIndex={data.indexOf(progression)}
        onSelectedIndexChange={index => onProgressionChange(data[index]!)}
      >
        {({ choice: { item }, touch }) => (
          <Touchable {...touch} accessibilityLabel={item} style={styles.cell}>
            <PatternBox>
              <ProgressionIcon hasGrid progression={item} semanticColor="labelPrimary" />
            </PatternBox>
            {item === defaultProgression && (
              <Circle size={3} semanticColor="labelPrimary" style={styles.dot} />
            )}
          </Touchable>
        )}
      </Radios>
    </View>
  </AdjustmentContainer>
)

function PatternBox({ children }: { children: ReactNode }) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View style={{ borderRadius: cornerRadius.S, backgroundColor: colors.inverseTintLightest }}>
      {children}
    </View>
  )
}

/**
 * In milliseconds, for growing and shrinking alike.
 */
const GROWTH = 250

interface ProgressionPickerProps extends ProgressionProps {
  layout: ProgressionButtonLayout
  /** How much room the picker needs in the view that it covers; 0 when it is gone. */
  onHeightChange: (height: number) => void
}

/**
 * Before the first opening this renders nothing, while open it renders the picker, and after each
 * closing the shield. Picker and shield are different components, so every closing mounts a new
 * shield with a fresh timer.
 */
export function ProgressionPicker(picker: ProgressionPickerProps) {
  const { isOpen } = picker.layout
  const [wasOpen, setWasOpen] = useState(false)
  // Setting state while rendering makes React render again at once; the check on `wasOpen` keeps
  // that from looping.
  if (isOpen && !wasOpen) setWasOpen(true)
  return isOpen ? <OpenPicker {...picker} /> : wasOpen && <DoubleTapShield />
}

/**
 * In milliseconds. Longer than the 250 of the closing animation, so the shield is still up when
 * the picker has gone.
 */
const DOUBLE_TAP = 400

/** The values below have wheels that answer every tap: the second one of a double tap would change them. */
function DoubleTapShield() {
  const [isUp, setUp] = useState(true)
  // Reopening the picker within the delay unmounts the shield, and the cleanup then drops the
  // pending timer.
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), DOUBLE_TAP)
    return () => clearTimeout(timer)
  }, [])
  return isUp && <View style={StyleSheet.absoluteFill} />
}

/**
 * `onProgressionChange` is taken out of the rest so that the grid gets `choose` instead, which
 * also closes the picker.
 */
function OpenPicker({ layout, onHeightChange, onProgressionChange, ...progression }: ProgressionPickerProps) {
  // Gives the room back on unmounting. The cleanup would also run if `onHeightChange` changed
  // while the picker is open, reporting 0 too early, so callers should pass a stable function, as
  // Adjustments does with its state setter.
  useEffect(() => () => onHeightChange(0), [onHeightChange])
  const choose = (name: ProgressionName) => {
    layout.collapseProgression()
    onProgressionChange(name)
  }
  // `layout.origin` sets the point from which the picker grows and into which it shrinks. Its
  // minimum height of 100% makes it cover the whole block even when the grid is short.
  return (
    <Animated.View
      entering={ZoomIn.duration(GROWTH)}
      exiting={ZoomOut.duration(GROWTH)}
      onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}
      style={[styles.picker, { transformOrigin: layout.origin }]}
    >
      <Progression {...progression} onProgressionChange={choose} />
    </Animated.View>
  )
}

/**
 * Six cells of a sixth of the width fill a row. Seven patterns would take two rows of 48, which is
 * how the list's length reaches the reported height.
 */
const COLUMNS = 6

const styles = StyleSheet.create({
  picker: { position: 'absolute', top: 0, left: 0, right: 0, minHeight: '100%' },
  fill: { flexGrow: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: `${100 / COLUMNS}%`, height: 48, alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'absolute', bottom: 2 },
})
