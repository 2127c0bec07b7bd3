/*
 * Draws a pressable tag for each preset, with the active one toggled on. It keeps no state: a
 * press reports the index of the preset, and the parent turns that into sets and passes back the
 * index that matches them.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { LabelSmallText } from '#/theme/Text'
import { Tag } from '#/ui/chips/Tag'
import { PRESETS } from './presets'

interface PerMovementProps {
  /** The preset that is on; -1 for none. */
  initialIndex?: number
  onIndexChange: (index: number) => void
}

/** Sets the same number of sets for each exercise at one press. */
export const PerMovement = ({ initialIndex = -1, onIndexChange }: PerMovementProps) => (
  <View style={styles.column}>
    <LabelSmallText semanticColor="onSurfaceVariant">PER MOVEMENT</LabelSmallText>
    <View style={styles.tags}>
      {PRESETS.map((sets, index) => {
        // An `initialIndex` of -1 equals no index, which leaves every tag off.
        const isOn = index === initialIndex
        return (
          <Tag
            key={sets}
            state={isOn ? 'toggleOn' : 'toggleOff'}
            aria-pressed={isOn}
            onPress={() => onIndexChange(index)}
          >
            {sets} sets
          </Tag>
        )
      })}
    </View>
  </View>
)

const styles = StyleSheet.create({
  column: { gap: spacing.s },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
})
