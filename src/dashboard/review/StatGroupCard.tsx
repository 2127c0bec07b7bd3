/*
 * Shows a movement's training volume as a stack of cards, one for each kind of figure, with the
 * hypertrophy, strength and peaking values side by side. VolumeStats walks the `stats` table,
 * whose keys are the card titles and whose functions turn a block's landmarks into text.
 * StatGroupCard only lays out the finished strings.
 */
import { StyleSheet, View } from 'react-native'
import type { VolumeBlockType, VolumeLandmarks } from '#/model/types'
import { useBlockColors } from '#/program/week/useBlockType'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText2, LabelMediumText } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { wordWidth } from '#/ui/layout/wordWidth'

interface Item {
  /**
   * Also the React key, so it must be unique within a card.
   */
  label: string
  color: string
  value: string
}

/** Three values side by side. */
const StatGroupCard = ({ title, items }: { title: string; items: readonly Item[] }) => (
  <MaterialCard gap="s">
    <BodyText2>{title}</BodyText2>
    <View style={styles.items}>
      {items.map(({ label, color, value }) => (
        <View key={label} style={[styles.item, { minWidth: wordWidth() }]}>
          <BodyText1>{value}</BodyText1>
          <LabelMediumText style={{ color }}>{label}</LabelMediumText>
        </View>
      ))}
    </View>
  </MaterialCard>
)

type Landmarks = Partial<VolumeLandmarks>
export type ShownVolume = Partial<Record<VolumeBlockType, Landmarks>>

/**
 * The order counts: an accessory gets the first entry alone. With neither landmark known, that
 * entry still gives the bare slash.
 */
const stats = {
  'MEV / MRV': ({ MEV, MRV }: Landmarks) => `${MEV ?? ''} / ${MRV ?? ''}`,
  // Only undefined is blank; a frequency of 0 reads '0x'.
  Frequency: ({ freq }: Landmarks) => (freq === undefined ? '' : `${freq}x`),
  Periodization: ({ periodization }: Landmarks) => periodization ?? '',
}

/** A movement's volume in the blocks of a program. Accessories only have their weekly sets. */
export function VolumeStats({ volumeData, isAccessory }: { volumeData: ShownVolume; isAccessory?: boolean }) {
  const { hypertrophyON, strengthOn, peakingOn } = useBlockColors()
  // Gives the columns their order. A block that is missing from volumeData keeps its column, with
  // empty landmarks.
  const blocks = [
    ['hypertrophy', 'Hypertrophy', hypertrophyON],
    ['strength', 'Strength', strengthOn],
    ['peaking', 'Peaking', peakingOn],
  ] as const
  return Object.entries(stats)
    .slice(0, isAccessory ? 1 : undefined)
    .map(([title, describe]) => (
      <StatGroupCard
        key={title}
        title={title}
        items={blocks.map(([block, label, color]) => ({
          label,
          color,
          value: describe(volumeData[block] ?? {}),
        }))}
      />
    ))
}

const styles = StyleSheet.create({
  items: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  item: { flex: 1, gap: spacing.xs },
})
