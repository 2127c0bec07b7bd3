/*
 * Asks for the weak point of each lift, then either goes on with the questions or carries out a
 * program change. Submitting keeps the answer along with the current engine and updates the store.
 * The navigation flow then decides: Change Program and Fresh Start dispatch the change and open
 * the dashboard, other flows go to the next screen.
 */
import type { ZandrelEngine } from '#/model/detailsTypes'
import { updateLiftingData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { openScreen } from '#/navigation/openScreen'
import { useKeptAnswer } from '#/questions/keptAnswers'
import { LiftingWeaknessForm } from '#/questions/LiftingWeaknessForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { changeProgram } from '../../changeProgram'

interface KeptWeaknesses {
  /** Each engine has weaknesses of its own. */
  engine: ZandrelEngine | undefined
  squatWeakness: number
  benchWeakness: number
  deadliftWeakness: number
}

/** The last question of every program change. */
export function LiftingWeaknessScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const navigationFlow = useTypedSelector(({ signUp }) => signUp.navigationFlow)
  const { squat, bench, deadlift } = useTypedSelector(({ signUp }) => signUp.userLiftingData)
  const engine = useTypedSelector(({ signUp }) => signUp.userProgramData.zandrelEngine)
  // Used only if it was given for the current engine. Where nothing was kept and there is no
  // engine either, the two sides are equal, but spreading undefined adds no props.
  const { kept, keep } = useKeptAnswer<KeptWeaknesses>()
  return (
    <LiftingWeaknessForm
      squatWeakness={squat.weakness}
      benchWeakness={bench.weakness}
      deadliftWeakness={deadlift.weakness}
      {...(kept?.engine === engine && kept)}
      onSubmit={async (squatWeakness, benchWeakness, deadliftWeakness) => {
        keep({ engine, squatWeakness, benchWeakness, deadliftWeakness }) // without connection the change has to wait
        dispatch(
          updateLiftingData({
            squat: { ...squat, weakness: squatWeakness },
            bench: { ...bench, weakness: benchWeakness },
            deadlift: { ...deadlift, weakness: deadliftWeakness },
          }),
        )
        if (navigationFlow !== 'Change Program' && navigationFlow !== 'Fresh Start') return goOn()
        // Awaited so that the dashboard opens after the change has finished; if this throws, the
        // lifter stays on this question.
        await dispatch(changeProgram())
        openScreen('DashboardTab')
      }}
    />
  )
}
