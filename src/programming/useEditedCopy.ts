import { useState } from 'react'
import { isSame } from '#/state/isSame'

/**
 * A stored value and its edits, which hold until the stored value changes. That is judged by content: every change of a
 * document brings new records with the old values.
 */
export function useEditedCopy<Value>(stored: Value): [value: Value, edit: (value: Value) => void] {
  const [copy, setCopy] = useState({ of: stored, value: stored })
  const isCurrent = isSame(copy.of, stored)
  if (!isCurrent) setCopy({ of: stored, value: stored })
  return [isCurrent ? copy.value : stored, value => setCopy({ of: stored, value })]
}
