/*
 * Draws weekly maxes as a line graph, with numbers on the left and a band for today on the right.
 * xOf spreads the weeks evenly over the plot, and yOf stretches the values so that the smallest
 * and the largest fill its height. The line, its points and their labels are placed with these
 * two. What comes later in the Svg is painted over what comes before. Without data there is only a
 * text.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Line, Polyline, Rect, Text as SvgText } from 'react-native-svg'
import type { WeightUnit } from '#/model/exerciseTypes'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactText } from '#/theme/fonts'
import { BodyText3, LabelMediumText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { roundForDisplay } from './loggedSets'
import type { WeeklyMax } from './weeklyMaxes'

/**
 * Stands between the numbers, which end at 30, and the first point at LEFT.
 */
const AXIS = 35
/** Where the plot begins. */
const LEFT = 45
/**
 * Leaves room above the plot for the word "Today" and the label of the largest value.
 */
const TOP = 15
/** Beside and below the plot. */
const MARGINS = { width: 120, height: 35 }
const TODAY_WIDTH = 25

interface WeeklyMaxGraphProps {
  data: readonly WeeklyMax[]
  units: WeightUnit
  width?: number
  height?: number
  title?: string
}

/** One point a week, and a line from the last one to today. */
export function WeeklyMaxGraph({
  data,
  units,
  width = 300,
  height = 80,
  title = 'Max History',
}: WeeklyMaxGraphProps) {
  // Has to stay above the early return, as hooks must run on every render.
  const { colors } = useAppTheme()
  const last = data.at(-1)
  // This also keeps Math.min and Math.max below from getting no values, which would give Infinity
  // and -Infinity.
  if (!last) return <BodyText3>{`${title} - No data available`}</BodyText3>

  const values = data.map(({ maxValue }) => maxValue)
  const [min, max] = [Math.min(...values), Math.max(...values)]
  // A graph of 350 by 200 has a plot of 230 by 165, from 45 to 275 across and from 15 to 180 down.
  const plot = { width: width - MARGINS.width, height: height - MARGINS.height }
  // In that plot the third of five weeks lies at 45 + 2 / 4 * 230 = 160. Math.max prevents 0 / 0
  // for a single week, which then lies at LEFT.
  const xOf = (index: number) => LEFT + (index / Math.max(1, data.length - 1)) * plot.width
  // In SVG y grows downwards, so the largest value gets TOP. Between 100 and 120, a value of 110
  // lies at 15 + 10 / 20 * 165 = 97.5. When the values are equal, dividing by 1 avoids 0 / 0.
  const yOf = (value: number) => TOP + ((max - value) / (max - min || 1)) * plot.height
  const today = LEFT + plot.width + 5
  // The dashed line ends here. At a width of 350 the band begins at 280, and this is 292.5.
  const middleOfToday = Math.min(today + TODAY_WIDTH / 2, width - 5)

  const quiet = { fontFamily: SFCompactText.Regular400, fontSize: 10, fill: colors.labelSecondary }
  // Equal values all lie on the top line, and are told once.
  const marks = min === max ? [max] : [max, (max + min) / 2, min]
  // The shift sets the largest value's label above its point and the smallest one's below, clear
  // of the line. It differs between the two, so it is their key as well.
  const extremes = [{ value: max, below: -6 }, ...(min === max ? [] : [{ value: min, below: 18 }])]
  // Half the index puts the three marks at the top, middle and bottom of the plot. The 3 added
  // lowers the baseline, so the figures stand about level with their height.
  return (
    <View style={{ width }}>
      <Row justifyContent="space-between">
        <LabelMediumText style={styles.title}>{title}</LabelMediumText>
        <LabelMediumText semanticColor="labelSecondary">
          {data.length === 1 ? '1 week' : `${data.length} weeks`}
        </LabelMediumText>
      </Row>
      <Svg width={width} height={height}>
        {marks.map((value, index) => (
          <SvgText key={index} {...quiet} x={30} y={TOP + (index / 2) * plot.height + 3} textAnchor="end">
            {roundForDisplay(value, units)}
          </SvgText>
        ))}
        <Line
          x1={AXIS}
          x2={AXIS}
          y1={TOP}
          y2={TOP + plot.height}
          stroke={colors.labelSecondary}
          opacity={0.3}
        />
        <Rect
          x={today}
          y={TOP}
          width={Math.min(TODAY_WIDTH, width - today - 5)}
          height={plot.height}
          fill={colors.primary}
          opacity={0.38}
        />
        <SvgText
          x={Math.min(middleOfToday, width - 15)}
          y={10}
          {...quiet}
          fontSize={9}
          fill={colors.primary}
          textAnchor="middle"
        >
          Today
        </SvgText>
        <Polyline
          points={values.map((value, index) => `${xOf(index)},${yOf(value)}`).join(' ')}
          fill="none"
          stroke={colors.primary}
          strokeWidth={2}
        />
        <Line
          x1={xOf(data.length - 1)}
          x2={middleOfToday}
          y1={yOf(last.maxValue)}
          y2={yOf(last.maxValue)}
          stroke={colors.primary}
          strokeWidth={2}
          strokeDasharray="4 2"
          opacity={0.8}
        />
        {values.map((value, index) => (
          <Circle key={index} cx={xOf(index)} cy={yOf(value)} r={3} fill={colors.primary} />
        ))}
        {extremes.map(({ value, below }) => {
          // Finds the first week with the value: for 100, 120, 120 the label stands at the second
          // week.
          const index = values.indexOf(value)
          // The last one would run into the band's name.
          const anchor = index > 0 && index === data.length - 1 ? 'end' : 'middle'
          return (
            <SvgText key={below} {...quiet} x={xOf(index)} y={yOf(value) + below} textAnchor={anchor}>
              {roundForDisplay(value, units)}
            </SvgText>
          )
        })}
      </Svg>
      <Row justifyContent="space-between" style={styles.weeks}>
        <LabelMediumText semanticColor="labelSecondary">Week 1</LabelMediumText>
        {data.length > 1 && (
          <LabelMediumText semanticColor="labelSecondary">{`Week ${data.length}`}</LabelMediumText>
        )}
      </Row>
    </View>
  )
}

/**
 * The padding is LEFT, so "Week 1" begins right below the first point.
 */
const styles = StyleSheet.create({ title: { flex: 1 }, weeks: { paddingHorizontal: LEFT } })
