const STROKE_WIDTH = 1

/** The sizes that the chart was drawn with; all others follow from a chart's width. */
const DESIGN = { width: 361, height: 211, yAxisWidth: 55, areaTop: 25, areaHeight: 150 }

const ASPECT_RATIO = DESIGN.width / DESIGN.height

/** Room for half a label at both ends of the time axis. Like the labels, it is the same on every screen. */
export const LABEL_INSET = 16

export interface ChartDimensions {
  width: number
  height: number
  /** The column at the right that holds the labels. */
  yAxisFrameWidth: number
  chartAreaTop: number
  chartAreaWidth: number
  chartAreaHeight: number
  /** A band below the whole chart. */
  legendFrameHeight: number
}

export function getChartDimensions(width: number, legendFrameHeight = 0): ChartDimensions {
  const factor = width / DESIGN.width
  const yAxisFrameWidth = factor * DESIGN.yAxisWidth
  return {
    width,
    height: width / ASPECT_RATIO,
    yAxisFrameWidth,
    chartAreaTop: factor * DESIGN.areaTop,
    chartAreaWidth: width - yAxisFrameWidth - STROKE_WIDTH,
    chartAreaHeight: factor * DESIGN.areaHeight,
    legendFrameHeight,
  }
}
