import { Image, StyleSheet, View } from 'react-native'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText3, BodyText2, Text } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { pictures } from '#/ui/pictures'
import { BlurLayer } from '#/ui/platform/BlurLayer'

interface MicrocycleProps {
  item: CustomTrainingSplit
  onPress: () => void
}

/** A training split's card. */
export function Microcycle({ item, onPress }: MicrocycleProps) {
  const { cornerRadius } = useAppTheme()
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={[styles.picture, { borderRadius: cornerRadius.M }]}>
        <Image source={pictures.microcycle} style={styles.image} />
        <CombinedFrequencyLabel>{[...item.combinedFrequency].join('/')}</CombinedFrequencyLabel>
      </View>
      <View style={styles.texts}>
        <BodyText2>{item.programName}</BodyText2>
        <BodyText3 semanticColor="labelSecondary">{item.daysPerWeek} Days/week</BodyText3>
      </View>
    </Touchable>
  )
}

/** How often squat, bench and deadlift come in a week. */
function CombinedFrequencyLabel({ children }: { children: string }) {
  const { cornerRadius } = useAppTheme()
  return (
    <View style={[styles.frequency, { borderRadius: cornerRadius.XXXS }]}>
      <BlurLayer style={StyleSheet.absoluteFill} />
      <Text style={styles.frequencyText}>{children}</Text>
    </View>
  )
}

const PICTURE = { width: 164, height: 100 }

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
  picture: { ...PICTURE, overflow: 'hidden' },
  image: PICTURE,
  texts: { flex: 1, minWidth: 120, gap: spacing.xs },
  frequency: {
    position: 'absolute',
    left: 10,
    bottom: 10,
    paddingHorizontal: 6,
    paddingVertical: 3,
    overflow: 'hidden',
  },
  frequencyText: { fontSize: 12, fontWeight: '700' },
})
