/*
 * Draws a small square box with a mark inside a larger round touch area. The status picks the
 * mark, and it also serves as the key of the animated view, so a change mounts a new mark that
 * springs in. The status belongs to the parent: a press only calls `onPress`.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { ZoomIn } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { MaterialTouchable } from '../buttons/MaterialTouchable'
import { MATERIAL_CHECK_BOX_CONTAINER_SIZE, MATERIAL_CHECK_BOX_SIZE } from './checkBoxSizes'

/**
 * For assistive technology `checked` is true, `unchecked` is false, and the other two are reported
 * as `mixed`.
 */
export type MaterialCheckBoxStatus = 'checked' | 'indeterminate' | 'skip' | 'unchecked'

interface MaterialCheckBoxProps {
  status?: MaterialCheckBoxStatus
  /**
   * Fills the box in every status, the unchecked one included, where it remains visible as the
   * rim.
   */
  backgroundColor?: SemanticColor
  iconColor?: SemanticColor
  disabled?: boolean
  accessibilityLabel?: string
  onPress?: () => void
}

/**
 * Paths on an 18 by 18 grid, filled with the icon colour. For `unchecked` that is a square from 2
 * to 16, which leaves a rim of 2 in the background colour, so the box looks outlined. `skip` has
 * no path because an icon is drawn for it; a further status needs an entry here or a branch of its
 * own.
 */
const marks = {
  checked: 'M7 13.4L2.6 9L4 7.6L7 10.6L14 3.6L15.4 5Z',
  indeterminate: 'M4 8H14V10H4Z',
  unchecked: 'M2 2H16V16H2Z',
}

/** A box with one of four marks. Disabled, it shows the state of something else. */
export function MaterialCheckBox({
  status = 'unchecked',
  backgroundColor = 'primary',
  iconColor = 'onPrimary',
  disabled = false,
  accessibilityLabel = status === 'skip' ? 'Skipped' : undefined,
  onPress,
}: MaterialCheckBoxProps) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.clip}>
      <MaterialTouchable
        role="checkbox"
        aria-checked={status === 'checked' || (status === 'unchecked' ? false : 'mixed')}
        accessibilityLabel={accessibilityLabel}
        disabled={disabled}
        onPress={onPress}
        rippleColor={rgba(colors.primary, 0.6)}
        style={styles.touchArea}
      >
        <View style={[styles.box, { backgroundColor: colors[backgroundColor] }]}>
          <Animated.View key={status} entering={ZoomIn.springify()}>
            {status === 'skip' ? (
              <SvgIcon type="skip" strokeWidth={2} size={MATERIAL_CHECK_BOX_SIZE} semanticColor={iconColor} />
            ) : (
              <Svg viewBox="0 0 18 18" width={MATERIAL_CHECK_BOX_SIZE} height={MATERIAL_CHECK_BOX_SIZE}>
                <Path d={marks[status]} fill={colors[iconColor]} />
              </Svg>
            )}
          </Animated.View>
        </View>
      </MaterialTouchable>
    </View>
  )
}

/**
 * The touch area is 36 wide and the radius 18, so the clip is a circle that holds the ripple. The
 * box clips as well, which keeps a springing mark from reaching over its edge.
 */
const styles = StyleSheet.create({
  clip: { alignSelf: 'flex-start', borderRadius: MATERIAL_CHECK_BOX_SIZE, overflow: 'hidden' },
  touchArea: {
    width: MATERIAL_CHECK_BOX_CONTAINER_SIZE,
    height: MATERIAL_CHECK_BOX_CONTAINER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MATERIAL_CHECK_BOX_SIZE,
  },
  box: {
    width: MATERIAL_CHECK_BOX_SIZE,
    height: MATERIAL_CHECK_BOX_SIZE,
    borderRadius: 2,
    overflow: 'hidden',
  },
})
