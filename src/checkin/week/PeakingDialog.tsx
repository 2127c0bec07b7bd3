import { useEffect, useState } from 'react'
import { useTypedSelector } from '#/state/store'
import { MessageDialog } from '#/ui/dialogs/MessageDialog'

/** Time to see where they are, before the lifter is told. */
const DELAY = 1000

/** Tells before the first peaking week that the training days can't be changed after it. */
export function PeakingDialog({ week }: { week: number }) {
  const [isVisible, setVisible] = useState(false)
  const isPeakingNext = useTypedSelector(({ firestore }) => {
    const letterOf = (number: number) => firestore.data.programWeeks?.[`week${number}`]?.blockType[0]
    return letterOf(week + 1) === 'P' && letterOf(week) !== 'P'
  })
  useEffect(() => {
    if (!isPeakingNext) return
    const timer = setTimeout(() => setVisible(true), DELAY)
    return () => clearTimeout(timer)
  }, [isPeakingNext])
  return (
    <MessageDialog isVisible={isVisible} onClose={() => setVisible(false)} title="Peaking Starts Next Week!">
      Next week is the start of your final block. As we want you to have the most effective training plan,
      this will be the last chance you get to change your training days. We suggest picking the amount of days
      you know you can commit to.
    </MessageDialog>
  )
}
