/*
 * Draws the heatmap as a single SVG, with repetitions from left to right, RPE from 10 downwards,
 * and labels in the first row and column. The history is summarized into a flat list of levels,
 * which drawBlocks turns into path strings: one for each colour and one for the pairings without a
 * set. Blocks, labels and the size of the drawing all get their pixels from startOf and sizeOf,
 * which keeps them aligned. The same summary supplies the label for screen readers.
 */
import { Path, Svg, Text as SvgText } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactText } from '#/theme/fonts'
import { spacing } from '#/theme/spacing'
import { typography } from '#/theme/typography'
import { CHART_WIDTH } from '../kit/charts/chartWidth'
import { selectWorkoutHistory } from '#/program/documents/workoutHistory'
import { useAnalytics } from '../state/useAnalytics'
import { summarizeWeeks, type Heatmap, type LiftFilter } from './heatMap'

/** From rarely to most often. */
const HEAT = [
  '#67B0F9',
  '#77A8E9',
  '#889FD9',
  '#9897C8',
  '#A98EB8',
  '#B886A8',
  '#C97E98',
  '#D97587',
  '#EA6D77',
  '#FA6467',
]

// One row and one column more than the data have, for the labels.
const ROWS = 12
/**
 * Both sizes have to follow the summary by hand: 13 columns of repetitions and 11 rows of RPE,
 * plus one each.
 */
const COLUMNS = 14
const GAP = spacing.xss
const INSET = spacing.xxs
/** The grid fills a card as wide as the charts are. */
const SIDE = Math.floor((CHART_WIDTH - 2 * spacing.m - 2 * INSET - (COLUMNS - 1) * GAP) / COLUMNS)
/**
 * Gaps lie between cells and not after the last one, so one gap is taken off again before the
 * inset is added on both sides.
 */
const sizeOf = (cells: number) => cells * (SIDE + GAP) - GAP + 2 * INSET
const startOf = (cell: number) => INSET + cell * (SIDE + GAP)

/**
 * The path runs clockwise, starting just right of the top left corner. With side 20 and radius 2,
 * each straight edge is 16 long and each corner is an arc that moves 2 sideways and 2 up or down.
 * All steps after the first are relative, so only the start depends on the position.
 */
function drawSquare(x: number, y: number, side: number, radius: number): string {
  const edge = side - 2 * radius
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx * radius} ${dy * radius}`
  return `M${x + radius} ${y}h${edge}${corner(1, 1)}v${edge}${corner(-1, 1)}h${-edge}${corner(-1, -1)}v${-edge}${corner(1, -1)}z`
}

const drawLoggedBlock = (x: number, y: number) => drawSquare(x, y, SIDE, 2)

/** Crossed out. */
const drawUnloggedBlock = (x: number, y: number) =>
  `${drawSquare(x + 0.5, y + 0.5, SIDE - 1, 1.5)}M${x + 0.5} ${y + 0.5}l${SIDE - 1} ${SIDE - 1}`

/** The blocks of one colour are one element: 143 of their own would be slow. */
function drawBlocks({ gridData, maxReps }: Heatmap) {
  const logged = HEAT.map(() => '')
  let unlogged = ''
  gridData.forEach((level, index) => {
    // Index 17 with 13 columns lands in column 1 + 4 and row 1 + 1, the block for 5 repetitions at
    // RPE 9.5.
    const x = startOf(1 + (index % maxReps))
    const y = startOf(1 + Math.floor(index / maxReps))
    // The negative level has to be taken out first, as it has no colour. The others must be
    // multiples of ten to give a whole position in HEAT; 90 and 100 share the last of its ten
    // colours.
    if (level < 0) unlogged += drawUnloggedBlock(x, y)
    else logged[Math.min(HEAT.length - 1, level / 10)] += drawLoggedBlock(x, y)
  })
  return { logged, unlogged }
}

interface AxisTextProps {
  row: number
  column: number
  value: string
}

/**
 * Row 0 and column 0 are the label cells. SVG places text by its baseline, so a third of the font
 * size is added to bring the figure near the middle of the cell.
 */
function AxisText({ row, column, value }: AxisTextProps) {
  const { colors } = useAppTheme()
  const { fontSize } = typography.LabelExtraSmall
  return (
    <SvgText
      x={startOf(column) + SIDE / 2}
      y={startOf(row) + SIDE / 2 + fontSize / 3}
      textAnchor="middle"
      fontFamily={SFCompactText.Regular400}
      fontSize={fontSize}
      fill={colors.onSurface}
    >
      {value}
    </SvgText>
  )
}

const writeRpe = (rpe: number) => (rpe === 10 ? '10' : rpe.toFixed(1))

function describeHottest({ gridData, maxReps, maxRPE }: Heatmap): string {
  const highest = Math.max(...gridData)
  if (highest < 0) return 'No sets'
  // The first match wins, so on a tie the higher RPE is told, and within one RPE the fewer
  // repetitions. Position 56 gives 56 % 13 + 1 = 5 repetitions and 10 - 4 / 2 = RPE 8.
  const hottest = gridData.indexOf(highest)
  const reps = (hottest % maxReps) + 1
  const rpe = maxRPE - Math.floor(hottest / maxReps) / 2
  return `Most often ${reps === maxReps ? 'more than 12' : reps} reps at RPE ${writeRpe(rpe)}`
}

interface IntensityHeatmapGridProps {
  /** How many weeks back it looks. */
  intervalIndex?: number
  movementFilter?: LiftFilter
}

/** A row for each RPE, a column for each number of repetitions. */
export function IntensityHeatmapGrid({
  intervalIndex = 2,
  movementFilter = 'ALL',
}: IntensityHeatmapGridProps) {
  const { colors } = useAppTheme()
  const history = useAnalytics(selectWorkoutHistory)
  // Without a history an empty one is summarized, and each block comes out crossed.
  const heatmap = summarizeWeeks(history ?? {}, intervalIndex, movementFilter)
  const { RPERows, maxReps, maxRPE } = heatmap
  const { logged, unlogged } = drawBlocks(heatmap)
  return (
    <Svg
      width={sizeOf(COLUMNS)}
      height={sizeOf(ROWS)}
      accessibilityRole="image"
      accessibilityLabel={describeHottest(heatmap)}
    >
      {Array.from({ length: maxReps }, (_, column) => (
        <AxisText
          key={column}
          row={0}
          column={column + 1}
          value={column + 1 === maxReps ? '+' : String(column + 1)}
        />
      ))}
      {Array.from({ length: RPERows }, (_, row) => (
        <AxisText key={row} row={row + 1} column={0} value={writeRpe(maxRPE - row / 2)} />
      ))}
      <Path d={unlogged} fill="none" stroke={colors.outlineVariant} />
      {logged.map((path, level) => path && <Path key={level} d={path} fill={HEAT[level]} />)}
    </Svg>
  )
}
