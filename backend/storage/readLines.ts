import { open } from 'node:fs/promises'

const LINE_END = 10

/**
 * Reads a file of lines and returns its size. A line that `take` throws on is skipped with a message. A killed process
 * may leave half a line at the end: it is cut off, or the next line would be added to it.
 */
export async function readLines(path: string, take: (line: string) => void): Promise<number> {
  const file = await open(path, 'r+')
  try {
    const content = await file.readFile()
    let start = 0
    while (start < content.length) {
      const end = content.indexOf(LINE_END, start)
      const isWhole = end >= 0
      try {
        take(content.toString('utf8', start, isWhole ? end : undefined))
        if (!isWhole) await file.write('\n', content.length)
      } catch {
        console.warn(`${path}: dropped a damaged line at byte ${start}; everything else is kept`)
        if (!isWhole) await file.truncate(start)
      }
      if (!isWhole) break
      start = end + 1
    }
    return content.length
  } finally {
    await file.close()
  }
}
