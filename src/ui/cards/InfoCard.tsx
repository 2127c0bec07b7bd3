import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeaderText3, LabelLargeText } from '#/theme/Text'
import { IconOrElement, type IconSource } from '../IconOrElement'
import { Spacer } from '../layout/Spacer'

interface InfoCardProps {
  icon?: IconSource
  title: ReactNode
  value: ReactNode
  suffix?: ReactNode
}

/** A figure with what it measures. */
export function InfoCard({ icon, title, value, suffix }: InfoCardProps) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.card, { backgroundColor: colors.surfaceContainerHighest }]}>
      <View style={[styles.line, { alignItems: 'center' }]}>
        <IconOrElement icon={icon} semanticColor="onSurfaceVariant" strokeWidth={1.25} />
        <Spacer width="xs" />
        <LabelLargeText semanticColor="onSurfaceVariant">{title}</LabelLargeText>
      </View>
      <View style={[styles.line, { alignItems: 'flex-end' }]}>
        <HeaderText3>{value}</HeaderText3>
        <Spacer width="xs" />
        <LabelLargeText style={{ marginBottom: 2 }}>{suffix}</LabelLargeText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: 12,
    paddingVertical: spacing.m,
    paddingHorizontal: spacing.s,
    gap: spacing.xs,
  },
  line: { flexDirection: 'row' },
})
