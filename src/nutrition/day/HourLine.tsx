import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelExtraSmallText, LabelMediumText } from '#/theme/Text'
import { formatHour } from '../time/mealTime'

/** Empty hours take little room, so that what was eaten stands close together. */
const EMPTY_HEIGHT = 12
/** The column of the times, which don't grow beyond it. */
export const TIME_WIDTH = 44
export const MOST_MAGNIFIED_TIME = 1.2
const HOURS_BETWEEN_NAMES = 3

interface HourLineProps {
  /** When the hour starts. */
  date: number
  hasFood: boolean
  /** A food that is being dragged would land here. */
  isTarget: boolean
}

export function HourLine({ date, hasFood, isTarget }: HourLineProps) {
  const { colors } = useAppTheme()
  const hour = new Date(date).getHours()
  const line = { backgroundColor: isTarget ? colors.primary : colors.outlineVariant }
  return (
    <View style={[styles.row, !hasFood && styles.empty]}>
      <View style={styles.time}>
        {hasFood || isTarget ? (
          <LabelMediumText
            role={hasFood ? 'heading' : undefined}
            numberOfLines={1}
            maxFontSizeMultiplier={MOST_MAGNIFIED_TIME}
            semanticColor={isTarget ? 'primary' : 'onSurface'}
          >
            {formatHour(hour)}
          </LabelMediumText>
        ) : (
          hour % HOURS_BETWEEN_NAMES === 0 && (
            <LabelExtraSmallText aria-hidden maxFontSizeMultiplier={1} semanticColor="onSurfaceVariant">
              {formatHour(hour)}
            </LabelExtraSmallText>
          )
        )}
      </View>
      <View style={[styles.line, line]} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingTop: spacing.s },
  empty: { height: EMPTY_HEIGHT, paddingTop: 0 },
  time: { width: TIME_WIDTH },
  line: { flex: 1, height: 1 },
})
