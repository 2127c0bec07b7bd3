/*
 * Asks three questions on powerbuilding whose answers together fill one record in the program
 * data. Each screen gets the stored record and an `answer` function from `usePowerbuildingFocus`,
 * shows a form for its own field, and submits only that part. The first two go on without naming a
 * screen, while the last one names the frequency question.
 */
import { createPowerbuildingFocus } from '#/model/detailsDefaults'
import type { UserProgramData } from '#/model/detailsTypes'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import {
  PowerbuildingDetailForm1,
  PowerbuildingDetailForm2,
  PowerbuildingDetailForm3,
  PowerbuildingDetailUiData1,
} from '#/questions/PowerbuildingDetailForms'
import { useStackNavigation } from '#/questions/useStackNavigation'

type Focus = UserProgramData['powerbuilding']

/** Three questions fill one record. */
function usePowerbuildingFocus() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  // Programs of before these questions lack the record.
  const focus: Partial<Focus> | undefined = useTypedSelector(
    ({ signUp }) => signUp.userProgramData.powerbuilding,
  )

  function answer(part: Partial<Focus>, nextScreen?: string) {
    // Later spreads win: defaults fill the gaps, stored answers replace them, and the new part
    // replaces both. Without `focus` in the middle, the second question would wipe out the first
    // one's answer.
    dispatch(updateProgramData({ powerbuilding: { ...createPowerbuildingFocus(), ...focus, ...part } }))
    goOn(nextScreen)
  }
  return { focus, answer }
}

/**
 * The form submits a value on its own scale, and subtracting the scale's minimum makes the stored
 * focus start at 0.
 */
export function PowerbuildingDetail1Screen() {
  const { focus, answer } = usePowerbuildingFocus()
  return (
    <PowerbuildingDetailForm1
      plFocus={focus?.plFocus}
      onSubmit={({ value }) => answer({ plFocus: value - PowerbuildingDetailUiData1.min })}
    />
  )
}

export function PowerbuildingDetail2Screen() {
  const { focus, answer } = usePowerbuildingFocus()
  return (
    <PowerbuildingDetailForm2
      upperFocus={focus?.upperFocus}
      onSubmit={({ selectedIndex }) => answer({ upperFocus: selectedIndex })}
    />
  )
}

export function PowerbuildingDetail3Screen() {
  const { focus, answer } = usePowerbuildingFocus()
  return (
    <PowerbuildingDetailForm3
      lowerFocus={focus?.lowerFocus}
      onSubmit={({ selectedIndex }) =>
        answer({ lowerFocus: selectedIndex }, 'FrequencyPreferencePowerbuildingScreen')
      }
    />
  )
}
