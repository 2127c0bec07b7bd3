/*
 * Turns the foods that were found into the sections of a search tab. The tab's entry in
 * `searchTabs` names its kinds, whose order becomes that of the sections, and may set a limit.
 * `listSections` cuts each kind to that limit and then drops the empty ones.
 */
import type { ChosenFood } from './slice'

export interface FoodSection {
  title: string
  data: readonly ChosenFood[]
}

interface FoundFoods {
  custom: readonly ChosenFood[]
  branded: readonly ChosenFood[]
  common: readonly ChosenFood[]
}

const titles: Record<keyof FoundFoods, string> = { custom: 'Custom', branded: 'Branded', common: 'Common' }

const MOST_OF_A_KIND = 2

/**
 * Tabs are asked for by their place here, so a moved entry changes what a caller's number shows.
 */
export const searchTabs: readonly { label: string; kinds: readonly (keyof FoundFoods)[]; most?: number }[] = [
  { label: 'All', kinds: ['custom', 'branded', 'common'], most: MOST_OF_A_KIND },
  { label: 'My Food', kinds: ['custom'] },
  { label: 'Branded', kinds: ['branded'] },
  { label: 'Common', kinds: ['common'] },
]

/** What a tab shows of the foods that were found. */
export function listSections(tab: number, foods: FoundFoods): FoodSection[] {
  // `tab` must be a place in the list, 0 to 3; any other throws here.
  const { kinds, most } = searchTabs[tab]!
  // Without a limit `most` is undefined, with which `slice` keeps the whole list.
  return kinds
    .map(kind => ({ title: titles[kind], data: foods[kind].slice(0, most) }))
    .filter(({ data }) => data.length > 0)
}
