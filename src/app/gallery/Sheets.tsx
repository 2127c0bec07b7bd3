/*
 * Opens the bottom sheets one by one and records what they report. There are two ways to open
 * them: some are called through a ref, while others follow a single state value and are visible
 * when it names them. Both kinds append their events to one line of text, which a test can read by
 * its testID. The sheets stay in the tree while closed, so the refs have something to point at.
 */
import { useRef, useState } from 'react'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Column } from '#/ui/layout/Column'
import { ExplainerSheet as OldExplainerSheet } from '#/ui/legacy/ExplainerSheet'
import { MenuItem } from '#/ui/menus/MenuItem'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { AnimatedBottomSheet } from '#/ui/sheets/AnimatedBottomSheet'
import { CustomBottomSheet } from '#/ui/sheets/CustomBottomSheet'
import { ExplainerSheet } from '#/ui/sheets/ExplainerSheet'
import { FullScreenBottomSheet, type FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { FullScreenBottomSheetTitle } from '#/ui/sheets/FullScreenBottomSheetTitle'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { OldMaterialBottomSheet } from '#/ui/sheets/OldMaterialBottomSheet'
import { Sample } from './Sample'

const exercises = ['Squat', 'Pause squat', 'Front squat', 'Leg press', 'Split squat']
/**
 * Repeats the exercises as often as needed: row 7 takes 7 % 5 = 2, Front squat. The position can
 * serve as the key because the rows are never reordered. Counts of 2 to 4 make a short sheet, 20
 * and 30 a long one to scroll.
 */
const rows = (count: number) =>
  Array.from({ length: count }, (_, index) => (
    <MenuItem key={index} leftComponent="dumbbell" onPress={() => {}}>
      {exercises[index % exercises.length]}
    </MenuItem>
  ))

/**
 * Names the sheets that are opened through isVisible; null means that none of them is. A new sheet
 * of this kind needs a name here, an opener that sets it and a comparison in its isVisible.
 */
type Opened = 'animated' | 'animatedLong' | 'old' | 'oldExplainer' | null

export function Sheets() {
  // This ref and the next four give access to expand. Before the sheet is mounted a ref is null,
  // and the optional call in the opener then does nothing.
  const short = useRef<SheetHandle>(null)
  const long = useRef<SheetHandle>(null)
  const fixed = useRef<SheetHandle>(null)
  const explainer = useRef<SheetHandle>(null)
  const custom = useRef<SheetHandle>(null)
  // The full-screen sheet has a handle type of its own, opened with present instead of expand.
  const full = useRef<FullScreenSheetHandle>(null)
  // One value for four sheets, so opening one of them hides whichever was open before.
  const [opened, setOpened] = useState<Opened>(null)
  // Grows for as long as the section is mounted and isn't cleared between sheets, so a test sees
  // the events of earlier sheets too.
  const [events, setEvents] = useState<string[]>([])
  // Adds to the latest list, not the rendered one. Two events from the same gesture, such as a
  // backdrop press and the close after it, would otherwise overwrite each other.
  const report = (event: string) => setEvents(before => [...before, event])
  // For the sheets opened by state. Reporting isn't enough for them: isVisible stays true until
  // opened changes, so this also sets it to null. The sheets opened by ref only report.
  const hide = () => {
    report('close')
    setOpened(null)
  }

  // The events differ by sheet: the full-screen one reports "dismiss", and OldMaterialBottomSheet
  // adds "backdrop" for a press beside it, a handler that records but doesn't hide anything.
  return (
    <Sample of="Sheets, and what they report" style={{ gap: 8 }}>
      <Opener onPress={() => short.current?.expand()}>ModalBottomSheet</Opener>
      <Opener onPress={() => long.current?.expand()}>ModalBottomSheet, long</Opener>
      <Opener onPress={() => fixed.current?.expand()}>ModalBottomSheet, 80%</Opener>
      <Opener onPress={() => explainer.current?.expand()}>ExplainerSheet</Opener>
      <Opener onPress={() => setOpened('animated')}>AnimatedBottomSheet</Opener>
      <Opener onPress={() => setOpened('animatedLong')}>AnimatedBottomSheet, long</Opener>
      <Opener onPress={() => setOpened('old')}>OldMaterialBottomSheet</Opener>
      <Opener onPress={() => setOpened('oldExplainer')}>ExplainerSheet, legacy</Opener>
      <Opener onPress={() => full.current?.present()}>FullScreenBottomSheet</Opener>
      <Opener onPress={() => custom.current?.expand()}>CustomBottomSheet</Opener>
      <LabelMediumText testID="events">{events.join(' ')}</LabelMediumText>

      <ModalBottomSheet
        ref={short}
        icon="dumbbell"
        title="Swap exercise"
        subtitle="For the rest of this block"
        onClose={() => report('close')}
      >
        {rows(3)}
      </ModalBottomSheet>
      <ModalBottomSheet ref={long} title="Exercises" fullWidthTitleSeparator onClose={() => report('close')}>
        {rows(30)}
      </ModalBottomSheet>
      <ModalBottomSheet
        ref={fixed}
        snapPoints={['80%']}
        header={<BodyText1 textAlign="center">A header that stays</BodyText1>}
        onClose={() => report('close')}
      >
        {rows(2)}
      </ModalBottomSheet>
      <ExplainerSheet ref={explainer} title="RPE" onClose={() => report('close')}>
        How hard a set felt, from 1 to 10. At 8 you could have done two more.
      </ExplainerSheet>
      <AnimatedBottomSheet
        isVisible={opened === 'animated'}
        onClose={hide}
        title="Rest"
        subTitle="Two minutes between sets"
      >
        <BodyText1>Drag me down, anywhere.</BodyText1>
        {rows(4)}
      </AnimatedBottomSheet>
      <AnimatedBottomSheet isVisible={opened === 'animatedLong'} onClose={hide} title="History">
        {rows(30)}
      </AnimatedBottomSheet>
      <OldMaterialBottomSheet
        isVisible={opened === 'old'}
        onClose={hide}
        onBackDropPress={() => report('backdrop')}
        title="Days per week"
        subTitle="How often you train"
      >
        {rows(4)}
      </OldMaterialBottomSheet>
      <OldExplainerSheet
        isVisible={opened === 'oldExplainer'}
        onClose={hide}
        title="Volume"
        subTitle="What it means"
      >
        All the sets of a week that bring a muscle forward.
      </OldExplainerSheet>
      <FullScreenBottomSheet
        ref={full}
        title={<FullScreenBottomSheetTitle icon="battery-2">Readiness</FullScreenBottomSheetTitle>}
        onDismiss={() => report('dismiss')}
      >
        <Column>{rows(20)}</Column>
      </FullScreenBottomSheet>
      <CustomBottomSheet ref={custom} onClose={() => report('close')}>
        <BodyText1 semanticColor="white">Content on no ground</BodyText1>
      </CustomBottomSheet>
    </Sample>
  )
}

/**
 * Keeps the ten buttons alike. A const isn't usable before its line has run, but Sheets reads this
 * one only when it renders, after the module has loaded.
 */
const Opener = ({ onPress, children }: { onPress: () => void; children: string }) => (
  <Button variant="tonal" size="medium" onPress={onPress}>
    {children}
  </Button>
)
