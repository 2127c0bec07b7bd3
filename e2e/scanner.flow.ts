/*
 * Feeds the scanner a film of barcodes as its camera picture, and checks which foods are logged.
 * photograph draws one code as a raw video frame, film strings such frames into a file, and
 * openPhone gets the path of that file. The film shows a known code, an unknown one and another
 * known one, so the scanner has to carry on after a code it can't find.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { drawBarcode } from '#/app/development/barcode'
import { sampleBarcodes } from '#/data/sampleBarcodes'
import { adminDb } from '../backend/testing/admin'
import { createLifter, signIn } from './lifter'
import { openPhone } from './phone'
import { choose, press } from './questions'

const WIDTH = 640
const HEIGHT = 480
const BAR = 4
const SECONDS = 4

/** A picture of a barcode in the middle of white paper. */
function photograph(code: string): Buffer {
  const bars = [...drawBarcode(code)]
  // Centres the code: 95 bars of 4 pixels take 380 of the 640, which leaves 130 on each side.
  // Codes of more than 160 bars would not fit.
  const margin = (WIDTH - bars.length * BAR) / 2
  const row = Buffer.alloc(WIDTH, 255)
  bars.forEach((bar, i) => bar === '1' && row.fill(0, margin + i * BAR, margin + (i + 1) * BAR))
  const colors = Buffer.alloc((WIDTH * HEIGHT) / 2, 128)
  return Buffer.concat([...Array<Buffer>(HEIGHT).fill(row), colors])
}

/** Holds up one code after another, each for some seconds. */
function film(codes: string[]): string {
  const folder = mkdtempSync(join(tmpdir(), 'tovrin-film-'))
  // Can only be registered while a test runs, so film has to be called from inside one.
  onTestFinished(() => rmSync(folder, { recursive: true }))
  const file = join(folder, 'codes.y4m')
  // The header sets one frame a second, so a code repeated four times stays in view for four
  // seconds.
  const frames = codes.flatMap(code => Array<string>(SECONDS).fill(code))
  const pictures = frames.flatMap(code => [Buffer.from('FRAME\n'), photograph(code)])
  const head = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F1:1 Ip A1:1 C420\n`)
  writeFileSync(file, Buffer.concat([head, ...pictures]))
  return file
}

test('a lifter holds two packages up to the camera and logs them together', async () => {
  const [protein, yogurt] = sampleBarcodes
  const { email, home } = await createLifter()
  const { page, problems } = await openPhone({
    path: '/sign-in',
    film: film([protein!.code, '2999999999991', yogurt!.code]),
  })
  // Counts from here on, after the page has been opened.
  const requests: string[] = []
  page.on('request', request => requests.push(new URL(request.url()).hostname))
  await signIn(page, email)
  await page.getByRole('tab', { name: 'Nutrition' }).click()

  // The reader comes with the next opening when the first has no connection.
  let tries = 0
  await page.route(/zxing_reader/, route => {
    tries++
    return route.abort()
  })
  await press(page, 'Scan a barcode')
  await expect.poll(() => tries).toBe(2) // it tries in two ways
  // Lets the reader through again, so that the second opening can load it.
  await page.unrouteAll()
  await press(page, 'Close')
  await press(page, 'Scan a barcode')
  await page.getByText('Error: Item Not Found').waitFor()
  // The button has this name only once both known foods are in, so the click waits for the second
  // one.
  await press(page, 'Next: 2 foods')
  // A comma is taken as the decimal sign: the quantity is stored as 1.5.
  await page.getByLabel(`Quantity of ${protein!.food}`).fill('1,5')
  await choose(page, 'oz')
  await page.getByRole('slider', { name: 'Time' }).press('Home')
  await press(page, 'Save')

  // The time was set once, and both foods have to carry it.
  for (const { food } of [protein!, yogurt!])
    await page.locator(`[aria-label="Hour of ${food}"][aria-valuetext="12 AM"]`).waitFor()
  const [day] = await adminDb.list(`${home}/foodlog`)
  const foods = await adminDb.list(`${home}/foodlog/${day!.id}/fooditems`)
  const servings = foods.map(({ fields }) => `${fields.servingQty} ${fields.servingUnit}`)
  // Sorted because the order of the stored foods doesn't matter here.
  expect(servings.sort()).toEqual(['1 container', '1.5 oz'])
  // Everything the page asked for, the barcode reader included, has to come from this machine.
  expect(new Set(requests)).toEqual(new Set(['localhost', '127.0.0.1']))
  expect(problems).toEqual([])
})
