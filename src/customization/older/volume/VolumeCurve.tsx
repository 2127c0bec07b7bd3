/*
 * Draws a block's weekly sets as a curve from its start to its end. VolumeCurve turns the chosen
 * and the current figures into two curves on one shared scale, and Curve paints each with its
 * area, line, end dots and labels. When the figures agree, just one solid curve is drawn.
 * Otherwise the chosen one is dashed and the current one is painted over it.
 */
import { area, curveCatmullRom, line } from 'd3-shape'
import { useId } from 'react'
import Svg, { Circle, LinearGradient, Path, Stop, Text } from 'react-native-svg'
import { linearScale } from '#/analytics/kit/charts/scales'
import { formatRange } from '#/model/numberLists'
import type { VolumeBlockType } from '#/model/types'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactText } from '#/theme/fonts'
import { spacing } from '#/theme/spacing'
import { Frame } from '#/ui/charts/Frame'
import { useScreen } from '#/ui/platform/screen'
import { getSetCurve, type SetCurve } from './endPoints'
import type { VolumeFigures } from './useVolumeData'

/**
 * A width of 361 gives a height of 218, and other widths keep that proportion.
 */
const HEIGHT_SHARE = 218 / 361
const LABEL_DISTANCE = 20
const DOT = { r: 3.5, strokeWidth: 3 }

interface VolumeCurveProps {
  volume: VolumeFigures
  blockType: VolumeBlockType
}

/** How the weekly sets run through a block, over those that the program trains by now where they differ. */
export function VolumeCurve({ volume, blockType }: VolumeCurveProps) {
  const { mev, mrv, currentMev, currentMrv } = volume
  const width = useScreen().width - 2 * spacing.m
  const height = width * HEIGHT_SHARE
  // Half as much again as the highest end point leaves room for labels above the curve: 10 sets
  // give a top of 15. The minimum of 1 keeps the scale from collapsing to nothing when all figures
  // are 0.
  const top = Math.max(1, Math.round(1.5 * Math.max(mev, mrv, currentMev, currentMrv)))
  // A tenth of the space stays free on each side. The vertical range is reversed because y grows
  // downwards in SVG, so 0 sets lie at the bottom.
  const plot: Plot = {
    x: linearScale([0, 1], [0.1 * width, 0.9 * width]),
    y: linearScale([0, top], [0.9 * height, 0.1 * height]),
  }
  const set = getSetCurve(mev, mrv, blockType)
  const current = getSetCurve(currentMev, currentMrv, blockType)
  // A difference at either end is enough to show both curves.
  const isChanged = mev !== currentMev || mrv !== currentMrv
  return (
    <Svg
      width={width}
      height={height}
      role="img"
      accessibilityLabel={`${formatRange([set.start, set.end])} sets from the block’s start to its end`}
    >
      <Frame width={width} height={height} />
      <Curve {...plot} curve={set} other={isChanged ? current : undefined} />
      {isChanged && <Curve {...plot} curve={current} other={set} isCurrent />}
    </Svg>
  )
}

/**
 * Both curves get the same two scales, or their heights could not be compared.
 */
interface Plot {
  x: (share: number) => number
  y: (sets: number) => number
}

interface CurveProps extends Plot {
  curve: SetCurve
  /** Its labels stand on the far side of this one. */
  other?: SetCurve
  /** What the program trains by now. */
  isCurrent?: boolean
}

const CURRENT_AREA = ['#36E8EC', '#693CB5']

function Curve({ curve, other, isCurrent = false, x, y }: CurveProps) {
  const { colors } = useAppTheme()
  const endColor = isCurrent ? colors.tertiaryDataMiddle : colors.secondaryDataMiddle
  const [areaStart, areaEnd] = isCurrent ? CURRENT_AREA : [colors.secondaryDataLow, colors.secondaryDataLow]
  const id = useId() // a web page has one of each name
  const getX = (point: SetCurve['points'][number]) => x(point.x)
  const getY = (point: SetCurve['points'][number]) => y(point.y)
  // The area reaches down to the line of 0 sets, and its edge follows the stroked line because
  // both use the same points and curve type.
  const filled = area<SetCurve['points'][number]>().x(getX).y0(y(0)).y1(getY).curve(curveCatmullRom)
  const stroked = line<SetCurve['points'][number]>().x(getX).y(getY).curve(curveCatmullRom)
  // The dots sit on the points, which getSetCurve moves slightly off the true figures. A start of
  // 10 is drawn at 10.25, but its label still says 10.
  const [first, last] = [curve.points[0]!, curve.points.at(-1)!]
  const label = { fill: colors.onSurface, fontSize: 12, fontFamily: SFCompactText.Semibold600 }
  // Positive is downwards. With 6 sets against 10, the label of 6 goes below its dot and that of
  // 10 above. Without another curve, or with equal sets, it goes above.
  const shift = (sets: number, otherSets = sets) => (otherSets > sets ? LABEL_DISTANCE : -LABEL_DISTANCE)
  return (
    <>
      <LinearGradient id={`${id}area`} x1={0} y1={0} x2={0} y2={1}>
        <Stop offset={0} stopColor={areaStart} stopOpacity={0.25} />
        <Stop offset={1} stopColor={areaEnd} stopOpacity={0} />
      </LinearGradient>
      <LinearGradient id={`${id}line`} gradientUnits="userSpaceOnUse" x1={x(0)} y1={0} x2={x(1)} y2={0}>
        <Stop offset={0} stopColor={colors.secondaryDataMiddle} />
        <Stop offset={1} stopColor={endColor} />
      </LinearGradient>
      <Path d={filled(curve.points) ?? ''} fill={`url(#${id}area)`} fillOpacity={isCurrent ? 1 : 0.5} />
      <Path
        d={stroked(curve.points) ?? ''}
        fill="none"
        stroke={`url(#${id}line)`}
        strokeWidth={5}
        strokeLinecap="round"
        strokeDasharray={other && !isCurrent ? '10 10' : undefined}
        strokeOpacity={isCurrent ? 1 : 0.5}
      />
      <Circle
        {...DOT}
        cx={getX(first)}
        cy={getY(first)}
        fill={colors.secondaryDataMiddle}
        stroke={colors.surfaceContainer}
      />
      <Circle {...DOT} cx={getX(last)} cy={getY(last)} fill={endColor} stroke={colors.surfaceContainer} />
      <Text {...label} x={getX(first) - DOT.r} y={getY(first) + shift(curve.start, other?.start)}>
        {`${curve.start} sets`}
      </Text>
      <Text {...label} x={getX(last) + DOT.r} y={getY(last) + shift(curve.end, other?.end)} textAnchor="end">
        {`${curve.end} sets`}
      </Text>
    </>
  )
}
