import { useState } from 'react'
import { wait } from '#/state/wait'

/** Between a stored change and its way back to the screen. */
const ECHO_MS = 100

/**
 * A stored record with the lifter's edits, which show in the next frame however long storing takes. An edit that can't be
 * stored is taken back. `store` resolves with whether it worked.
 */
export function useEditsUnderWay<Fields extends object>(
  stored: Fields,
  store: (edit: Partial<Fields>) => Promise<boolean>,
): [shown: Fields, change: (edit: Partial<Fields>) => void] {
  const [edits, setEdits] = useState<readonly Partial<Fields>[]>([])
  async function change(edit: Partial<Fields>) {
    setEdits(others => [...others, edit])
    if (await store(edit)) await wait(ECHO_MS)
    setEdits(others => others.filter(other => other !== edit))
  }
  const shown = edits.length > 0 ? (Object.assign({}, stored, ...edits) as Fields) : stored
  return [shown, edit => void change(edit)]
}
