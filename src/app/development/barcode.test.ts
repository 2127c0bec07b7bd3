/*
 * Paints each sample's strips into an image in memory and has a real barcode reader decode it, so
 * the drawing is checked by its result.
 */
import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader'
import { beforeAll, expect, test } from 'vitest'
import { sampleBarcodes } from '#/data/sampleBarcodes'
import { drawBarcode } from './barcode'

// The reader gets its WebAssembly from disk and needn't fetch it.
beforeAll(() => {
  const file = createRequire(import.meta.url).resolve('zxing-wasm/reader/zxing_reader.wasm')
  prepareZXingModule({ overrides: { wasmBinary: readFileSync(file).buffer as ArrayBuffer } })
})

test.each(sampleBarcodes)('a camera reads the bars of $code', async ({ code }) => {
  // Twelve blank strips on either side and three pixels a strip: (95 + 24) * 3 = 357 pixels
  // across.
  const strips = [...`${'0'.repeat(12)}${drawBarcode(code)}${'0'.repeat(12)}`].flatMap(strip => [
    strip,
    strip,
    strip,
  ])
  const height = 60
  const data = new Uint8ClampedArray(
    Array.from({ length: height }, () =>
      strips.flatMap(strip => [...Array(3).fill(strip === '1' ? 0 : 255), 255]),
    ).flat(),
  )
  const found = await readBarcodes({ data, width: strips.length, height, colorSpace: 'srgb' } as ImageData)
  expect(found.map(({ text, format }) => `${format} ${text}`)).toEqual([`EAN13 ${code}`])
})
