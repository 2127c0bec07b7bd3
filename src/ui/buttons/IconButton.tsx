/*
 * The general icon button, built from three nested layers: an outer view for the margin, a frame
 * that clips, and the pressable surface. The colours come from `buttonColors` and the measures
 * from the theme by `size`, and the caller can override the fill and the icon colour. Touch props
 * that aren't handled here pass straight to `MaterialTouchable`.
 */
import type { Ref } from 'react'
import { StyleSheet, View, type Insets, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import type { IconButtonSize } from '#/theme/components/button'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { ButtonIconText } from '#/theme/Text'
import { DEFAULT_HIT_SLOP } from '../hitSlop'
import { buttonColors, type ButtonVariant } from './buttonColors'
import { iconLabel } from './iconLabel'
import { MaterialTouchable, type MaterialTouchableProps } from './MaterialTouchable'

/**
 * Children are left out because the content is always the icon with its optional label, and the
 * ripple colour because it is derived from the icon.
 */
export interface IconButtonProps extends Omit<
  MaterialTouchableProps,
  'style' | 'rippleColor' | 'children' | 'hitSlop'
> {
  variant: ButtonVariant
  size: IconButtonSize
  icon: IconName
  iconVariant?: IconVariant
  semanticIconColor?: SemanticColor
  iconColor?: string
  semanticBackgroundColor?: SemanticColor
  /** Stands beside the icon of a large button; the other sizes have no room for one. */
  label?: string
  /**
   * Drops the theme's outer margin, for places where the parent sets the spacing.
   */
  noMargin?: boolean
  hitSlop?: Insets
  /** The pressable surface. */
  style?: StyleProp<ViewStyle>
  /** The frame that clips it. */
  containerStyle?: StyleProp<ViewStyle>
  /** The margin around both. */
  outerContainerStyle?: StyleProp<ViewStyle>
  /**
   * Refers to the outermost view, so measuring it includes the margin.
   */
  ref?: Ref<View>
}

export function IconButton({
  variant,
  size,
  icon,
  iconVariant,
  semanticIconColor,
  iconColor,
  semanticBackgroundColor,
  label,
  disabled,
  noMargin = false,
  hitSlop = DEFAULT_HIT_SLOP,
  style,
  containerStyle,
  outerContainerStyle,
  ref,
  ...touchable
}: IconButtonProps) {
  const theme = useAppTheme()
  const { cornerRadius, margin, padding, icon: iconTheme } = theme.components.iconButton
  const ownFill = semanticBackgroundColor && theme.colors[semanticBackgroundColor]
  const { fill, content, border } = buttonColors(theme, { variant, disabled, fill: ownFill })
  // The semantic colour comes first, then the plain one, then the variant's own. The label doesn't
  // follow these overrides: it keeps `content`.
  const paint = semanticIconColor ? theme.colors[semanticIconColor] : (iconColor ?? content)
  const rounded: ViewStyle = { borderRadius: cornerRadius[size], overflow: 'hidden' }
  // The margin is made of padding, so it counts as part of the outer view's size.
  const outer: ViewStyle = noMargin
    ? { padding: 0 }
    : { paddingHorizontal: margin[size].horizontal, paddingVertical: margin[size].vertical }
  // `collapsable={false}` keeps the outer view in the native tree, where it could otherwise be
  // optimised away and leave the ref nothing to measure. The accessibility label stands before the
  // spread, so a caller can replace it; by default it is the visible label or a name derived from
  // the icon.
  return (
    <View ref={ref} collapsable={false} style={[outer, outerContainerStyle]}>
      {/* The frame clips touches too, so it needs the larger area as well. */}
      <View hitSlop={hitSlop} style={[rounded, containerStyle]}>
        <MaterialTouchable
          accessibilityLabel={label ?? iconLabel(icon)}
          {...touchable}
          disabled={disabled}
          hitSlop={hitSlop}
          rippleColor={rgba(variant === 'text' ? 'black' : paint, 0.25)}
          style={[
            styles.surface,
            rounded,
            { backgroundColor: fill, borderColor: border, padding: padding[size] },
            style,
          ]}
        >
          <View style={[styles.content, { gap: iconTheme.spacing.large }]}>
            <SvgIcon
              type={icon}
              variant={iconVariant}
              size={iconTheme.size[size]}
              strokeWidth={iconVariant === 'filled' ? undefined : iconTheme.strokeWidth[size]}
              color={paint}
            />
            {size === 'large' && label && <ButtonIconText style={{ color: content }}>{label}</ButtonIconText>}
          </View>
        </MaterialTouchable>
      </View>
    </View>
  )
}

/**
 * Without `flex-start` the surface would stretch to the width of its frame.
 */
const styles = StyleSheet.create({
  surface: { alignSelf: 'flex-start', justifyContent: 'center', borderWidth: 1 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
})
