import { useState } from 'react'
import type { BandCounts, WeightUnit } from '#/model/exerciseTypes'
import { BandPicker } from './BandPicker'
import { noBands } from './bands'

/** The bands that a lifter adds to a lift. Without bands all counts are 0. */
export function useBands(units: WeightUnit) {
  const [usesBands, setUsed] = useState(false)
  const [bands, setBands] = useState<BandCounts>(noBands)
  return {
    usesBands,
    setUsesBands: (isUsed: boolean) => {
      setUsed(isUsed)
      if (!isUsed) setBands(noBands)
    },
    bands,
    setBands,
    bandsButtons: usesBands && <BandPicker bands={bands} setBands={setBands} units={units} />,
  }
}
