/*
 * Draws a text button that signs the user out through a hook. The promise is dropped, so the
 * button shows neither progress nor outcome.
 */
import type { SemanticColor } from '#/theme/schemes'
import { Button } from '#/ui/buttons/Button'
import { useSignOut } from '#/program/account/signOut'

/** `semanticColor` paints label and icon. */
export function SignOutButton({ semanticColor }: { semanticColor?: SemanticColor }) {
  const signOut = useSignOut()
  return (
    <Button
      variant="text"
      size="large"
      leftIcon="log-out-2"
      leftIconSemanticColor={semanticColor}
      semanticTextColor={semanticColor}
      onPress={() => void signOut()}
    >
      Sign Out
    </Button>
  )
}
