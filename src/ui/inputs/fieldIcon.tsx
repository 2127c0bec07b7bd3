import { TextInput } from 'react-native-paper'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'

/**
 * The picture at the start of a `MaterialInput`. The kit makes a button of it, which only leads into the field: neither Tab
 * nor a screen reader stops there. No component, since the field knows its icons by their type.
 */
export const fieldIcon = (type: IconName) => (
  <TextInput.Icon aria-hidden tabIndex={-1} icon={({ size }) => <SvgIcon type={type} size={size} />} />
)
