import { readdir, readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, gzip } from 'node:zlib'

/** How files are packed, the best first, and what their names then end with. */
export const packings = [
  { encoding: 'br', ending: '.br', pack: promisify(brotliCompress) },
  { encoding: 'gzip', ending: '.gz', pack: promisify(gzip) },
]

const isWorthPacking = name => /\.(js|css|json|svg|ttf|otf|ico|wasm)$/.test(name)

/** Puts packed copies beside the files of a built web app that get smaller by it. */
export async function packFiles(folder) {
  const entries = await readdir(folder, { recursive: true })
  await Promise.all(
    entries.filter(isWorthPacking).map(async name => {
      const file = join(folder, name)
      const content = await readFile(file)
      for (const { ending, pack } of packings) await writeFile(file + ending, await pack(content))
    }),
  )
}

/** Built pictures have a hash of their content in their names, which the page can't know before. */
export async function namePicturesInPage(folder) {
  const page = join(folder, 'index.html')
  const entries = await readdir(join(folder, 'assets'), { recursive: true })
  const names = entries.map(name => name.replaceAll('\\', '/'))
  const text = await readFile(page, 'utf8')
  const named = text.replace(/(?<=\/assets\/)[\w/-]+\.jpg/g, wanted => {
    const built = names.find(name => name.replace(/\.[\da-f]{32}(?=\.)/, '') === wanted)
    if (!built) throw new Error(`The page shows ${wanted}, which the app doesn't have.`)
    return built
  })
  await writeFile(page, named)
}
