/*
 * Draws one block type as a card with its name, a selection mark and its current split. It keeps
 * no selection and handles no press: isSelected comes from the list around it and just picks the
 * icon. CurrentSplit is given the block alone, not a split.
 */
import { StyleSheet, View } from 'react-native'
import { orvaneBlockNiceName } from '#/engine/split/blockValues'
import type { BlockType } from '#/model/weekCode'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { CaptionText, HeaderText5 } from '#/theme/Text'
import { CurrentSplit } from '../blocks/BlockCard'

interface LegacyBlockCardProps {
  block: BlockType
  isSelected: boolean
}

/** A block type on the gradient of the legacy screens. */
export function LegacyBlockCard({ block, isSelected }: LegacyBlockCardProps) {
  const { colors, cornerRadius } = useAppTheme()
  // The ground passed to CurrentSplit names the card's own background colour, so the two have to
  // change together.
  return (
    <View
      style={[
        styles.card,
        {
          borderRadius: cornerRadius.XL,
          backgroundColor: colors.white70,
          borderColor: colors.tintMedium,
        },
      ]}
    >
      <View style={styles.title}>
        <HeaderText5 style={styles.name}>{orvaneBlockNiceName(block)}</HeaderText5>
        <SvgIcon type={isSelected ? 'check-rec' : 'unchecked'} semanticColor="labelTertiary" />
      </View>
      <CaptionText semanticColor="labelSecondary">CURRENT</CaptionText>
      <CurrentSplit block={block} ground="white70" />
    </View>
  )
}

/**
 * The name takes the free width, which keeps the icon at the far edge.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.sm, padding: spacing.m, borderWidth: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  name: { flex: 1 },
})
