import { Children, useState, type ReactNode } from 'react'
import { useBackButton } from '#/ui/platform/useBackButton'
import { EndOfWeekHeader } from './EndOfWeekHeader'
import { StepPager } from './StepPager'

interface StepFlowProps {
  /** Back on the first page. */
  onClose: () => void
  /** The pages; what is empty counts for none. */
  children: ReactNode
}

/** Pages that the lifter goes through one by one, under a header that leads back. */
export function StepFlow({ onClose, children }: StepFlowProps) {
  const [index, setIndex] = useState(0)
  const pages = Children.toArray(children)
  const stepBack = () => (index > 0 ? setIndex(index - 1) : onClose())
  useBackButton(index > 0, stepBack)
  return (
    <>
      <EndOfWeekHeader onBackPress={stepBack} progress={`${((index + 1) / pages.length) * 100}%`} />
      <StepPager currentIndex={index} onIndexChange={setIndex}>
        {pages}
      </StepPager>
    </>
  )
}
