/*
 * Holds the parts from which a checkpoint page is built: the card, its padded content, the picture
 * on top and small tiles with a figure. Colours come from the theme at each render, so they stand
 * inline beside the fixed styles.
 */
import type { ReactNode } from 'react'
import { Image, StyleSheet, View, type ImageProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelMediumText, Text } from '#/theme/Text'

export function CheckpointCard({ children }: { children: ReactNode }) {
  const { surfaceContainerHighest } = useAppTheme().colors
  return <View style={[styles.card, { backgroundColor: surfaceContainerHighest }]}>{children}</View>
}

export const CheckpointCardContent = ({ children }: { children: ReactNode }) => (
  <View style={styles.content}>{children}</View>
)

/** Lies at the card's top; its place has the picture's proportions. */
export const CheckpointCardImage = ({ ratio, style, ...image }: ImageProps & { ratio: number }) => (
  <Image {...image} style={[styles.image, { aspectRatio: ratio }, style]} />
)

/**
 * The value is text and shown as it is, so a sign such as the plus in "+22.5" has to be part of
 * it.
 */
interface CheckpointInfoCardProps {
  value: string
  unit: string
  label: string
}

/**
 * The no-break space keeps value and unit on one line when a tile gets narrow.
 */
export function CheckpointInfoCard({ value, unit, label }: CheckpointInfoCardProps) {
  const { surfaceContainer } = useAppTheme().colors
  return (
    <View style={[styles.tile, { backgroundColor: surfaceContainer }]}>
      <Text style={styles.value}>
        {`${value}\u00A0`}
        <Text style={styles.unit}>{unit}</Text>
      </Text>
      <LabelMediumText semanticColor="onSurfaceVariant">{label}</LabelMediumText>
    </View>
  )
}

/**
 * Three tiles at a minimum of 30% take 90% of the row and leave the rest for the gaps; flexGrow
 * then fills what is left over.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 18 },
  content: { paddingVertical: spacing.l, paddingHorizontal: spacing.m, gap: spacing.m },
  image: {
    width: '100%',
    height: 'auto',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  // Three share a row, unless their values have no room side by side: then they wrap.
  tile: { flexGrow: 1, minWidth: '30%', alignItems: 'center', padding: spacing.s, borderRadius: 8 },
  value: { fontSize: 20, fontWeight: '600' },
  unit: { fontSize: 15, fontWeight: '500' },
})
