/*
 * An arrow without text; the accessibility label gives it the name that the icon can't.
 */
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { TransparentButton } from './TransparentButton'

export const NextArrowButton = ({ onPress }: { onPress: () => void }) => (
  <TransparentButton accessibilityLabel="Next" onPress={onPress}>
    <SvgIcon type="arrow-forward" semanticColor="onSurface" />
  </TransparentButton>
)
