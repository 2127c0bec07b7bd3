import type { ChosenFood } from './slice'

export interface FoodSection {
  title: string
  data: readonly ChosenFood[]
}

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
}[] = [
  { label: 'All', kinds: ['recent', 'custom', 'branded', 'common'], most: MOST_OF_A_KIND },
  { label: 'My Food', kinds: ['recent', 'custom'] },
  { label: 'Branded', kinds: ['branded'] },
  { label: 'Common', kinds: ['common'] },
]

/** What a tab shows of the foods that were found. */
export function listSections(tab: number, foods: SearchedFoods): FoodSection[] {
  const { kinds, most } = searchTabs[tab]!
  return kinds
    .map(kind => ({ title: titles[kind], data: foods[kind].slice(0, most) }))
    .filter(({ data }) => data.length > 0)
}
