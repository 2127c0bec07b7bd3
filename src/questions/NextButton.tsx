import { Button } from '#/ui/buttons/Button'

interface NextButtonProps {
  /** Looks as if something is missing. It can be pressed all the same, to see what. */
  isDimmed?: boolean
  onPress: () => void
}

/** Leads on from a page of a questionnaire. */
export const NextButton = ({ isDimmed = false, onPress }: NextButtonProps) => (
  <Button variant="primary" size="large" containerStyle={{ opacity: isDimmed ? 0.38 : 1 }} onPress={onPress}>
    Next
  </Button>
)
