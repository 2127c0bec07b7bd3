import { useEffect, useState, type ComponentType, type ReactElement } from 'react'
import {
  SquatHypertrophyFrequencyMenuItem,
  SquatPeakingFrequencyMenuItem,
  SquatStrengthFrequencyMenuItem,
} from '#/customization/older/frequency/SquatFrequencyMenuItems'
import { CurrentVolumeProvider } from '#/customization/older/volume/CurrentVolumeProvider'
import type { ProgramDialogProps } from '#/customization/program/ReplaceProgramDialog'
import { FreshStartDialog, ModifyIntensityDialog } from '#/customization/program/resetDialogs'
import { openScreen } from '#/navigation/openScreen'
import { whenShown } from '#/navigation/whenShown'
import { HeaderText4 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'

const screens = [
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
  'Preview Workout',
  'MicrocyclesScreen',
  'TrainingSplit',
] as const

const dialogs = { FreshStartDialog, ModifyIntensityDialog }

/** What no button of the app opens. `leaveFor` shows the app with something over it. */
export const HiddenScreens = ({ leaveFor }: { leaveFor: (over: ReactElement) => void }) => (
  <>
    <HeaderText4>Screens without a button</HeaderText4>
    {screens.map(name => (
      <Button key={name} variant="secondary" size="small" onPress={() => leaveFor(<Opened name={name} />)}>
        {name}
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
    <CurrentVolumeProvider>
      <SquatHypertrophyFrequencyMenuItem />
      <SquatStrengthFrequencyMenuItem />
      <SquatPeakingFrequencyMenuItem />
    </CurrentVolumeProvider>
  </>
)

function Opened({ name }: { name: (typeof screens)[number] }) {
  useEffect(() => whenShown('AfterAuthStack', () => openScreen(name)), [name])
  return null
}

function OpenedDialog({ dialog: ProgramDialog }: { dialog: ComponentType<ProgramDialogProps> }) {
  const [isVisible, setVisible] = useState(true)
  return <ProgramDialog isVisible={isVisible} onClose={() => setVisible(false)} />
}
