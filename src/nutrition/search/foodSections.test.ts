import { expect, test } from 'vitest'
import { listSections } from './foodSections'
import type { ChosenFood } from './slice'

const create = (name: string) => ({ name }) as ChosenFood

test('"All" offers the best matches, and a kind’s own tab lists all by name', () => {
  const foods = {
    recent: [],
    custom: [],
    branded: [],
    common: ['milk, whole', 'milk, skim', 'Chocolate milk', 'almond milk'].map(create),
  }
  const show = (tab: number) =>
    listSections(tab, foods).map(({ title, data }) => `${title}: ${data.map(({ name }) => name).join(' | ')}`)
  expect(show(0)).toEqual(['Common: milk, whole | milk, skim'])
  expect(show(3)).toEqual(['Common: almond milk | Chocolate milk | milk, skim | milk, whole'])
})
