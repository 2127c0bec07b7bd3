import { AnimatedBottomSheet } from '#/ui/sheets/AnimatedBottomSheet'
import { InfoSheetContent, InfoSheetText } from './InfoSheet'

/** Explains a day of recovery. */
export const RasBottomSheet = (sheet: { isVisible: boolean; onClose: () => void }) => (
  <AnimatedBottomSheet {...sheet} title="Recovery Adaptive Strategies">
    <InfoSheetContent>
      <InfoSheetText>
        Recovery adaptive strategies are things you do on purpose to bring fatigue down and be ready sooner.
        Passive ones let the body rest: a nap, a massage, a warm bath. Active ones keep it moving without
        tiring it: an easy walk, light cycling, some mobility work.
      </InfoSheetText>
      <InfoSheetText>
        They are the last few percent. Training within your volume landmarks, sleeping enough and eating
        enough come first, and no ice bath makes up for them. Use these strategies when they pay off most:
        during a deload, in a taper, or on days when your readiness is very low.
      </InfoSheetText>
    </InfoSheetContent>
  </AnimatedBottomSheet>
)
