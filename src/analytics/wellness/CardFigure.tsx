import { StyleSheet } from 'react-native'
import { ValueText } from '../kit/CardValueText'
import { writeFullTenths } from './series'

/** "3.7/5" */
export const CardFigure = ({ value, outOf }: { value: number; outOf: number }) => (
  <ValueText>
    {writeFullTenths(value)}
    <ValueText semanticColor="onSurfaceVariant" style={styles.outOf}>
      /{outOf}
    </ValueText>
  </ValueText>
)

const styles = StyleSheet.create({
  // Lower than the figure's own line, which it would make higher.
  outOf: { fontSize: 28, lineHeight: 34 },
})
