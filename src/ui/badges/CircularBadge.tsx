/*
 * Makes the circle and its label one button, so a press on either counts. The button takes an
 * equal share of its row beside others of its kind.
 */
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { TransparentButton } from '../buttons/TransparentButton'
import { Circle, type CircleProps } from '../layout/Circle'

/**
 * Takes the circle's own properties and passes them on, except its content, which is the icon.
 */
interface CircularBadgeProps extends Omit<CircleProps, 'children'> {
  icon: IconName
  label: string
  onPress?: () => void
}

/** An icon in a circle, its label below. */
export const CircularBadge = ({ icon, label, onPress, ...circle }: CircularBadgeProps) => (
  <TransparentButton onPress={onPress} style={{ flex: 1, alignItems: 'center', gap: spacing.xs }}>
    <Circle {...circle}>
      <SvgIcon type={icon} />
    </Circle>
    <LabelMediumText semanticColor="onBackground">{label}</LabelMediumText>
  </TransparentButton>
)
