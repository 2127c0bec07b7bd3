/*
 * The main button of a sign-in form, which leaves validation to its onSubmit.
 */
import { Button } from '../buttons/Button'

export const AuthSubmitRow = ({ title, onSubmit }: { title: string; onSubmit: () => void }) => (
  <Button variant="primary" size="medium" onPress={onSubmit}>
    {title}
  </Button>
)
