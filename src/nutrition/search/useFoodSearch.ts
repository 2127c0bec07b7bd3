/*
 * Asks the food database whenever the cleaned text changes, and keeps the last answer together
 * with the words it was for. What the hook returns comes from comparing those words with the
 * current ones, so there is no loading flag to set or reset.
 */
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
  words: string
  isUnreached?: boolean
}

/**
 * One shared list, so that renders without an answer hand out the same reference.
 */
const NOTHING: readonly FoodItem[] = []

/** Foods of the database. */
export function useFoodSearch(text: string) {
  const words = toSearchWords(text)
  const [last, setLast] = useState<Answer>()

  useEffect(() => {
    if (!words) return
    const search = new AbortController()
    const show = (answer: Omit<Answer, 'words'>) => {
      // Success and failure both pass here. Without the check, an aborted search could replace a
      // newer answer or report itself as unreached.
      if (!search.signal.aborted) setLast({ words, ...answer })
    }
    searchFoods(words, search.signal).then(show, () => show({ branded: [], common: [], isUnreached: true }))
    return () => search.abort()
  }, [words])

  const answer = last?.words === words ? last : undefined
  return {
    branded: answer?.branded ?? NOTHING,
    common: answer?.common ?? NOTHING,
    isSearching: words !== '' && !answer,
    isUnreached: answer?.isUnreached === true,
  }
}
