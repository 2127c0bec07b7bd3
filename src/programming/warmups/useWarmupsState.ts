import { useState } from 'react'

/** By index; what is missing isn't complete. */
type WarmupCompletion = Readonly<Record<number, boolean>>

/** Whoever ticks a warm-up has done those before it, too. */
export const pressWarmup = (completion: WarmupCompletion, index: number, count: number): WarmupCompletion =>
  Object.fromEntries(
    Array.from({ length: count }, (_, other) => [
      other,
      completion[index] ? other < index && !!completion[other] : other <= index,
    ]),
  )

export function useWarmupsState({ count }: { count: number }) {
  const [warmupCompletion, setCompletion] = useState<WarmupCompletion>({})
  const onWarmupCompletePress = (index: number) =>
    setCompletion(completion => pressWarmup(completion, index, count))
  return { warmupCompletion, onWarmupCompletePress }
}
