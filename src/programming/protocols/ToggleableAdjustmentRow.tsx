/*
 * Lays out one adjustable value as a row: a label, the list of values and a button that shows the
 * progression's icon. It keeps no state: value, toggle and progression come in as props, and
 * presses go out through callbacks. With onLabelPress the label becomes a switch, and the props
 * that the row doesn't use itself are handed on to ItemList.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ProgressionName } from '#/engine/newer/progressionPatterns'
import { useAppTheme } from '#/theme/appTheme'
import { LabelMediumText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { ItemList, ROW_HEIGHT, type ItemListProps } from './ItemList'
import { ProgressionIcon } from './ProgressionIcon'

/**
 * Fixed widths at both ends keep the lists of rows below each other aligned. The pill has the
 * label's width, so a row with a switch lines up with one that has only a text.
 */
export const LABEL_WIDTH = 44
export const CURVE_CONTAINER_WIDTH = 40

/**
 * The list's name is left out because the row passes its label for it. The remaining props are
 * spread after that name, so one given here would replace it.
 */
interface ToggleableAdjustmentRowProps extends Omit<ItemListProps, 'name'> {
  /**
   * Also the list's React key. When it changes, as from RPE to %1RM, the list is mounted anew and
   * carries no state over from the former values.
   */
  label: string
  /** Switches the row to other values. Without it the label is only a text. */
  onLabelPress?: () => void
  /**
   * Has an effect only together with onLabelPress.
   */
  isToggled?: boolean
  progression: ProgressionName
  /** What a screen reader calls the button that shows the progression. */
  progressionName: string
  onProgressionPress: () => void
  /** The progression's button. */
  childRef: Ref<View>
}

/** One value of a set group: its name, the values to choose from, and how it goes on from week to week. */
export const ToggleableAdjustmentRow = ({
  label,
  onLabelPress,
  isToggled = false,
  progression,
  progressionName,
  onProgressionPress,
  childRef,
  ...list
}: ToggleableAdjustmentRowProps) => (
  <View style={styles.row}>
    {onLabelPress ? (
      <LabelSwitch label={label} isToggled={isToggled} onPress={onLabelPress} />
    ) : (
      <RowLabel semanticColor="labelSecondary">{label}</RowLabel>
    )}
    <ItemList key={label} name={label} {...list} />
    <ProgressionButton
      childRef={childRef}
      name={progressionName}
      progression={progression}
      onPress={onProgressionPress}
    />
  </View>
)

/**
 * The text may grow by a tenth at most with the system's font size, since its width is fixed and
 * it has a single line.
 */
const RowLabel = (props: {
  children: string
  semanticColor: 'labelPrimary' | 'labelSecondary' | 'tintSolid'
}) => <LabelMediumText numberOfLines={1} maxFontSizeMultiplier={1.1} style={styles.label} {...props} />

interface LabelSwitchProps {
  label: string
  isToggled: boolean
  onPress: () => void
}

/**
 * A screen reader hears the switch by what it turns on: the name stays %1RM while the visible
 * label changes, and aria-checked tells the state.
 */
function LabelSwitch({ label, isToggled, onPress }: LabelSwitchProps) {
  const { colors } = useAppTheme()
  const look = isToggled
    ? { backgroundColor: colors.inverseTintSolid, borderColor: colors.inverseTintSolid }
    : { borderColor: colors.outline }
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel="%1RM"
      aria-checked={isToggled}
      onPress={onPress}
      style={styles.switch}
    >
      <View style={[styles.pill, look]}>
        <RowLabel semanticColor={isToggled ? 'tintSolid' : 'labelPrimary'}>{label}</RowLabel>
      </View>
    </Touchable>
  )
}

interface ProgressionButtonProps {
  childRef: Ref<View>
  name: string
  progression: ProgressionName
  onPress: () => void
}

/**
 * The ref is on the inner rounded box and not on the touchable, so whoever measures it gets the
 * place of the visible button and not of the larger touch area.
 */
function ProgressionButton({ childRef, name, progression, onPress }: ProgressionButtonProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <Touchable accessibilityLabel={`${name}: ${progression}`} onPress={onPress} style={styles.button}>
      <View ref={childRef} style={{ borderRadius: cornerRadius.S, backgroundColor: colors.gray3 }}>
        <ProgressionIcon progression={progression} semanticColor="labelPrimary" />
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { width: LABEL_WIDTH, textAlign: 'center', fontSize: 12 },
  switch: { height: ROW_HEIGHT, justifyContent: 'center' },
  pill: {
    width: LABEL_WIDTH,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
  button: {
    width: CURVE_CONTAINER_WIDTH,
    height: ROW_HEIGHT,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
})
