import { StyleSheet } from 'react-native'
import { useTypedSelector } from '#/state/store'
import { LoadingView } from './LoadingView'
import { AboveModals } from './platform/AboveModals'
import { useNoWayBack } from './platform/useBackButton'

/** Covers everything while an operation shows the loading overlay. `title` stands in for one that it doesn't give. */
export function LoadingSplash({ title = '' }: { title?: string }) {
  const { showLoading, loadingTitle } = useTypedSelector(state => state.globalUI)
  return showLoading ? <Cover text={loadingTitle || title} /> : null
}

function Cover({ text }: { text: string }) {
  useNoWayBack()
  return (
    <AboveModals>
      <LoadingView text={text} style={styles.cover} />
    </AboveModals>
  )
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1000 } })
