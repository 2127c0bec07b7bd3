import { DEFAULT_HIT_SLOP } from '../hitSlop'
import { Touchable, type TouchableProps } from './Touchable'

/** A touchable for small things, without a look of its own. */
export const TransparentButton = (props: TouchableProps) => (
  <Touchable hitSlop={DEFAULT_HIT_SLOP} {...props} />
)
