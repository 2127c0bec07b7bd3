/*
 * Maps a colour family and a value domain onto the shared area chart. The theme colours are looked
 * up by composed keys such as `primaryDataLow`, and remaining props like the domain's limits pass
 * straight through.
 */
import { useAppTheme } from '#/theme/appTheme'
import { AreaChart } from '../../kit/charts/AreaChart'
import { YAxisDescriptionLabels } from '../../kit/charts/Chart'
import type { AnalyticsInterval, ChartPoint } from '../../kit/periods'
import type { ScaleLevel } from './intensityScale'

/**
 * All three are in the unit of the plotted values.
 */
export interface ChartDomain {
  minYDomain: number
  maxYDomain: number
  /** Between two labels of the y axis. */
  interval: number
}

interface DataAreaChartProps extends ChartDomain {
  /** What it shows. */
  name: string
  colorFamily: 'primary' | 'secondary' | 'tertiary'
  intervalSelectedIndex: AnalyticsInterval
  data: readonly ChartPoint[]
  /**
   * Without these levels nothing is drawn on top of the area.
   */
  yAxisDescriptionLabels?: readonly ScaleLevel[]
}

/**
 * The first opacity goes with the family's `High` colour, the second with its `Middle` one. A new
 * family needs a pair here and its three colours in the theme.
 */
const OPACITIES = { primary: [1, 0.5], secondary: [0.5, 0.6], tertiary: [0.5, 0.6] } as const

/** An area chart in one of the families of data colours. */
export function DataAreaChart({
  name,
  colorFamily,
  data,
  interval,
  yAxisDescriptionLabels,
  ...chart
}: DataAreaChartProps) {
  const { colors } = useAppTheme()
  const [gradientOpacity1, gradientOpacity2] = OPACITIES[colorFamily]
  return (
    <AreaChart
      {...chart}
      accessibilityLabel={name}
      data={data}
      yAxisInterval={interval}
      curveColor={colors[`${colorFamily}DataLow`]}
      gradientColor1={colors[`${colorFamily}DataHigh`]}
      gradientOpacity1={gradientOpacity1}
      gradientColor2={colors[`${colorFamily}DataMiddle`]}
      gradientOpacity2={gradientOpacity2}
    >
      {({ max, y }) =>
        yAxisDescriptionLabels && <YAxisDescriptionLabels max={max} y={y} data={yAxisDescriptionLabels} />
      }
    </AreaChart>
  )
}
