import { useEffect, useState } from 'react'
import { logError } from '#/state/errors'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'

/**
 * What a card reads each time that the home comes into view. undefined until it has been read once; afterwards a failure
 * leaves what was there. `read` must stay the same function.
 */
export function useReading<Result>(read: () => Promise<Result>): Result | undefined {
  const [result, setResult] = useState<Result>()
  const isInView = useIsFocusedScreen()
  useEffect(() => {
    if (!isInView) return
    let isWanted = true
    read()
      .then(answer => {
        if (isWanted) setResult(answer)
      })
      .catch((error: unknown) => logError(error, 'home'))
    return () => void (isWanted = false)
  }, [isInView, read])
  return result
}
