import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useTypedSelector } from '#/state/store'
import { rgba } from '#/theme/color'
import { Text } from '#/theme/Text'
import { tokens } from '#/theme/tokens'
import { dayNumberOf, selectOpenDay } from '#/program/day/openDay'
import { useBlockType } from '#/program/week/useBlockType'
import { InfoButton } from '#/ui/buttons/InfoButton'
import type { ToolTip } from '#/ui/text/RichToolTip'

interface DashboardTitleSectionProps {
  headerHeight: number
  title: string
  titleTooltip?: ToolTip
  /** The header's height is part of it. */
  onHeightChange: (height: number) => void
  style?: StyleProp<ViewStyle>
}

/** The title is large as it is, and the sheet below needs the room. */
const LARGEST_SCALE = 1.3

/** What the lifter is doing, and on which day of their program. */
export const DashboardTitleSection = ({
  headerHeight,
  title,
  titleTooltip,
  onHeightChange,
  style,
}: DashboardTitleSectionProps) => (
  <View style={style} onLayout={event => onHeightChange(event.nativeEvent.layout.height)}>
    <View style={{ height: headerHeight }} />
    <View style={styles.title}>
      <Text
        role="heading"
        variant="ScreenTitle"
        semanticColor="white"
        maxFontSizeMultiplier={LARGEST_SCALE}
        style={styles.text}
      >
        {title}
      </Text>
      {titleTooltip && (
        <InfoButton
          iconSize="medium"
          iconColor="white"
          outerContainerStyle={styles.info}
          tooltip={titleTooltip}
        />
      )}
    </View>
    <SessionDay />
  </View>
)

function SessionDay() {
  const day = useTypedSelector(selectOpenDay)
  const blockType = useTypedSelector(
    state => day && state.firestore.data.programWeeks?.[`week${day.week}`]?.blockType,
  )
  const { blockName } = useBlockType({ blockType })
  return (
    <Text variant="Body3" style={{ color: rgba(tokens.utility_Whites_White100, 0.8) }}>
      {day ? [blockName, `Week ${day.week}, Day ${dayNumberOf(day)}`].filter(Boolean).join(' • ') : ' '}
    </Text>
  )
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  // Higher than the title's line, which stays where it is on the screens without a button.
  info: { marginVertical: -6 },
})
