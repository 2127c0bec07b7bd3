import { updateLiftingData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { openScreen } from '#/navigation/openScreen'
import { LiftingWeaknessForm } from '#/questions/LiftingWeaknessForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { changeProgram } from '../../changeProgram'

/** The last question of every program change. */
export function LiftingWeaknessScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const navigationFlow = useTypedSelector(({ signUp }) => signUp.navigationFlow)
  const { squat, bench, deadlift } = useTypedSelector(({ signUp }) => signUp.userLiftingData)
  return (
    <LiftingWeaknessForm
      squatWeakness={squat.weakness}
      benchWeakness={bench.weakness}
      deadliftWeakness={deadlift.weakness}
      onSubmit={async (squatWeakness, benchWeakness, deadliftWeakness) => {
        dispatch(
          updateLiftingData({
            squat: { ...squat, weakness: squatWeakness },
            bench: { ...bench, weakness: benchWeakness },
            deadlift: { ...deadlift, weakness: deadliftWeakness },
          }),
        )
        if (navigationFlow !== 'Change Program' && navigationFlow !== 'Fresh Start') return goOn()
        await dispatch(changeProgram())
        openScreen('DashboardTab')
      }}
    />
  )
}
