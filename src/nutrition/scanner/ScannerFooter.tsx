/*
 * Lays the scanner's answer and the button for going on over the bottom of the camera's picture.
 * The message picks one answer: the found food, a hint that scanning goes on, or an error. The
 * views marked as live stay mounted while their contents change, so that screen readers can
 * announce them.
 */
import { StyleSheet, View } from 'react-native'
import type { MeasuredFood } from '#/model/food'
import { spacing } from '#/theme/spacing'
import { Footer } from '#/ui/layout/Footer'
import { DoubleChevronButton } from './DoubleChevronButton'
import { ErrorMessage, ItemScannedMessage, ScanningMessage } from './messages'
import type { Message } from './scan'
import { ScannedItem } from './ScannedItem'

interface ScannerFooterProps {
  /**
   * Undefined means that nothing is being reported and the scanning hint shows.
   */
  message?: Message
  /**
   * Also the card's key, so a second food of the same kind still gets a new card.
   */
  count: number
  lastFood?: MeasuredFood
  onNext: () => void
}

/** Over the camera's picture: what was found last, and the way on with all that was found. */
export const ScannerFooter = ({ message, count, lastFood, onNext }: ScannerFooterProps) => (
  <View pointerEvents="box-none" style={styles.footer}>
    <Footer>
      <View aria-live="polite">{message === 'found' && <ItemScannedMessage />}</View>
      <View style={styles.row}>
        <View aria-live="polite" style={styles.answer}>
          {message === 'found' && lastFood && <ScannedItem key={count} food={lastFood} />}
          {message === undefined && <ScanningMessage />}
          {message === 'unknown' && <ErrorMessage>Error: Item Not Found</ErrorMessage>}
          {message === 'unreachable' && <ErrorMessage>Error: No Connection</ErrorMessage>}
        </View>
        <DoubleChevronButton count={count} isFound={message === 'found'} onPress={onNext} />
      </View>
    </Footer>
  </View>
)

/**
 * The answer takes the width that the button leaves, and both are aligned at the bottom.
 */
const styles = StyleSheet.create({
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s },
  answer: { flex: 1 },
})
