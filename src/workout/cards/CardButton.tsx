import { StyleSheet } from 'react-native'
import { IconButton, type IconButtonProps } from '#/ui/buttons/IconButton'
import { hitSlop } from '#/ui/hitSlop'

type CardButtonProps = Pick<
  IconButtonProps,
  'icon' | 'semanticIconColor' | 'accessibilityLabel' | 'disabled' | 'onPress'
> & { variant?: 'error' }

/** One of the buttons at the foot of a card: as wide as a thumb, and six of them fit beside each other. */
export const CardButton = (props: CardButtonProps) => (
  <IconButton variant="text" size="normal" noMargin hitSlop={hitSlop(0)} style={styles.thumb} {...props} />
)

const styles = StyleSheet.create({ thumb: { width: 48, height: 48, padding: 0 } })
