import { logError } from '#/state/errors'
import { storage } from '#/state/platform/storage'
import type { ChosenFood } from './slice'

const KEY = 'recent_searches'
const MOST = 10

/** The last foods that the lifter has picked, newest first. They are on the device and go with a sign-out. */
export function readRecentFoods(): ChosenFood[] {
  try {
    return JSON.parse(storage.get(KEY) ?? '[]') as ChosenFood[]
  } catch (error) {
    logError(error, '[Multi Food Log rehydrateRecentSearches]')
    return []
  }
}

/** Puts foods first, in the place of older ones with their names. */
export function addToRecentFoods(foods: readonly ChosenFood[]): ChosenFood[] {
  const byName = new Map<string, ChosenFood>()
  for (const food of [...foods, ...readRecentFoods()]) if (!byName.has(food.name)) byName.set(food.name, food)
  const recent = [...byName.values()].slice(0, MOST)
  try {
    storage.set(KEY, JSON.stringify(recent))
  } catch (error) {
    logError(error, '[Multi Food Log addToRecents]')
  }
  return recent
}
