import { StyleSheet, View } from 'react-native'
import { ProtocolsSetDataProvider } from '#/program/slots/ProtocolsSetDataProvider'
import { spacing } from '#/theme/spacing'
import { ProtocolSet } from './ProtocolSet'

/** How a slot's sets are made up. Needs a `BlockPreferencesProvider` and an `AdjustmentSelectorProvider` around it. */
export const Protocols = () => (
  <View style={styles.column}>
    <ProtocolsSetDataProvider orvaneSet="topSet">
      <ProtocolSet />
    </ProtocolsSetDataProvider>
    <ProtocolsSetDataProvider orvaneSet="workSet" isCheckDisabled>
      <ProtocolSet />
    </ProtocolsSetDataProvider>
    <ProtocolsSetDataProvider orvaneSet="lastSet">
      <ProtocolSet notCustomizable />
    </ProtocolsSetDataProvider>
  </View>
)

const styles = StyleSheet.create({ column: { gap: spacing.s } })
