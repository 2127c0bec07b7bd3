import { updateLiftingData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { LiftingStyleForm } from '#/questions/LiftingStyleForm'
import { useStackNavigation } from '#/questions/useStackNavigation'

export function LiftingStyleScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const { squat, bench, deadlift } = useTypedSelector(({ signUp }) => signUp.userLiftingData)
  return (
    <LiftingStyleForm
      squatStyle={squat.style}
      benchStyle={bench.style}
      deadliftStyle={deadlift.style}
      onSubmit={(squatStyle, benchStyle, deadliftStyle) => {
        dispatch(
          updateLiftingData({
            squat: { ...squat, style: squatStyle },
            bench: { ...bench, style: benchStyle },
            deadlift: { ...deadlift, style: deadliftStyle },
          }),
        )
        goOn()
      }}
    />
  )
}
