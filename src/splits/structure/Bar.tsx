/*
 * Draws one container of the week graph as a bar with its movement's name, a pill for each
 * exercise and its number in a circle. The number of columns decides the layout: above four the
 * name has a line of its own, otherwise it shares the row with the pills. The font size is worked
 * out from the same constants as the styles, so that the name fits what the border, gaps and pills
 * leave. The movement chosen in the tab bar reaches the bar through a context and decides its
 * outline.
 */
import { StyleSheet, View } from 'react-native'
import { getExerciseName, getMovementIndexFromCode } from '#/model/orvaneMovements'
import { useMovementIndexContext } from '#/programming/volume/MovementIndexProvider'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import { BAR_HEIGHT } from './useWeekGrid'
import { getDataColor, getOnDataColor, type GraphBar } from './week'

const MOST_PILLS = 3
/**
 * Also taken off the room for the name in getNameSize, so the pills can not widen without the name
 * getting smaller.
 */
const PILL_WIDTH = 4
/**
 * The border is there for every bar, in the background colour when there is no outline. Choosing a
 * movement thus changes a colour and not the size of the content.
 */
const BORDER_WIDTH = 2
/** Around and between what a bar holds. */
const GAP = spacing.xss

/** The font size at which the longest name stays whole: "U-BACK" in narrow bars, else "Front Delts" beside the pills. */
function getNameSize(barWidth: number, columns: number): number {
  // The width inside border and padding. With a GAP of 2, a bar of 60 would leave 60 - 4 - 4 = 52.
  const room = barWidth - 2 * BORDER_WIDTH - 2 * GAP
  // The longest short name is taken to be 4.2 times as wide as its font size. A room of 52 would
  // allow 12.4 and is capped at 11, while a room of 36 gives about 8.6.
  if (isNarrow(columns)) return Math.min(11, room / 4.2)
  // The pills and the gap after them go off first. With a GAP of 2, a room of 72 leaves 66, and 66
  // / 5.7 is about 11.6: that is used in three columns, but capped at 11 in four.
  return Math.min(columns === 4 ? 11 : 13, (room - PILL_WIDTH - GAP) / 5.7)
}

/** With abbreviated names, which have a line of their own. */
const isNarrow = (columns: number) => columns > 4

interface BarProps {
  bar: GraphBar
  /**
   * Not drawn, only read out as part of the label.
   */
  day: string
  width: number
  /** Of the graph. */
  columns: number
}

/** A container of exercises. It has an outline while its movement's slots are listed. */
export function Bar({ bar, day, width, columns }: BarProps) {
  const { colors, cornerRadius } = useAppTheme()
  const { movementIndex } = useMovementIndexContext()
  const color = getDataColor(bar.exercise)
  // Built once and placed in one of two spots below: above the row in narrow bars, else inside it.
  const name = (
    <Text
      numberOfLines={1}
      semanticColor="labelPrimary"
      allowFontScaling={false}
      style={[styles.name, { fontSize: getNameSize(width, columns) }]}
    >
      {getExerciseName(bar.exercise, columns)}
    </Text>
  )
  // MovementTabbar sets the same index, so pressing a tab moves the outline to the bars of that
  // movement.
  const isOutlined = getMovementIndexFromCode(bar.exercise) === movementIndex
  return (
    <View
      accessible
      role="img"
      aria-label={`${getExerciseName(bar.exercise, 0)} ${bar.priorityContainer}, ${day}, exercises: ${bar.exerciseCount}`}
      style={[
        styles.bar,
        {
          width,
          borderRadius: cornerRadius.XXXS,
          backgroundColor: colors.bgTertiary,
          borderColor: isOutlined ? colors[color] : colors.bgTertiary,
        },
      ]}
    >
      {isNarrow(columns) && name}
      <View style={styles.row}>
        <ExerciseCount count={bar.exerciseCount} color={color} />
        <View style={styles.texts}>
          {!isNarrow(columns) && name}
          <Circle size={16} semanticColor={color} style={styles.number}>
            <Text
              semanticColor={getOnDataColor(bar.exercise)}
              allowFontScaling={false}
              style={styles.numberText}
            >
              {bar.priorityContainer}
            </Text>
          </Circle>
        </View>
      </View>
    </View>
  )
}

/** A pill for each exercise; a plus stands for those beyond the third. */
const ExerciseCount = ({ count, color }: { count: number; color: SemanticColor }) => {
  const { colors, cornerRadius } = useAppTheme()
  // Without exercises there is no pill column at all, and the texts take the whole row. Otherwise
  // the pills share the height: 2 exercises give two tall pills, 5 give three shorter ones and the
  // plus.
  if (!count) return null
  return (
    <View style={styles.pills}>
      {Array.from({ length: Math.min(count, MOST_PILLS) }, (_, index) => (
        <View
          key={index}
          style={[styles.pill, { borderRadius: cornerRadius.round, backgroundColor: colors[color] }]}
        />
      ))}
      {count > MOST_PILLS && (
        <View style={styles.more}>
          <SvgIcon type="plus" size={6} strokeWidth={10} semanticColor={color} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { height: BAR_HEIGHT, padding: GAP, borderWidth: BORDER_WIDTH },
  row: { flex: 1, flexDirection: 'row', gap: GAP },
  texts: { flex: 1 },
  name: { lineHeight: 16, fontWeight: '600', letterSpacing: 0.1 },
  number: { marginTop: 'auto', alignSelf: 'flex-end' },
  numberText: { fontSize: 12, lineHeight: 16, fontWeight: '600' },
  pills: { width: PILL_WIDTH, gap: spacing.xss },
  pill: { flex: 1 },
  more: { marginLeft: -1 },
})
