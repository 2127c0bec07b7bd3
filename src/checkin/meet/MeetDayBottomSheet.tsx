/*
 * Shows fixed advice for the day of the meet in a bottom sheet that its owner opens and closes.
 */
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { AnimatedBottomSheet } from '#/ui/sheets/AnimatedBottomSheet'

/**
 * Shown in this order. The texts serve as React keys as well, so each has to be different.
 */
const paragraphs = [
  'Welcome to your big day! Now is the time to put all your hard work together and perform the best Squat, Bench and Deadlift you can.',
  'The suggested attempts are based on your progress throughout the program but use your best judgement, especially when warming up, to pick your third, and heaviest attempt.',
  'If you would like to pick your third attempt but have our AI suggest your first and second attempts then simply adjust the estimated max.',
  'We highly recommend that you keep a hard copy of all your attempts should your device or the app be unavailable to you during your meet.',
]

/**
 * Holds no state: both props go to the sheet unchanged, and `isVisible` has to turn false in the
 * owner after `onClose`.
 */
export const MeetDayBottomSheet = (sheet: { isVisible: boolean; onClose: () => void }) => (
  <AnimatedBottomSheet {...sheet} title="Meet Day">
    <View style={{ gap: spacing.m }}>
      {paragraphs.map(text => (
        <BodyText1 key={text}>{text}</BodyText1>
      ))}
    </View>
  </AnimatedBottomSheet>
)
