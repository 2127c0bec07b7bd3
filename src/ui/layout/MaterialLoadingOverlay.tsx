import { Portal } from 'react-native-paper'
import { MaterialActivityIndicator, type ActivityIndicatorProps } from './MaterialActivityIndicator'

/** Covers the whole app, wherever on a screen it is placed. */
export const MaterialLoadingOverlay = (props: ActivityIndicatorProps) => (
  <Portal>
    <MaterialActivityIndicator {...props} />
  </Portal>
)
