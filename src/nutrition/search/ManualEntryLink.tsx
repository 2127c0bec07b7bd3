/*
 * Draws a question with a text button beside it that calls the given action.
 */
import { StyleSheet } from 'react-native'
import { BodyText3 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Row } from '#/ui/layout/Row'

/** The way on for a food that no search finds. */
export const ManualEntryLink = ({ onPress }: { onPress: () => void }) => (
  <Row justifyContent="center" gap="none" paddingHorizontal="m" style={styles.row}>
    <BodyText3 semanticColor="onSurfaceVariant" textAlign="center">
      Another option to add?
    </BodyText3>
    <Button variant="text" size="medium" semanticTextColor="primary" onPress={onPress}>
      Add manual entry
    </Button>
  </Row>
)

/**
 * On a narrow screen or with large text the button moves below the question instead of being
 * squeezed.
 */
const styles = StyleSheet.create({ row: { flexWrap: 'wrap' } })
