import { useEffect } from 'react'
import type { LoggedFood } from '#/model/food'
import { mirror, useTypedSelector } from '#/state/store'
import { useUserQuery } from '../documents/userDocuments'
import { getFoodLogKey, readFood } from './foodLog'
import { sumMacros } from './servings'

const ALL = { name: 'all' }
const byTime = (a: LoggedFood, b: LoggedFood) => (a.date || 0) - (b.date || 0) || (a.id < b.id ? -1 : 1)

/** A local day's foods by their time, live, also without a connection. */
export function useFoodLogDay(timestamp: number): {
  items: LoggedFood[]
  fasting: boolean
  isKnown: boolean
} {
  const key = getFoodLogKey(timestamp)
  const uid = useTypedSelector(({ firebase }) => firebase.auth.uid)
  const path = uid && (`users/${uid}/foodlog/${key}` as const)
  useEffect(() => (path ? mirror.listen({ path, storeAs: path }) : undefined), [path])
  const day = useTypedSelector(({ firestore }) => (path ? firestore.data[path] : undefined))
  const { documents } = useUserQuery(`foodlog/${key}/fooditems`, ALL)
  const items = Object.entries(documents ?? {}).map(([id, food]) => readFood(key, id, food))
  return {
    items: items.sort(byTime),
    // Without a connection a day can be declared for fasting whose food the device doesn't know.
    fasting: day?.fasting === true && sumMacros(items).calories === 0,
    isKnown: documents !== undefined && day !== undefined,
  }
}
