/*
 * Turns a height into wheel positions and back, for either unit system. Each picker takes its
 * starting position from the height prop once, then keeps its own state and reports every turn to
 * the parent in its own unit. Positions are indices into the lists of HEIGHT_DATA, so the start
 * values are subtracted on the way in and added on the way out.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { HEIGHT_DATA } from '#/data/heights'
import { convertInchesToFeetAndInches } from '#/model/units'
import { Picker } from '#/ui/selection/Picker'
import { PickerTextItem } from '#/ui/selection/PickerTextItem'

const { standard, metric } = HEIGHT_DATA

interface HeightPickerProps {
  height: number
  onHeightChange: (height: number) => void
}

/** In whole centimetres. */
export function MetricHeightPicker({ height, onHeightChange }: HeightPickerProps) {
  // The fraction is dropped: 167.64 cm stands at 167. Nothing is reported on mount, so the parent
  // keeps its exact height until the wheel turns.
  const [position, setPosition] = useState(() => Math.floor(height) - metric.cmStartValue)
  function turn(newPosition: number) {
    setPosition(newPosition)
    onHeightChange(newPosition + metric.cmStartValue)
  }
  return <Wheel name="Height" data={metric.cm} position={position} onTurn={turn} />
}

/** In whole inches, as feet and inches. */
export function StandardHeightPickers({ height, onHeightChange }: HeightPickerProps) {
  // Feet and inches live here rather than being derived from the prop on each render, so a
  // parent's conversion to another unit and back can't move the wheels.
  const [[feet, inches], setHeight] = useState(() => convertInchesToFeetAndInches(height))
  function turn(newFeet: number, newInches: number) {
    setHeight([newFeet, newInches])
    // 5 feet 6 inches is reported as 12 * 5 + 6 = 66.
    onHeightChange(12 * newFeet + newInches)
  }
  return (
    <>
      <Wheel
        name="Feet"
        data={standard.feet}
        position={feet - standard.feetStartValue}
        onTurn={position => turn(position + standard.feetStartValue, inches)}
      />
      <Wheel
        name="Inches"
        data={standard.inches}
        position={inches - standard.inchesStartValue}
        onTurn={position => turn(feet, position + standard.inchesStartValue)}
      />
    </>
  )
}

interface WheelProps {
  name: string
  data: readonly string[]
  position: number
  onTurn: (position: number) => void
}

/**
 * The texts serve as keys, so a list must not hold the same text twice.
 */
const Wheel = ({ name, data, position, onTurn }: WheelProps) => (
  <View style={{ flex: 1 }}>
    <Picker
      accessibilityLabel={name}
      data={data}
      keyExtractor={text => text}
      renderItem={({ item, isSelected }) => <PickerTextItem isSelected={isSelected}>{item}</PickerTextItem>}
      selectedIndex={position}
      onSelectedIndexChange={onTurn}
    />
  </View>
)
