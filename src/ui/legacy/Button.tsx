/*
 * Puts a button together from the parts in StyledButton: a left group with an optional icon and
 * the label, then an optional right icon and an optional badge. A press sets a local flag that
 * goes to the box, which drops its shadow until the release. Props that aren't taken out by name,
 * such as height, alignLeft, disabled and onPress, travel in box to StyledButton.
 */
import { memo, useState } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { OldColorType } from '#/theme/oldColors'
import { spacing } from '#/theme/spacing'
import type { TouchableProps } from '../buttons/Touchable'
import type { LegacyIconName } from './Icon'
import {
  ButtonTypography,
  LeftWrapper,
  RightWrapper,
  StyledButton,
  StyledIcon,
  StyledIconWrapper,
  StyledRecommendedWrapper,
  type SizeType,
  type VariantType,
} from './StyledButton'

export interface LegacyButtonProps extends Omit<TouchableProps, 'children'> {
  /**
   * Narrowed to a string because it is rendered inside a text component.
   */
  children?: string
  color?: OldColorType
  variant?: VariantType
  size?: SizeType
  height?: number
  /**
   * Colours the label and the badge's text. Left undefined, both turn white through the default in
   * ButtonTypography.
   */
  textColor?: OldColorType
  icon?: LegacyIconName
  /**
   * Drawn at 24 points, against 20 for the left icon.
   */
  iconRight?: LegacyIconName
  /** The label stands at the left, the right icon at the other end. */
  alignLeft?: boolean
  hasShadow?: boolean
  isRecommended?: boolean
  /**
   * The container style comes before style in the list, so style wins where both set the same
   * value.
   */
  customStyles?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> }
}

/** The oldest screens' button. Not the `Button` of buttons/. */
export const Button = memo(
  ({
    children,
    color = 'primary',
    variant = 'contained',
    size = 'large',
    textColor,
    icon,
    iconRight,
    hasShadow = true,
    isRecommended = false,
    customStyles: { container, text } = {},
    style,
    ...box
  }: LegacyButtonProps) => {
    // The handlers that set this stand after the spread of box, so they take precedence over
    // handlers of the same name in the props.
    const [pressed, setPressed] = useState(false)
    return (
      <StyledButton
        {...{ color, variant, size, hasShadow, pressed }}
        {...box}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        style={[container, style]}
      >
        <LeftWrapper>
          {icon && (
            <StyledIconWrapper>
              <StyledIcon name={icon} />
            </StyledIconWrapper>
          )}
          <ButtonTypography variant="buttonText" textColor={textColor} style={[{ flexShrink: 1 }, text]}>
            {children}
          </ButtonTypography>
        </LeftWrapper>
        {iconRight && (
          <RightWrapper>
            <StyledIconWrapper ignoreRightMargin>
              <StyledIcon name={iconRight} iconSize={24} />
            </StyledIconWrapper>
          </RightWrapper>
        )}
        {isRecommended && (
          <StyledRecommendedWrapper style={{ marginLeft: spacing.s }}>
            <ButtonTypography variant="recommendedText" textColor={textColor}>
              Recommended
            </ButtonTypography>
          </StyledRecommendedWrapper>
        )}
      </StyledButton>
    )
  },
)
// memo wraps an anonymous arrow function, so the name that React's tools show has to be set by
// hand.
Button.displayName = 'Button'
