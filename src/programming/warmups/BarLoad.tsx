import Svg, { Rect } from 'react-native-svg'
import type { WeightUnit } from '#/model/exerciseTypes'
import { useAppTheme } from '#/theme/appTheme'
import { getPlateLook, type PlateLook } from './plateLooks'

interface BarLoadProps {
  unit: WeightUnit
  /** Lightest first. */
  plates: readonly number[]
  hasCollar: boolean
}

// Millimetres.
const LARGEST_PLATE = 450
const SLEEVE = { length: 415, diameter: 50 }
const COLLAR = { length: 60, diameter: 95 }
const STOP = { length: 30, diameter: 75 }
const SHAFT = { length: 110, diameter: 29 }
const GAP = 2

/** Of the drawing, which the largest plate fills. */
const HEIGHT = 49

interface PlacedPlate extends PlateLook {
  x: number
}

/** Against the stop at the sleeve's inner end, the heaviest first; the collar ends the row. */
function placePlates(looks: readonly PlateLook[], sleeveEnd: number): PlacedPlate[] {
  return looks.map((look, index) => {
    const further = looks.slice(index).reduce((sum, { thickness }) => sum + thickness + GAP, 0)
    return { ...look, x: sleeveEnd - further }
  })
}

/** One end of the bar with its plates, true to scale: the sleeve's end at the left, the grip at the right. */
export function BarLoad({ unit, plates, hasCollar }: BarLoadProps) {
  const { colors } = useAppTheme()
  const looks = plates.flatMap(plate => getPlateLook(plate, unit) ?? [])
  const loaded = looks.reduce((sum, { thickness }) => sum + thickness + GAP, hasCollar ? COLLAR.length : 0)
  // More than a sleeve holds is drawn all the same.
  const sleeve = Math.max(SLEEVE.length, loaded + GAP)
  const width = sleeve + STOP.length + SHAFT.length
  const steel = colors.gray2
  return (
    <Svg
      viewBox={`0 0 ${width} ${LARGEST_PLATE}`}
      width={(width / LARGEST_PLATE) * HEIGHT}
      height={HEIGHT}
      aria-hidden
    >
      <Rect width={sleeve} {...centred(SLEEVE.diameter)} rx={6} fill={colors.gray3} />
      <Rect x={sleeve} width={STOP.length} {...centred(STOP.diameter)} rx={6} fill={steel} />
      <Rect x={sleeve + STOP.length} width={SHAFT.length} {...centred(SHAFT.diameter)} fill={steel} />
      {hasCollar && (
        <Rect x={sleeve - loaded} width={COLLAR.length} {...centred(COLLAR.diameter)} rx={8} fill={steel} />
      )}
      {placePlates(looks, sleeve).map(({ diameter, thickness, color, x }, index) => (
        <Rect
          key={index}
          x={x}
          width={thickness}
          {...centred(diameter)}
          rx={Math.min(10, thickness / 3)}
          fill={color}
          stroke={colors.outline}
          strokeWidth={5}
        />
      ))}
    </Svg>
  )
}

const centred = (diameter: number) => ({ y: (LARGEST_PLATE - diameter) / 2, height: diameter })
