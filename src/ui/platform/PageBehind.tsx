import { useSyncExternalStore, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isPageCovered, onCoverChange } from './coveredPage'

/** A screen's own content, which Android's screen reader leaves out while a sheet lies over it. */
export function PageBehind({ children }: { children: ReactNode }) {
  const isCovered = useSyncExternalStore(onCoverChange, isPageCovered)
  return (
    <View style={styles.page} importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
