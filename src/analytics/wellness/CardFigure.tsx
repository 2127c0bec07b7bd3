import { ValueText } from '../kit/CardValueText'
import { writeFullTenths } from './series'

/** "3.7/5" */
export const CardFigure = ({ value, outOf }: { value: number; outOf: number }) => (
  <ValueText>
    {writeFullTenths(value)}
    <ValueText semanticColor="onSurfaceVariant" style={{ fontSize: 28 }}>
      /{outOf}
    </ValueText>
  </ValueText>
)
