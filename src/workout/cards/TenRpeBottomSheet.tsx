import { InfoSheetContent, InfoSheetText } from '#/training/dayCard/InfoSheet'
import { AnimatedBottomSheet } from '#/ui/sheets/AnimatedBottomSheet'

/** Explains a set at maximum effort. */
export const TenRpeBottomSheet = (sheet: { isVisible: boolean; onClose: () => void }) => (
  <AnimatedBottomSheet {...sheet} title="10 RPE">
    <InfoSheetContent>
      <InfoSheetText>
        A set at RPE 10 is all you have today: not one more rep, not one more plate. What you choose to put on
        the bar matters, because this set shows what the block has built, and your next loads follow from it.
      </InfoSheetText>
      <InfoSheetText>
        Have a goal for this week from the first day of the block. Every session before it is then a step
        towards a number that you know.
      </InfoSheetText>
      <InfoSheetText>
        Start from your current max. Choose a weight that projects slightly above it, or that beats the most
        reps you have done with it. Say your max is 400 lb. Three reps at RPE 10 are about 92% of a max, so
        365 lb for three match it, and 370 lb for three point slightly above it. Or, if 350 lb for four is
        your best, go for five.
      </InfoSheetText>
      <InfoSheetText>
        Let the warm-up sets judge the day. If they fly, keep to the plan or add a little. If they grind, take
        some weight off. Stay flexible: a good set with less on the bar is worth more than a missed rep.
      </InfoSheetText>
      <InfoSheetText>
        You can still change your mind during the set. Say you planned 370 lb for three, and the first one or
        two reps feel well under RPE 10. Rack the bar, treat the set as another warm-up, rest for a few
        minutes and take 380 lb.
      </InfoSheetText>
    </InfoSheetContent>
  </AnimatedBottomSheet>
)
