import { Portal } from 'react-native-paper'
import { useNoWayBack } from '../platform/useBackButton'
import { MaterialActivityIndicator, type ActivityIndicatorProps } from './MaterialActivityIndicator'

/** Covers the whole app, wherever on a screen it is placed. */
export function MaterialLoadingOverlay(props: ActivityIndicatorProps) {
  useNoWayBack()
  return (
    <Portal>
      <MaterialActivityIndicator {...props} />
    </Portal>
  )
}
