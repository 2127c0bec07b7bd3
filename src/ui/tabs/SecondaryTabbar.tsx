import { Scrollable, type ScrollableProps } from './Scrollable'
import { SecondaryTabButton } from './SecondaryTabButton'

/** Small pills with a label, which switch a screen between views. */
export const SecondaryTabbar = (
  props: Omit<ScrollableProps<{ label: string }>, 'renderItem' | 'variant'>,
) => (
  <Scrollable
    {...props}
    variant="secondary"
    renderItem={({ item, isSelected, isPressed }) => (
      <SecondaryTabButton state={isPressed ? 'pressed' : isSelected ? 'selected' : 'unselected'}>
        {item.label}
      </SecondaryTabButton>
    )}
  />
)
