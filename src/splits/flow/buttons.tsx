/*
 * Supplies the flow's buttons: a main one fixed in a footer, a variant of it that advances the
 * flow by default, and a plain Skip.
 */
import type { ReactNode } from 'react'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import { Footer } from '#/ui/layout/Footer'
import { useTrainingSplitFlowEventsContext } from './FlowProviders'

/**
 * NextButton takes these as optional, because it has a default for the press and for the text.
 */
interface PageButtonProps {
  onPress: () => void
  disabled?: boolean
  children?: ReactNode
}

/** The main button of a page, at its bottom. */
export const PageButton = (button: PageButtonProps) => (
  <Footer>
    <Button variant="primary" size="large" containerStyle={{ marginTop: spacing.s }} {...button} />
  </Footer>
)

/** Opens the next page, unless it is told otherwise. */
export function NextButton({ onPress, children = 'Next', ...button }: Partial<PageButtonProps>) {
  // The default handler is wrapped so that the press event doesn't reach onNext, which would take
  // any argument for new route params.
  const { onNext } = useTrainingSplitFlowEventsContext()
  return (
    <PageButton {...button} onPress={onPress ?? (() => onNext())}>
      {children}
    </PageButton>
  )
}

export const SkipButton = ({ onPress }: { onPress: () => void }) => (
  <Button variant="text" size="medium" onPress={onPress}>
    Skip
  </Button>
)
