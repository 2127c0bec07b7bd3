/*
 * Draws a chip for each kind of band and turns presses into new counts. It keeps no state: a press
 * copies `bands`, changes one entry and hands the copy to `setBands`, so a chip changes once the
 * caller passes the new counts back.
 */
import type { BandCounts, WeightUnit } from '#/model/exerciseTypes'
import { Chip } from '#/ui/chips/Chip'
import { Row } from '#/ui/layout/Row'

const bandLabels = {
  micro: { lb: 'Micro (15lb)', kg: 'Micro (7kg)' },
  mini: { lb: 'Mini (30lb)', kg: 'Mini (16kg)' },
  monsterMini: { lb: 'MonsterMini (50lb)', kg: 'Monster Mini (23kg)' },
  light: { lb: 'Light (65lb)', kg: 'Light (30kg)' },
  average: { lb: 'Average (100lb)', kg: 'Average (45kg)' },
  strong: { lb: 'Strong (140lb)', kg: 'Strong (63kg)' },
}

const MOST_OF_ONE = 5

interface BandPickerProps {
  bands: BandCounts
  setBands: (bands: BandCounts) => void
  units: WeightUnit
}

/** A press adds a band of its kind, after the fifth it begins anew; a long press takes them off. */
export const BandPicker = ({ bands, setBands, units }: BandPickerProps) => (
  <Row justifyContent="center" style={{ flexWrap: 'wrap' }}>
    {Object.entries(bandLabels).map(([band, labels]) => {
      // A kind without an entry counts as 0. Presses lead from 0 up to 5 and then back to 0, since
      // 5 < 5 fails.
      const count = bands[band] ?? 0
      return (
        <Chip
          key={band}
          variant="outlined"
          state={count ? 'selected' : 'unselected'}
          aria-pressed={count > 0}
          onPress={() => setBands({ ...bands, [band]: count < MOST_OF_ONE ? count + 1 : 0 })}
          onLongPress={() => setBands({ ...bands, [band]: 0 })}
        >
          {labels[units] + (count ? ` x${count}` : '')}
        </Chip>
      )
    })}
  </Row>
)
