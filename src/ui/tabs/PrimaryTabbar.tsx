import type { IconVariant } from '#/theme/icons/icons'
import type { IconSource } from '../IconOrElement'
import { PrimaryTabButton } from './PrimaryTabButton'
import { Scrollable, type ScrollableProps } from './Scrollable'

interface PrimaryTab {
  /** Different for every tab of a bar. */
  label: string
  icon?: IconSource
  iconVariant?: IconVariant
}

/** Pills with an icon, which switch a screen between views. */
export const PrimaryTabbar = (
  props: Omit<ScrollableProps<PrimaryTab>, 'renderItem' | 'keyExtractor' | 'variant'>,
) => (
  <Scrollable
    {...props}
    variant="primary"
    keyExtractor={tab => tab.label}
    renderItem={({ item, isSelected }) => (
      <PrimaryTabButton
        state={isSelected ? 'selected' : 'unselected'}
        icon={item.icon}
        iconVariant={item.iconVariant}
      >
        {item.label}
      </PrimaryTabButton>
    )}
  />
)
