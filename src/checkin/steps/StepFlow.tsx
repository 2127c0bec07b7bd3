import { Children, useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { Platform } from 'react-native'
import { onBack } from '#/state/platform/onBack'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'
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

/** Android's own back button would close all pages at once. */
function useBackButton(isWanted: boolean, stepBack: () => void) {
  const isOnTop = useIsFocusedScreen()
  const answer = useEffectEvent(stepBack)
  useEffect(() => {
    if (Platform.OS === 'android' && isWanted && isOnTop) return onBack(() => answer())
  }, [isWanted, isOnTop])
}
