/*
 * Lets the lifter change the intensity of the running program. The choice lives in local state
 * until the button is pressed, since applying it costs the current program. Then confirmChange
 * asks twice, and only two confirmations dispatch updateIntensity with the position of the
 * selected option.
 */
import { useState } from 'react'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateIntensity } from '#/program/making/programChanges'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { Footer } from '#/ui/layout/Footer'
import type { StepProps } from '../flow/LegacyStack'
import { InfoDrawer } from '../kit/InfoDrawer'
import { MainWrapper, StyledCtaButton, StyledPadding, StyledSectionHeader } from '../kit/page'
import { tints } from './optionItems'
import { UserIntensityItem } from './UserIntensityItem'

/** The stored answer is a position in this list. */
const options = [
  {
    iconColor: tints.blue,
    title: 'Low Intensity / High Volume',
    emphaticText: 'Longer Workout Duration',
    description: 'Most sets are sub 6 - RPE 6,\nAverage 70% relative intensity,\nAverage time: 2-2.5 hours',
  },
  {
    iconColor: tints.purple,
    title: 'Moderate Intensity / Moderate Volume',
    emphaticText: 'Recommended',
    description: 'Lots of RPE 7 work,\nAverage relative intensity: 75%,\nAverage time: 1.5-2 hours',
  },
  {
    iconColor: tints.pink,
    title: 'High Intensity / Low Volume',
    emphaticText: 'Shorter Duration',
    description: 'Most sets are RPE 7-7.5,\nAverage relative Intensity: 80%,\nAverage time: 1-1.5 hours',
  },
]

const EXPLANATION = `This question helps us understand how you like to consume workout stress. If you choose a high intensity option we will lower baseline volume but ramp up the intensity or the opposite if you select low intensity.

We recommend that you try moderate volume first if this is your first time using the App.`

/**
 * The position of the confirming button in both alerts below. The destructive button has to stay
 * first in each list, or another answer would count as consent.
 */
const CONFIRMED = 0

/** The running program is lost, so the lifter is asked twice. */
async function confirmChange(): Promise<boolean> {
  const first = await showAlert(
    'Warning',
    'This will delete your current training program and you will lose previous completed training days.',
    [
      { text: 'Change intensity preference', style: 'destructive' },
      { text: 'Cancel', style: 'cancel' },
    ],
  )
  // Anything but the first button ends it here, so Cancel, at position 1, never brings up the
  // second warning.
  if (first !== CONFIRMED) return false
  const second = await showAlert(
    'Warning',
    'Are you sure you want to change your style – this will overwrite past workouts so be sure you want to change before proceeding.',
    [
      { text: 'Update Intensity', style: 'destructive' },
      { text: 'Cancel', style: 'cancel' },
    ],
  )
  return second === CONFIRMED
}

export default function UserIntensitySettings({ header }: StepProps) {
  const dispatch = useAppDispatch()
  // Without program data or a stored intensity this falls back to 0, the low intensity option,
  // which is then shown as selected.
  const current = useTypedSelector(state => selectProgramData(state)?.intensity ?? 0)
  // useState takes current only on the first render, so a later change in the store doesn't move
  // the selection.
  const [selected, setSelected] = useState(current)
  // The && stops at false, so a cancelled alert dispatches nothing and the selection stays as it
  // was on the page.
  const updateProgram = async () => (await confirmChange()) && dispatch(updateIntensity(selected))
  // The button is enabled only for a real change: with 1 stored, option 1 leaves it disabled while
  // 0 or 2 enables it.
  return (
    <>
      {header}
      <MainWrapper>
        <StyledSectionHeader icon={<InfoDrawer>{EXPLANATION}</InfoDrawer>}>
          What is your intensity preference?
        </StyledSectionHeader>
        <StyledPadding />
        {options.map((option, index) => (
          <UserIntensityItem
            key={option.title}
            {...option}
            isSelected={selected === index}
            onPress={() => setSelected(index)}
          />
        ))}
      </MainWrapper>
      <Footer>
        <StyledCtaButton isDisabled={selected === current} onPress={() => void updateProgram()}>
          UPDATE PROGRAM
        </StyledCtaButton>
      </Footer>
    </>
  )
}
