/*
 * Draws a filled card: an icon and a title on the upper line, a large value with a smaller suffix
 * on the lower one. Colours are read from the theme at each render, while the measures stand in
 * the static styles at the end. The card takes `flex: 1`, so cards put next to each other in a row
 * share its width.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeaderText3, LabelLargeText } from '#/theme/Text'
import { IconOrElement, type IconSource } from '../IconOrElement'
import { Spacer } from '../layout/Spacer'
import { WholeWords } from '../selection/WholeWords'

interface InfoCardProps {
  icon?: IconSource
  title: string
  value: ReactNode
  /**
   * Left out, its text element and the spacer before it are still rendered, only empty.
   */
  suffix?: ReactNode
}

/** A figure with what it measures. */
export function InfoCard({ icon, title, value, suffix }: InfoCardProps) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.card, { backgroundColor: colors.surfaceContainerHighest }]}>
      <View style={[styles.line, styles.heading]}>
        <IconOrElement icon={icon} semanticColor="onSurfaceVariant" strokeWidth={1.25} />
        <Spacer width="xs" />
        <View style={styles.title}>
          <WholeWords variant="LabelLarge" semanticColor="onSurfaceVariant">
            {title}
          </WholeWords>
        </View>
      </View>
      <View style={[styles.line, styles.figure]}>
        <HeaderText3>{value}</HeaderText3>
        <Spacer width="xs" />
        <LabelLargeText style={{ marginBottom: 2 }}>{suffix}</LabelLargeText>
      </View>
    </View>
  )
}

/**
 * The title takes the width that the icon leaves, so a long one breaks inside the card. The figure
 * may wrap, which lets the suffix drop below a long value.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: 12,
    paddingVertical: spacing.m,
    paddingHorizontal: spacing.s,
    gap: spacing.xs,
  },
  line: { flexDirection: 'row' },
  heading: { minHeight: 24, alignItems: 'center' }, // figures side by side stand in one line whatever their icons
  title: { flex: 1 },
  figure: { flexWrap: 'wrap', alignItems: 'flex-end' },
})
