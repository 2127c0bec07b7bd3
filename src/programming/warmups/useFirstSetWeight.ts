import { useState } from 'react'
import { isValidNumber, replaceLocalDecimalWithDot } from '#/model/numbers'
import { useWarmupsContext } from './WarmupsProvider'

/** Why a typed load can't be used, if so. */
function findLoadFault(text: string): string | undefined {
  if (!text.trim()) return 'Required'
  const value = Number(replaceLocalDecimalWithDot(text))
  if (Number.isNaN(value)) return 'Must be a valid number'
  if (value < 0) return 'Must be a positive number'
  return isValidNumber(replaceLocalDecimalWithDot(text), 3, 2) ? undefined : 'Must be a valid number'
}

/**
 * For fields in which the lifter types the load that their warm-ups lead to. The list follows each keystroke; what
 * can't be used stays in the field only, and an empty field brings the planned load back.
 */
export function useFirstSetWeight() {
  const { customFirstWorkingSetWeight: custom, setCustomFirstWorkingSetWeight } = useWarmupsContext()
  /** Nothing before they have typed. */
  const [text, setText] = useState(custom === undefined ? undefined : String(custom))
  /** Returns whether the text is a load. */
  const type = (typed: string): boolean => {
    setText(typed)
    const isLoad = !findLoadFault(typed)
    if (isLoad) setCustomFirstWorkingSetWeight(Number(replaceLocalDecimalWithDot(typed)))
    else if (!typed.trim()) setCustomFirstWorkingSetWeight(undefined)
    return isLoad
  }
  return { text, type, fault: findLoadFault(text ?? '') }
}
