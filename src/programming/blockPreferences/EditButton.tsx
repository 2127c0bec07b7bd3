/*
 * Draws the arrow button that anchors a menu, with a fixed look to which the caller adds a label
 * and the press.
 */
import { IconButton } from '#/ui/buttons/IconButton'

interface EditButtonProps {
  accessibilityLabel: string
  onPress: () => void
}

/** Opens the menu of a preference's row. */
export const EditButton = (button: EditButtonProps) => (
  <IconButton
    variant="text"
    size="normal"
    icon="arrow-up-arrow-down"
    semanticIconColor="labelTertiary"
    noMargin
    aria-haspopup="menu"
    {...button}
  />
)
