/*
 * Shows a back arrow that goes back in the navigation unless the caller handles the press.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { TransparentButton } from '../buttons/TransparentButton'

/** Stands at its parent's left edge. */
export function OldBackButton({ onBackPress }: { onBackPress?: () => void }) {
  // The hook runs even when onBackPress is given, so the button needs a navigation context around
  // it in either case. onBackPress replaces goBack; it isn't called in addition.
  const navigation = useNavigation()
  return (
    <TransparentButton
      accessibilityLabel="Back"
      onPress={onBackPress ?? (() => navigation.goBack())}
      style={styles.edge}
    >
      <SvgIcon type="arrow-left" semanticColor="white" />
    </TransparentButton>
  )
}

/**
 * Top and bottom at 0 stretch the button over the parent's height, so the arrow is centred
 * vertically.
 */
const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, top: 0, bottom: 0, justifyContent: 'center' },
})
