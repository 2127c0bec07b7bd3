/*
 * Pins the cut that `listSections` makes: three common foods shrink to two under tab 0 and stay
 * three under tab 3, and the kinds without foods leave no heading behind.
 */
import { expect, test } from 'vitest'
import { listSections } from './foodSections'
import type { ChosenFood } from './slice'

const create = (name: string) => ({ name }) as ChosenFood

test('"All" shows the first two of each kind, and a kind’s own tab all of them', () => {
  const foods = {
    custom: [],
    branded: [],
    common: ['almond milk', 'Chocolate milk', 'milk, whole'].map(create),
  }
  // One string for each section, so that its title, its foods and their order are compared at
  // once.
  const show = (tab: number) =>
    listSections(tab, foods).map(({ title, data }) => `${title}: ${data.map(({ name }) => name).join(' | ')}`)
  expect(show(0)).toEqual(['Common: almond milk | Chocolate milk'])
  expect(show(3)).toEqual(['Common: almond milk | Chocolate milk | milk, whole'])
})
