/*
 * Holds the parts from which Button is put together: the pressable box, the label, the icon, the
 * wrappers around them and the badge. The box works out its measures and colours from size,
 * variant, color and height, and passes what it doesn't use to Touchable. It keeps no press state
 * of its own, so a caller must pass pressed, as Button does from its press handlers. In the box
 * and the badge the caller's style comes last and overrides the computed values.
 */
import { Image, View, type ImageProps, type ViewProps, type ViewStyle } from 'react-native'
import type { OldColorType } from '#/theme/oldColors'
import { spacing, vars } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import { Touchable, type TouchableProps } from '../buttons/Touchable'
import { Typography } from '../text/Typography'
import type { StyledTypographyProps } from '../text/StyledTypography'
import { Icon, type IconProps } from './Icon'

export const VariantTypes = { Contained: 'contained', Outlined: 'outlined', Text: 'text' } as const
export type VariantType = (typeof VariantTypes)[keyof typeof VariantTypes]

export const SizeTypes = {
  Small: 'small',
  Medium: 'medium',
  Large: 'large',
  Date: 'date',
  Cta: 'Cta',
} as const
export type SizeType = (typeof SizeTypes)[keyof typeof SizeTypes]

/**
 * Used as minimum heights, so tall content can still stretch the box.
 */
const heights: Record<SizeType, number> = { small: 32, medium: 70, large: 70, date: 56, Cta: 50 }
/**
 * Sizes that are absent here (large, date and Cta) take the full width. At 49% two medium buttons
 * fit side by side.
 */
const widths: Partial<Record<SizeType, ViewStyle['width']>> = { small: 96, medium: '49%' }
const LOW = 40

/**
 * Where IS_SMALL_MOBILE is set, sizes other than small drop to LOW: medium goes from 70 to 40 and
 * date from 56 to 40, while small stays at 32. An explicit height bypasses this.
 */
const getHeight = (size: SizeType) => (size === 'small' || !vars.IS_SMALL_MOBILE ? heights[size] : LOW)

interface StyledButtonProps extends TouchableProps {
  size?: SizeType
  variant?: VariantType
  /**
   * Fills a contained box and borders an outlined one. Without it a contained box stays
   * transparent, and an outlined one takes the palette's primary colour.
   */
  color?: OldColorType
  height?: number
  alignLeft?: boolean
  hasShadow?: boolean
  pressed?: boolean
}

/** The box of the oldest buttons. It lies flat while it is pressed. */
export function StyledButton({
  size = 'large',
  variant = 'contained',
  color,
  height,
  alignLeft = false,
  hasShadow = false,
  pressed = false,
  style,
  ...touchable
}: StyledButtonProps) {
  const { oldColors, palette } = useStyledTheme()
  // Outlined and text buttons never rise. The boxShadow needs hasShadow as well. disabled is read
  // from touchable and not destructured, so that it still reaches Touchable.
  const isRaised = !touchable.disabled && !pressed && variant === 'contained'
  return (
    <Touchable
      activeOpacity={0.8}
      {...touchable}
      style={[
        {
          alignSelf: size === 'large' ? 'center' : 'flex-start',
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: alignLeft ? 'space-between' : 'center',
          paddingHorizontal: alignLeft ? 27 : 0,
          paddingVertical: spacing.xs,
          minHeight: height ?? getHeight(size),
          width: widths[size] ?? '100%',
          borderRadius: 10,
          borderWidth: variant === 'outlined' ? 1 : 0,
          borderColor: color ? oldColors[color] : palette.primary.main,
          backgroundColor: variant === 'contained' && color ? oldColors[color] : 'transparent',
          elevation: isRaised ? 6 : 0,
        },
        isRaised &&
          hasShadow && {
            boxShadow: `0 2px ${size === 'small' ? 8 : 6}px ${oldColors.dropShadow}`,
          },
        style,
      ]}
    />
  )
}

/** A button's label. */
export const ButtonTypography = ({
  textColor = 'white',
  ...text
}: StyledTypographyProps & { textColor?: OldColorType }) => (
  <Typography textAlign="left" color={textColor} {...text} />
)

/**
 * The margin parts an icon from the label after it; an icon at the end has no label to its right
 * and sets ignoreRightMargin.
 */
export const StyledIconWrapper = ({
  ignoreRightMargin = false,
  style,
  ...view
}: ViewProps & { ignoreRightMargin?: boolean }) => (
  <View {...view} style={[{ marginRight: ignoreRightMargin ? 0 : spacing.m }, style]} />
)

/**
 * Takes its size as iconSize, with a default of 20 instead of Icon's own 30.
 */
export const StyledIcon = ({ iconSize = 20, ...icon }: Omit<IconProps, 'size'> & { iconSize?: number }) => (
  <Icon {...icon} size={iconSize} />
)

/** No screen uses it. */
export const StyledImage = (image: ImageProps) => (
  <Image {...image} style={[{ width: 16, height: 16 }, image.style]} />
)

/**
 * May shrink, so that a long label gives way to the right icon and the badge instead of pushing
 * them out of the box.
 */
export const LeftWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[{ flexDirection: 'row', alignItems: 'center', flexShrink: 1 }, style]} />
)

export const RightWrapper = View

/** A badge at the end of a button. */
export function StyledRecommendedWrapper({ style, ...view }: ViewProps) {
  const { oldColors } = useStyledTheme()
  return (
    <View
      {...view}
      style={[
        {
          backgroundColor: oldColors.buttonSelected,
          paddingHorizontal: 13,
          paddingVertical: 2,
          borderRadius: 4,
        },
        style,
      ]}
    />
  )
}
