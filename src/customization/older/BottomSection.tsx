import { HeaderText3 } from '#/theme/Text'
import { useMovementContext } from './MovementProvider'

/** The settings of the chosen lift. */
export const BottomSection = () => (
  <HeaderText3 role="heading">{useMovementContext().movementFullName}</HeaderText3>
)
