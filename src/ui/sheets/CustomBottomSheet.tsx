import { StyleSheet, View } from 'react-native'
import { Sheet, type SheetProps } from '../platform/Sheet'

interface CustomBottomSheetProps extends Omit<SheetProps, 'isOpen' | 'header'> {
  /** 0 for a sheet that is open from the start. */
  index?: number
}

/** A sheet with a handle and no ground of its own: its content brings one. */
export const CustomBottomSheet = ({ index = -1, ...sheet }: CustomBottomSheetProps) => (
  <Sheet {...sheet} isOpen={index >= 0} header={<View style={styles.handle} />} />
)

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: 100,
    height: 6,
    borderRadius: 4,
    marginBottom: 5,
    backgroundColor: '#ccc',
  },
})
