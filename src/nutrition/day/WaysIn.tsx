/*
 * Offers a row of buttons, one for each way to log a food, and opens the matching screen with the
 * day that is shown. The buttons come from one constant list, so another way in needs only another
 * entry there.
 */
import { StyleSheet, View } from 'react-native'
import { openScreen } from '#/navigation/openScreen'
import type { IconName } from '#/theme/icons/icons'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'

/**
 * `as const` keeps the screen names as literals for openScreen, while `satisfies` still checks
 * each icon. The screen name is also the button's key and must stay unique.
 */
const ways = [
  { label: 'Search', icon: 'search', screen: 'Food you consumed' },
  { label: 'Scan', icon: 'barcode', screen: 'BarcodeScannerScreen' },
  { label: 'Say it', icon: 'mic', screen: 'Voice Input Ai to Add' },
] as const satisfies readonly { label: string; icon: IconName; screen: string }[]

/** On a day without food: how to log some. */
export const WaysIn = ({ currentDate }: { currentDate: number }) => (
  <View style={styles.invitation}>
    <BodyText1 textAlign="center">What did you eat?</BodyText1>
    <View style={styles.ways}>
      {ways.map(({ label, icon, screen }) => (
        <Button
          key={screen}
          variant="secondary"
          size="medium"
          leftIcon={icon}
          onPress={() => openScreen(screen, { currentDate, isFasting: false })}
        >
          {label}
        </Button>
      ))}
    </View>
  </View>
)

const styles = StyleSheet.create({
  invitation: { gap: spacing.s, paddingVertical: spacing.s },
  ways: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.s },
})
