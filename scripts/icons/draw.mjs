// Writes src/theme/icons/drawings.ts from table.mjs. To change a drawing:
//   npm install --prefix /tmp/icons @tabler/icons@3.48.0 pathkit-wasm@1.0.0
//   node scripts/icons/draw.mjs /tmp/icons
import { writeFileSync } from 'node:fs'
import { pathText } from './shapes.mjs'
import { table } from './table.mjs'

/**
 * Commas become spaces first, so the later steps meet one kind of separator. A space goes where a
 * minus or a letter already separates: "M12 20l0 -6" becomes "M12 20l0-6", and only the one
 * between 12 and 20 stays.
 */
const compact = paths =>
  paths
    .replace(/,/g, ' ')
    .replace(/ ?(-) ?/g, '$1')
    .replace(/ ?([a-zA-Z]) ?/g, '$1')
const text = drawing => compact(typeof drawing === 'string' ? drawing : pathText(drawing))

const rows = Object.entries(table).map(([name, variants]) => {
  const drawings = Object.entries(variants).map(([variant, drawing]) => `${variant}: '${text(drawing)}'`)
  // A hyphen or a leading digit needs quotes in an object key: 'arrow-back', but bell.
  return `  ${/-|^\d/.test(name) ? `'${name}'` : name}: { ${drawings.join(', ')} },`
})

writeFileSync(
  new URL('../../src/theme/icons/drawings.ts', import.meta.url),
  `// Written by scripts/icons/draw.mjs. One path each on a 24 by 24 grid: line and gestalt to be stroked, filled and
// mono to be filled by the even-odd rule. Paths from Tabler Icons (MIT) and our own.
// prettier-ignore
export const drawings = {
${rows.join('\n')}
}
`,
)
