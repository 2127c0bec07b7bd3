/*
 * Offers to enter the missing meet results or to go on without them. Both items only call their
 * handlers, so closing the sheet is up to the owner, which can do it by moving on to another
 * question.
 */
import { MenuItem } from '#/ui/menus/MenuItem'
import { AnimatedBottomSheet } from '#/ui/sheets/AnimatedBottomSheet'

interface MeetDayNotCompleteBottomSheetProps {
  isVisible: boolean
  onClose: () => void
  onEnterPress: () => void
  onSkipPress: () => void
}

export const MeetDayNotCompleteBottomSheet = ({
  onEnterPress,
  onSkipPress,
  ...sheet
}: MeetDayNotCompleteBottomSheetProps) => (
  <AnimatedBottomSheet
    {...sheet}
    title="Meet Day Not Complete"
    subTitle="You have not completed your meet day results yet. Would you like to do that now?"
  >
    <MenuItem onPress={onEnterPress}>Enter meet day results</MenuItem>
    <MenuItem semanticColor="error" onPress={onSkipPress}>
      Skip entering meet day results
    </MenuItem>
  </AnimatedBottomSheet>
)
