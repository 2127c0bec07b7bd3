import { useEffect, useState } from 'react'
import type { FoodItem } from '#/model/food'
import { searchFoods, type FoundFoods } from '#/program/food/foodService'

/** What the database understands of a text: letters without accents, digits and spaces. */
const toSearchWords = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[^a-z0-9 ]/gi, '')
    .trim()

interface Answer extends FoundFoods {
  question: string
  isUnreached?: boolean
}

const NOTHING: readonly FoodItem[] = []

/** Foods of the database. What the last search has found stays until the next one answers. */
export function useFoodSearch(text: string) {
  const words = toSearchWords(text)
  const [attempt, setAttempt] = useState(0)
  const [last, setLast] = useState<Answer>()
  const question = `${attempt} ${words}`

  useEffect(() => {
    if (!words) return
    const search = new AbortController()
    const show = (answer: Omit<Answer, 'question'>) => {
      if (!search.signal.aborted) setLast({ question, ...answer })
    }
    searchFoods(words, search.signal).then(show, () => show({ branded: [], common: [], isUnreached: true }))
    return () => search.abort()
  }, [words, question])

  const answer = words ? last : undefined
  return {
    branded: answer?.branded ?? NOTHING,
    common: answer?.common ?? NOTHING,
    isSearching: words !== '' && answer?.question !== question,
    isUnreached: answer?.isUnreached === true,
    tryAgain: () => setAttempt(attempt + 1),
  }
}
