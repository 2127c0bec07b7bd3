import { useState } from 'react'
import type { ExerciseCounts } from './limits'
import { ALL_ACCESSORIES, getAccessoryChoices } from './setCounts'

/** Which of a week's accessories is adjusted. */
export function useAccessoryChoice(exerciseCounts: ExerciseCounts) {
  const [chosen, setChosen] = useState(ALL_ACCESSORIES)
  const accessoryData = getAccessoryChoices(exerciseCounts)
  return {
    accessoryData,
    // A change of the week can take the chosen one out of it.
    selectedAccessory: accessoryData.includes(chosen) ? chosen : ALL_ACCESSORIES,
    onAccessorySelect: setChosen,
  }
}
