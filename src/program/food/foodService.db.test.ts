/*
 * Runs the food lookups over real HTTP, first against the configured back end and then against
 * small local servers. Each request is built from the signed-in user and from the shared
 * `foodService.address`, so an account comes first and a test that swaps the address puts it back
 * when it ends. The later tests separate the outcomes that callers must tell apart: an unknown
 * food, a service that can't be reached, and a search that was cancelled.
 */
import { once } from 'node:events'
import { createServer as createHttpServer } from 'node:http'
import { createServer, type AddressInfo, type Server } from 'node:net'
import { createUserWithEmailAndPassword } from 'firebase/auth'
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { sampleBarcodes } from '#/data/sampleBarcodes'
import { auth } from '#/state/firebase/client'
import { foodService } from '#/state/settings'
import { newAddress, PASSWORD } from '../../../backend/testing/client'
import {
  findByBarcode,
  findCommonMeasures,
  findMeal,
  FoodServiceUnreachable,
  injectMeasurements,
  searchFoods,
} from './foodService'

// Creating the account also signs it in, which gives the requests an ID token for their
// Authorization header.
beforeAll(() => createUserWithEmailAndPassword(auth, newAddress(), PASSWORD))

test('a food is found by its words in any order and number, and comes with its measures', async () => {
  const { common, branded } = await searchFoods('breasts chicken')
  const grilled = common.filter(({ name }) => name === 'chicken breast, grilled')
  expect(branded).toMatchObject([{ name: 'kfc original chicken breast', calories: 444 }])

  // The search results carry no measures, so this asks again by `tagName` and takes the answer
  // only if its name is the same.
  const [food] = await injectMeasurements(grilled)
  expect(food!.servingMeasurements).toMatchObject([
    { measure: 'breast', servingWeight: 196, qty: 1 },
    { measure: 'oz', servingWeight: 85, qty: 3 },
    { measure: 'g', servingWeight: 100, qty: 100 },
  ])
})

test('a typed meal gives each food as much as was eaten', async () => {
  expect(await findMeal('6oz of chicken and one cup of white rice')).toMatchObject([
    { name: 'chicken breast, grilled', servingQty: '6', servingUnit: 'oz', calories: 257, proteins: 52 },
    { name: 'white rice, cooked', servingQty: '1', servingUnit: 'cup', calories: 205, carbs: 45 },
  ])
})

test('every sample barcode is of a food, and others are unknown', async () => {
  const foods = await Promise.all(sampleBarcodes.map(({ code }) => findByBarcode(code)))
  expect(foods.map(food => food?.tagName)).toEqual(sampleBarcodes.map(({ food }) => food))
  expect(await findByBarcode('4000000000006')).toBeUndefined()
  expect(await findMeal('nothing edible')).toEqual([])
  expect(await searchFoods('nothing edible')).toEqual({ branded: [], common: [] })
})

// The match is by id as well as by name: with another `tagId` the common food is still looked up
// but refused, and with an unknown name there is nothing to compare.
test('a packaged food has the measures of the common food that it is', async () => {
  const oats = (await findByBarcode('2100000081202'))!
  expect((await findCommonMeasures(oats)).map(({ measure }) => measure)).toContain('cup')
  expect(await findCommonMeasures({ ...oats, tagId: 'another' })).toEqual([])
  expect(await findCommonMeasures({ ...oats, tagName: 'nothing edible' })).toEqual([])
})

/** Puts another service in the place of the back end's. */
async function replaceService(service: Server) {
  // Kept before the swap, so that the callback below can restore it. Port 0 lets the system pick a
  // free port, which can be read only once the server is listening.
  const { address } = foodService
  service.listen(0, '127.0.0.1')
  await once(service, 'listening')
  foodService.address = `http://127.0.0.1:${(service.address() as AddressInfo).port}/v2`
  onTestFinished(() => {
    foodService.address = address
    service.close()
  })
}

test('foods come by name, one without values is left out alone, and a line that breaks is no empty answer', async () => {
  // 208 is the id that the calories are read from, and 204.6 is rounded to 205. "air" has no
  // nutrients and drops out, while the others are sorted without regard to case.
  const full_nutrients = [{ attr_id: 208, value: 204.6 }]
  const common = [
    { food_name: 'air' },
    ...['rice', 'Rice, wild', 'Oats'].map(food_name => ({ food_name, full_nutrients })),
  ]
  const service = createHttpServer((_, response) =>
    response.end(JSON.stringify({ common, foods: [{ food_name: 'air' }] })),
  )
  await replaceService(service)
  expect((await searchFoods('rice')).common).toMatchObject([
    { name: 'Oats', calories: 205 },
    { name: 'rice' },
    { name: 'Rice, wild' },
  ])
  // The only food in this answer has no values, so the code counts as unknown instead of giving a
  // food of 0 kcal.
  expect(await findByBarcode('1')).toBeUndefined()
  // Open connections are cut along with the port, so the next request can't be answered over one
  // that was kept alive.
  service.closeAllConnections()
  service.close()
  await expect(searchFoods('rice')).rejects.toBeInstanceOf(FoodServiceUnreachable)
})

/** A line that takes everything and never answers. */
async function goSilent() {
  // The client drops its connection when it gives up, and a socket error without a listener would
  // end the test process.
  await replaceService(createServer(socket => socket.on('error', () => {})))
  // Only these two timers are faked, so network traffic goes on as usual while the test moves the
  // waiting time by hand.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  onTestFinished(() => void vi.useRealTimers())
}

test('a silent line counts as unreachable after 8 seconds, and a food then has its own measure alone', async () => {
  const {
    common: [food],
  } = await searchFoods('white rice')
  // The food had to be fetched before this, while the service still answered.
  await goSilent()
  const ended: string[] = []
  const end = (name: string) => () => ended.push(name)
  // `ask` sets its timer before it first waits, so all four time limits are running before the
  // clock moves.
  const questions = [searchFoods('rice'), findMeal('rice'), findByBarcode('2')].map(question =>
    question.catch((error: unknown) => {
      expect(error).toBeInstanceOf(FoodServiceUnreachable)
      end('unreachable')()
    }),
  )
  const measured = injectMeasurements([food!]).finally(end('measures'))
  // 7,900 ms is just under the limit of 8,000 and 200 more pass it. The three questions reject,
  // but the measures fall back to the food's own cup of 158 g.
  await vi.advanceTimersByTimeAsync(7_900)
  expect(ended).toEqual([])
  await vi.advanceTimersByTimeAsync(200)
  await Promise.all(questions)
  expect(await measured).toMatchObject([{ servingMeasurements: [{ measure: 'cup', servingWeight: 158 }] }])
  expect(ended).toHaveLength(4)
})

test('a search that was cancelled finds nothing, without a fault', async () => {
  await goSilent()
  const search = new AbortController()
  // The clock is never moved here, so the abort alone ends the search, not the time limit.
  const found = searchFoods('rice', search.signal)
  search.abort()
  expect(await found).toEqual({ branded: [], common: [] })
})
