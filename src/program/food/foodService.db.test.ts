import { createUserWithEmailAndPassword } from 'firebase/auth'
import { beforeAll, expect, test } from 'vitest'
import { auth } from '#/state/firebase/client'
import { newAddress, PASSWORD } from '../../../backend/testing/client'
import { injectMeasurements, searchFoods } from './foodService'

beforeAll(() => createUserWithEmailAndPassword(auth, newAddress(), PASSWORD))

test('a food is found by its words in any order and number, and comes with its measures', async () => {
  const { common, branded } = await searchFoods('breasts chicken')
  expect(common.map(({ name }) => name)).toContain('chicken breast, grilled')
  expect(branded).toMatchObject([{ name: 'kfc original chicken breast', calories: 444 }])

  const [food] = await injectMeasurements(common.slice(0, 1))
  expect(food!.servingMeasurements).toMatchObject([
    { measure: 'breast', servingWeight: 196, qty: 1 },
    { measure: 'oz', servingWeight: 85, qty: 3 },
    { measure: 'g', servingWeight: 100, qty: 100 },
  ])
})
