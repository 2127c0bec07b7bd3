import { StyleSheet } from 'react-native'
import { BodyText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Row } from '#/ui/layout/Row'

interface Props {
  question: string
  onPress: () => void
}

/** The way on for a food that isn't in the list. */
export const ManualEntryLink = ({ question, onPress }: Props) => (
  <Row justifyContent="center" gap="none" paddingHorizontal="m" style={styles.row}>
    <BodyText3 semanticColor="onSurfaceVariant" textAlign="center">
      {question}
    </BodyText3>
    <Button variant="text" size="medium" semanticTextColor="primary" onPress={onPress}>
      Add manual entry
    </Button>
  </Row>
)

const styles = StyleSheet.create({ row: { flexWrap: 'wrap' } })
