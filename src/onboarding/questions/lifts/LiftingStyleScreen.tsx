/*
 * Asks for the style of each lift, through a form shared by the three. Submitting keeps the
 * answer, writes it into the store and goes on.
 */
import { updateLiftingData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useKeptAnswer } from '#/questions/keptAnswers'
import { LiftingStyleForm } from '#/questions/LiftingStyleForm'
import { useStackNavigation } from '#/questions/useStackNavigation'

export function LiftingStyleScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const { squat, bench, deadlift } = useTypedSelector(({ signUp }) => signUp.userLiftingData)
  // Spread after the stored styles, a kept answer takes precedence over them; with nothing kept,
  // the spread adds nothing.
  const { kept, keep } = useKeptAnswer<{ squatStyle: number; benchStyle: number; deadliftStyle: number }>()
  return (
    <LiftingStyleForm
      squatStyle={squat.style}
      benchStyle={bench.style}
      deadliftStyle={deadlift.style}
      {...kept}
      onSubmit={(squatStyle, benchStyle, deadliftStyle) => {
        keep({ squatStyle, benchStyle, deadliftStyle })
        // Each lift is spread first, so its max and weakness survive the new style.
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
