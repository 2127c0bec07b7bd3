/*
 * Asks for the recent training workload on a scale from 1 to 5 and stores it counted from 0. The
 * mark is shifted down by the scale's minimum on submit and up again for display, so the two
 * shifts must change together.
 */
import { updateBioData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { ScaleQuestion } from '#/questions/ScaleQuestion'
import { useStackNavigation } from '#/questions/useStackNavigation'

const scale = {
  min: 1,
  minLabel: 'Low frequency \n/ Low volume',
  max: 5,
  maxLabel: 'High frequency \n/ High volume',
}
/**
 * Counted from 0 like the stored value, so it shows as mark 3 of 5.
 */
const MIDDLE = 2

export function HistoricWorkloadScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const stored = useTypedSelector(({ signUp }) => signUp.userBioData.historicWorkload)

  function submit(mark: number) {
    // Marks 1 to 5 become 0 to 4. A stored 0 is therefore a real answer, which is why the fallback
    // to the middle uses ?? and not ||.
    dispatch(updateBioData({ historicWorkload: mark - scale.min }))
    goOn()
  }
  return (
    <ScaleQuestion
      sectionLabel="Non-training Variables"
      title="What has been your recent resistance training workload?"
      hint="This will help us provide better initial training recommendations."
      scale={scale}
      value={(stored ?? MIDDLE) + scale.min}
      explainer={[
        'You are probably at the low end if you perform compound movements for main muscle groups once per week for 3-8 sets.',
        'You are probably at the high end if you perform compound movements for main muscle groups 4+ times per week for 18+ sets in total.',
      ]}
      onSubmit={submit}
    />
  )
}
