import { StyleSheet } from 'react-native'
import { useTypedSelector } from '#/state/store'
import { LoadingView } from './LoadingView'
import { AboveModals } from './platform/AboveModals'

/** Covers everything while an operation shows the loading overlay. `title` stands in for one that it doesn't give. */
export function LoadingSplash({ title = '' }: { title?: string }) {
  const { showLoading, loadingTitle } = useTypedSelector(state => state.globalUI)
  if (!showLoading) return null
  return (
    <AboveModals>
      <LoadingView text={loadingTitle || title} style={styles.cover} />
    </AboveModals>
  )
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1000 } })
