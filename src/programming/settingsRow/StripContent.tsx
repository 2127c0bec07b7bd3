/*
 * Lays out one control of the strip next to its icon, and can hold a control back until its name
 * has stood there for a moment. The wrapper swaps the placeholder for its children once per mount,
 * so a control that is mounted anew tells its name again.
 */
import { useEffect, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { FadeTransitionView } from '#/ui/FadeTransitionView'

/** A control of the strip behind the icon that stands for it. */
export const StripContent = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <FadeTransitionView style={styles.row}>
    <SvgIcon type={icon} variant="filled" size={20} semanticColor="labelPrimary" />
    <View style={styles.control}>{children}</View>
  </FadeTransitionView>
)

const TIME_TO_READ = 1000

/** Tells what a control sets before it shows. */
export function WithAnimatedPlaceholder({
  placeholder,
  children,
}: {
  placeholder: string
  children: ReactNode
}) {
  const [isRead, setRead] = useState(false)
  // A later change of `placeholder` does not start the wait again. The cleanup stops the timer
  // when the control is closed early.
  useEffect(() => {
    const timer = setTimeout(() => setRead(true), TIME_TO_READ)
    return () => clearTimeout(timer)
  }, [])
  if (!isRead) return <LabelLargeText textAlign="center">{placeholder}</LabelLargeText>
  // The children mount only now, so nothing in them measures or animates during the wait.
  return <Animated.View entering={FadeIn.delay(250)}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  control: { flex: 1 },
})
