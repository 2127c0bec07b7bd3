/*
 * An info icon that opens a tooltip just below itself. A press measures the button in the screen,
 * stores the position and then shows the tooltip; closing changes only `isOpen`, so the tooltip
 * stays mounted with its last position. With an `onPress` of its own, none of this runs.
 */
import { useRef, useState } from 'react'
import type { GestureResponderEvent, View } from 'react-native'
import type { IconButtonSize } from '#/theme/components/button'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { measureInScreen } from '../platform/screen'
import { RichToolTip, type ToolTip } from '../text/RichToolTip'
import { IconButton, type IconButtonProps } from './IconButton'

/**
 * `ref` is left out because the button needs it for measuring, and `iconColor` is declared again
 * to take a semantic colour.
 */
interface InfoButtonProps extends Partial<Omit<IconButtonProps, 'iconColor' | 'onPress' | 'ref'>> {
  iconSize?: IconButtonSize
  iconColor?: SemanticColor
  /** Takes the place of the tooltip. */
  onPress?: (event: GestureResponderEvent) => void
  tooltip?: ToolTip
}

/** Stands beside a heading or a value and explains it. */
export function InfoButton({
  iconSize = 'normal',
  iconColor,
  onPress,
  tooltip,
  style,
  ...iconButton
}: InfoButtonProps) {
  const button = useRef<View>(null)
  const [isOpen, setOpen] = useState(false)
  // Undefined until the first measurement, which holds the tooltip back until then. It is compared
  // with undefined because 0 is a valid position.
  const [position, setPosition] = useState<number>()

  // Measured at each press: the button may have been scrolled since the last.
  const openToolTip = () =>
    measureInScreen(button.current, (_x, top) => {
      setPosition(top + spacing.xs)
      setOpen(true)
    })

  // `iconButton` is spread last, so a caller can change the variant or even the icon, while
  // `style` is merged to keep the small shift downwards.
  return (
    <>
      <IconButton
        ref={button}
        variant="text"
        size={iconSize}
        icon="info"
        semanticIconColor={iconColor}
        onPress={onPress ?? openToolTip}
        style={[{ top: 2 }, style]}
        {...iconButton}
      />
      {tooltip && position !== undefined && (
        <RichToolTip {...tooltip} isVisible={isOpen} onClose={() => setOpen(false)} position={position} />
      )}
    </>
  )
}
