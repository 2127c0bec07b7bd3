import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import Animated, { LinearTransition } from 'react-native-reanimated'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { spacing } from '#/theme/spacing'
import { FadeTransitionView } from '../FadeTransitionView'
import { MorphingButton } from './MorphingButton'

export interface MorphingButtonItem {
  /** Different for every item of the list. */
  label: string
  icon: IconName
  iconVariant?: IconVariant
  /** Shown below the row while the item is selected. */
  component?: ReactNode
}

/** A row of tiles, of which one at a time opens its panel. */
export function MorphingButtonList({ data }: { data: readonly MorphingButtonItem[] }) {
  const [selected, setSelected] = useState<string>()
  const open = data.find(({ label }) => label === selected)
  return (
    <View style={{ gap: spacing.s }}>
      <Animated.View layout={LinearTransition} style={{ flexDirection: 'row', gap: spacing.s }}>
        {data.map(({ label, icon, iconVariant }) => (
          <MorphingButton
            key={label}
            icon={icon}
            iconVariant={iconVariant}
            isExpanded={selected !== undefined}
            isSelected={label === selected}
            onPress={() => setSelected(label === selected ? undefined : label)}
          >
            {label}
          </MorphingButton>
        ))}
      </Animated.View>
      {open?.component && <FadeTransitionView key={open.label}>{open.component}</FadeTransitionView>}
    </View>
  )
}
