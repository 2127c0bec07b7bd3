import type { ChosenFood } from './slice'

export interface FoodSection {
  title: string
  data: readonly ChosenFood[]
}

/** Of each kind in the order in which they are likely to be wanted. */
export interface SearchedFoods {
  recent: readonly ChosenFood[]
  custom: readonly ChosenFood[]
  branded: readonly ChosenFood[]
  common: readonly ChosenFood[]
}

const titles: Record<keyof SearchedFoods, string> = {
  recent: 'Recent',
  custom: 'Custom',
  branded: 'Branded',
  common: 'Common',
}

const MOST_OF_A_KIND = 2

export const searchTabs: readonly {
  label: string
  kinds: readonly (keyof SearchedFoods)[]
  most?: number
  /** Long lists are looked through. */
  isByName?: boolean
}[] = [
  { label: 'All', kinds: ['recent', 'custom', 'branded', 'common'], most: MOST_OF_A_KIND },
  { label: 'My Food', kinds: ['recent', 'custom'] },
  { label: 'Branded', kinds: ['branded'], isByName: true },
  { label: 'Common', kinds: ['common'], isByName: true },
]

const byName = (a: ChosenFood, b: ChosenFood) => a.name.toLowerCase().localeCompare(b.name.toLowerCase())

/** What a tab shows of the foods that were found. */
export function listSections(tab: number, foods: SearchedFoods): FoodSection[] {
  const { kinds, most, isByName } = searchTabs[tab]!
  return kinds
    .map(kind => ({
      title: titles[kind],
      data: isByName ? [...foods[kind]].sort(byName) : foods[kind].slice(0, most),
    }))
    .filter(({ data }) => data.length > 0)
}
