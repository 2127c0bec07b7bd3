// Draws the app's icons and pictures into assets/:
//   node scripts/pictures/render.mjs [part of a file name]
import { existsSync, mkdirSync, readFileSync } from 'node:fs'
import { dirname, resolve } from 'node:path'
import { fileURLToPath } from 'node:url'
import { chromium } from 'playwright-core'
import { backgrounds } from './backgrounds.mjs'
import { brand } from './brand.mjs'
import { cards } from './cards.mjs'
import { welcome } from './welcome.mjs'

/**
 * Found from the script's own place, so it can be started in any folder.
 */
const assets = resolve(dirname(fileURLToPath(import.meta.url)), '../../assets')
const wanted = process.argv[2] ?? ''
const systemBrowser = '/usr/bin/chromium'

/**
 * The font travels inside the page as data, as a page made from a string has no folder to load it
 * from.
 */
const outfit = readFileSync(
  fileURLToPath(import.meta.resolve('@expo-google-fonts/outfit/500Medium/Outfit_500Medium.ttf')),
  'base64',
)
const style = `@font-face{font-family:Outfit;src:url(data:font/ttf;base64,${outfit})}body{margin:0}svg{display:block}`

const browser = await chromium.launch({
  executablePath: existsSync(systemBrowser) ? systemBrowser : undefined,
  args: ['--no-sandbox'],
})
for (const { file, width, viewBox, content, quality } of [...brand, ...welcome, ...backgrounds, ...cards]) {
  if (!file.includes(wanted)) continue
  const [, , boxWidth, boxHeight] = viewBox.split(' ').map(Number)
  // Only the width is given; the height follows from the view box. For 1170 and 390 by 383.7 it is
  // 1151.1, so 1151.
  const height = Math.round((width * boxHeight) / boxWidth)
  const page = await browser.newPage({ viewport: { width, height } })
  await page.setContent(
    `<style>${style}</style><svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" width="${width}" height="${height}">${content}</svg>`,
  )
  // Without this wait the captions could be drawn in another font.
  await page.evaluate(() => document.fonts.ready)
  const path = resolve(assets, file)
  mkdirSync(dirname(path), { recursive: true })
  // Keeps what is transparent in a PNG. A quality goes only with JPEG, as Playwright refuses it
  // for PNG.
  await page.screenshot({ path, omitBackground: true, ...(quality && { type: 'jpeg', quality }) })
  await page.close()
}
await browser.close()
