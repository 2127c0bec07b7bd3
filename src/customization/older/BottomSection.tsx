/*
 * Shows the chosen lift's name over its settings, which are split by when they take effect:
 * intensity changes the very next session, while NextBlock stands outside that group.
 */
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { HeaderText3 } from '#/theme/Text'
import { Settings } from '#/ui/settings/Settings'
import { useMovementContext } from './MovementProvider'
import { IntensityPreference } from './settings/IntensityPreference'
import { NextBlock } from './settings/NextBlock'

/** The settings of the chosen lift. */
export function BottomSection() {
  const { movementFullName } = useMovementContext()
  return (
    <View style={{ gap: spacing.l }}>
      <HeaderText3 role="heading">{movementFullName}</HeaderText3>
      <Settings title="IMMEDIATE PROGRAM CHANGES" description="Affects your very next training session.">
        <IntensityPreference />
      </Settings>
      <NextBlock />
    </View>
  )
}
