/*
 * Explains the RPE scale with a short text and a table of its steps. The content is constant and
 * takes nothing from the lifter's training.
 */
import { BodyText1 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { RatingScaleTable, type RatingItem } from './RatingScaleTable'
import { TitledSection } from '../../kit/TitledSection'

/**
 * Shown from top to bottom in this order, from the easiest to the hardest, with colours going from
 * blue to red. RIR is what is left up to 10: RPE 8 leaves 2, and a half step such as 8.5 spans
 * "1-2". Each `range` must stay unique, as the table uses it as a key.
 */
const RATINGS: readonly RatingItem[] = [
  { range: '5>', description: 'Very easy, light practice', color: '#6066F6', RIR: '5+' },
  { range: '5.5', description: 'Easy, fast bar speed', color: '#6081F6', RIR: '4-5' },
  { range: '6', description: 'More serious but still easy', color: '#60C0F6', RIR: '4' },
  { range: '6.5', description: 'Focus needed, moves quickly', color: '#60F6DB', RIR: '3-4' },
  { range: '7', description: 'Bar speed remains smooth', color: '#7EF660', RIR: '3' },
  { range: '7.5', description: 'High focus, moderate strain', color: '#B4F660', RIR: '2-3' },
  { range: '8', description: 'Confident, dedicated effort', color: '#F6F060', RIR: '2' },
  { range: '8.5', description: 'Moderate to slow bar speed', color: '#F6C360', RIR: '1-2' },
  { range: '9', description: 'Slow bar speed, high effort', color: '#F69660', RIR: '1' },
  { range: '9.5', description: 'Very high effort, near all-out', color: '#F67B60', RIR: '0-1' },
  { range: '10', description: 'All-out effort, maximal effort', color: '#F66060', RIR: '0' },
]

/**
 * Asks for the RPE header instead of "Score", since the first column holds RPE values.
 */
export const RpeRatings = () => (
  <TitledSection title="RPE Ratings">
    <MaterialCard>
      <BodyText1>
        RPE is closely related with repetitions in reserve (RIR) as its inverse. “RIR 1-2” means that you
        could have done 1-2 more reps before being unable to do more.
      </BodyText1>
      <RatingScaleTable items={RATINGS} showRPEHeader showDescriptionHeader showRIRHeader />
    </MaterialCard>
  </TitledSection>
)
