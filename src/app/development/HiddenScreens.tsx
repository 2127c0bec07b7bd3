/*
 * Offers a button for each screen and dialog in its tables, along with some menu items that are
 * rendered in place. A press doesn't navigate at once: it hands an element to `leaveFor`, which
 * puts the app on the page, and that element does the opening once it is mounted. The entries'
 * functions therefore run when the app's navigator is there, not at the press.
 */
import { useEffect, useState, type ComponentType, type ReactElement } from 'react'
import {
  SquatHypertrophyFrequencyMenuItem,
  SquatPeakingFrequencyMenuItem,
  SquatStrengthFrequencyMenuItem,
} from '#/customization/older/frequency/SquatFrequencyMenuItems'
import { TrainingDaysPerWeekMenuItem } from '#/customization/older/frequency/TrainingDaysPerWeekMenuItem'
import { CurrentVolumeProvider } from '#/customization/older/volume/CurrentVolumeProvider'
import type { ProgramDialogProps } from '#/customization/program/ReplaceProgramDialog'
import { FreshStartDialog, ModifyIntensityDialog } from '#/customization/program/resetDialogs'
import { describeMovement } from '#/dashboard/review/programFacts'
import { openScreen } from '#/navigation/openScreen'
import { whenShown } from '#/navigation/whenShown'
import { selectProgram } from '#/program/documents/programDocuments'
import { Store } from '#/state/store'
import { HeaderText4 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'

/** Its title, and how it is opened. */
type HiddenScreen = readonly [title: string, open: () => void]

/**
 * The literal types are needed: as plain strings the names wouldn't be accepted as routes by
 * `openScreen`.
 */
const mainScreens = [
  'OldModifyGoalWeightStack',
  'OldModifyNutritionStack',
  'UpdateIntensityStack',
  'UpdateTrainingStack',
  'ProfileSettingsStack',
  'EmailSettingsStack',
  'PasswordSettingsStack',
  'NotificationsScreen',
  'Modify Meet Date',
  'CopyProgram',
  'FineTuneMacrosStack',
  'MicrocyclesScreen',
  'TrainingSplit',
  'FinalizeTrainingSplitFlowScreen',
] as const

/**
 * The names above open without parameters. The entries written out here need some, or lie inside
 * `DashboardTab`.
 */
const screens: readonly HiddenScreen[] = [
  ...mainScreens.map((name): HiddenScreen => [name, () => openScreen(name)]),
  ['Preview Workout', () => openScreen('Preview Workout', { preview: true })],
  ['ProgramReview', () => openScreen('DashboardTab', { screen: 'ProgramReview' })],
  ['Movement Overview', openSquatOverview],
]

/**
 * Reads the store when it is called, not when the list is drawn, so it gets the program as it is
 * by then. Without program details or volume data it opens nothing, and the app stays where it is.
 */
function openSquatOverview() {
  const { programDetails, volumeData } = selectProgram(Store.getState())
  if (!programDetails || !volumeData) return
  const { userLiftingData, userProgramData } = programDetails
  const movementDetails = describeMovement('squat', userLiftingData.squat, userProgramData.zandrelEngine)
  openScreen('DashboardTab', {
    screen: 'Movement Overview',
    params: { type: 'Squat', movementDetails, volumeData: volumeData.squat },
  })
}

/**
 * The keys serve as the buttons' titles, too.
 */
const dialogs = { FreshStartDialog, ModifyIntensityDialog }

/** What no button of the app opens. `leaveFor` shows the app with something over it. */
export const HiddenScreens = ({ leaveFor }: { leaveFor: (over: ReactElement) => void }) => (
  <>
    <HeaderText4>Screens without a button</HeaderText4>
    {screens.map(([title, open]) => (
      <Button key={title} variant="secondary" size="small" onPress={() => leaveFor(<Opened open={open} />)}>
        {title}
      </Button>
    ))}
    {Object.entries(dialogs).map(([name, dialog]) => (
      <Button
        key={name}
        variant="secondary"
        size="small"
        onPress={() => leaveFor(<OpenedDialog dialog={dialog} />)}
      >
        {name}
      </Button>
    ))}
    <TrainingDaysPerWeekMenuItem />
    <CurrentVolumeProvider>
      <SquatHypertrophyFrequencyMenuItem />
      <SquatStrengthFrequencyMenuItem />
      <SquatPeakingFrequencyMenuItem />
    </CurrentVolumeProvider>
  </>
)

/**
 * Draws nothing and is there for its effect, which waits for `AfterAuthStack`. What `whenShown`
 * returns becomes the effect's cleanup. `open` comes from a table outside the components, so it
 * keeps its identity and a rerender doesn't open the screen again.
 */
function Opened({ open }: { open: () => void }) {
  useEffect(() => whenShown('AfterAuthStack', open), [open])
  return null
}

/**
 * The prop is renamed with a capital because JSX takes a lower-case tag for a built-in element.
 * The dialog is visible from its first render; closing it hides it but leaves it mounted over the
 * app.
 */
function OpenedDialog({ dialog: ProgramDialog }: { dialog: ComponentType<ProgramDialogProps> }) {
  const [isVisible, setVisible] = useState(true)
  return <ProgramDialog isVisible={isVisible} onClose={() => setVisible(false)} />
}
