import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join, resolve } from 'node:path'

// The two packages are needed only when a drawing changes, so they stand outside the project (see draw.mjs).
const packages = resolve(process.argv[2] ?? '.', 'node_modules')
const require = createRequire(join(packages, 'here.js'))
const kit = await require('pathkit-wasm')({
  wasmBinary: readFileSync(join(packages, 'pathkit-wasm/bin/pathkit.wasm')),
})

/** The outline icon of the package: paths to stroke. */
export const line = name => packagePaths('outline', name)

/** The filled icon of the package. */
export const solid = name => area(packagePaths('filled', name))

/** The inside of closed paths. */
export const area = paths => tidy(kit.FromSVGString(paths))

/** What a round pen of this width leaves along the paths. */
export const ink = (paths, width) => {
  const path = kit.FromSVGString(paths)
  path.stroke({ width, join: kit.StrokeJoin.ROUND, cap: kit.StrokeCap.ROUND })
  return tidy(path)
}

export const union = (...shapes) => shapes.reduce((a, b) => combine(a, b, kit.PathOp.UNION))
export const cut = (shape, ...holes) => holes.reduce((a, b) => combine(a, b, kit.PathOp.DIFFERENCE), shape)

export const place = (shape, scale, x, y) => {
  const path = shape.copy()
  path.transform(scale, 0, x, 0, scale, y, 0, 0, 1)
  return path
}

/** Paths to stroke, turned about the middle of the drawing. */
export const turned = (paths, degrees) => {
  const path = kit.FromSVGString(paths)
  const [sine, cosine] = [Math.sin, Math.cos].map(of => of((degrees / 180) * Math.PI))
  path.transform(
    cosine,
    -sine,
    12 - 12 * cosine + 12 * sine,
    sine,
    cosine,
    12 - 12 * sine - 12 * cosine,
    0,
    0,
    1,
  )
  return path
}

/** Path text, with arcs kept as arcs. Shapes are free of overlaps, to be filled by the even-odd rule. */
export const pathText = shape => {
  let text = ''
  let [x, y] = [0, 0]
  for (const [verb, ...points] of shape.toCmds()) {
    if (verb === kit.CONIC_VERB) {
      const [controlX, controlY, endX, endY, weight] = points
      const radius = Math.hypot(controlX - x, controlY - y) / Math.tan(Math.acos(weight))
      const turn = (controlX - x) * (endY - controlY) - (controlY - y) * (endX - controlX)
      text += `A${numbers([radius, radius])} 0 0 ${turn > 0 ? 1 : 0} ${numbers([endX, endY])}`
      ;[x, y] = [endX, endY]
    } else {
      text += letters[verb] + numbers(points)
      if (points.length) [x, y] = points.slice(-2)
    }
  }
  return text
}

const letters = {
  [kit.MOVE_VERB]: 'M',
  [kit.LINE_VERB]: 'L',
  [kit.QUAD_VERB]: 'Q',
  [kit.CUBIC_VERB]: 'C',
  [kit.CLOSE_VERB]: 'Z',
}

const numbers = values => values.map(value => String(Number(value.toFixed(2)))).join(' ')

const tidy = path => {
  path.simplify()
  return path
}

const combine = (a, b, operation) => kit.MakeFromOp(a, b, operation)

const packagePaths = (style, name) => {
  const svg = readFileSync(join(packages, `@tabler/icons/icons/${style}/${name}.svg`), 'utf8')
  return [...svg.matchAll(/<path d="([^"]+)"/g)].map(match => match[1]).join('')
}
