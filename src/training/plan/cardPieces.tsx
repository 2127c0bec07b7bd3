import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText3, LabelMediumText, Text } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'

// What the cards of a training day are made of.

export const ExerciseCard = ({ children }: { children: ReactNode }) => (
  <MaterialCard noShadow gap="sm" backgroundColor="surfaceContainerHigh">
    {children}
  </MaterialCard>
)

export const Divider = () => <HorizontalLine thickness={1} semanticColor="outlineVariant" />

/** An exercise's name, below it how many sets it has. */
export const Header = ({ title, children }: { title: string; children?: string }) => (
  <View>
    <Text role="heading" variant="SettingsTitle">
      {title}
    </Text>
    {children && (
      <Text variant="SettingsTitle" semanticColor="onSurfaceVariant" style={styles.count}>
        {children}
      </Text>
    )}
  </View>
)

/** "Total sets: 3 sets" */
export const FooterText = ({ caption, value }: { caption: string; value: string | number }) => (
  <BodyText3 semanticColor="onSurfaceVariant">
    {`${caption}: `}
    <BodyText3>{value}</BodyText3>
  </BodyText3>
)

/** The number of a set. */
export function SetLabel({ children }: { children: string | number }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.label, { backgroundColor: colors.surfaceDim }]}>
      <LabelMediumText>{children}</LabelMediumText>
    </View>
  )
}

export const NoPerformanceText = () => <BodyText3>Performance wasn't logged.</BodyText3>

const styles = StyleSheet.create({
  count: { fontSize: 14 },
  label: {
    minWidth: 20,
    minHeight: 20,
    paddingHorizontal: spacing.xs,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
