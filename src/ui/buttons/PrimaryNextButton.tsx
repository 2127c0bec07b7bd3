/*
 * A large primary button that leaves only the press to its caller.
 */
import { Button } from './Button'

export const PrimaryNextButton = ({ onPress }: { onPress: () => void }) => (
  <Button variant="primary" size="large" leftIcon="arrow-right" onPress={onPress}>
    Next
  </Button>
)
