/*
 * Draws a person with a barbell as SVG text from a table of body measures and a table of poses.
 * Limbs are outlines around two discs, and most parts are drawn for the side with positive x and
 * then mirrored. The mirroring renames gradients, so each gradient used there needs the twin that
 * the shading adds. The order in which the parts are joined decides what covers what, such as the
 * hands around the bar.
 */
import { neutral, red } from './palette.mjs'

/** The outline around two discs: an arm, a leg, a finger. */
const limb = ([x1, y1], r1, [x2, y2], r2) => {
  const length = Math.hypot(x2 - x1, y2 - y1)
  const direction = Math.atan2(y2 - y1, x2 - x1)
  // The angle between the line through both centres and the points where the straight sides touch
  // the discs. Equal discs give 90 degrees; 43 and 27 at a distance of 168 give about 84.5. The
  // distance must not be less than the difference of the radii, or the result is NaN and the path
  // breaks.
  const lean = Math.acos((r1 - r2) / length)
  const at = (x, y, r, angle) =>
    `${(x + r * Math.cos(angle)).toFixed(1)} ${(y + r * Math.sin(angle)).toFixed(1)}`
  // The larger disc shows more than half of its edge and the smaller one less, which is what the
  // flags before the final 1 of each arc say.
  return (
    `M${at(x1, y1, r1, direction + lean)}A${r1} ${r1} 0 ${Number(r1 > r2)} 1 ${at(x1, y1, r1, direction - lean)}` +
    `L${at(x2, y2, r2, direction - lean)}A${r2} ${r2} 0 ${Number(r2 > r1)} 1 ${at(x2, y2, r2, direction + lean)}Z`
  )
}

const path = (d, fill) => `<path d="${d}" fill="${fill}"/>`
/**
 * Every gradient in the drawing gets "-mirrored" behind its name, so one that has no such twin
 * would leave its shape without a fill.
 */
const mirrored = drawing =>
  `<g transform="scale(-1 1)">${drawing.replace(/url\(#([\w-]+)\)/g, 'url(#$1-mirrored)')}</g>`
const bothSides = drawing => drawing + mirrored(drawing)

/** Light falls from the left. A mirrored limb needs the mirrored gradient to keep it there. */
const shade = (id, [light, dark]) =>
  [
    [id, -150, 150],
    [`${id}-mirrored`, 150, -150],
  ]
    .map(
      ([name, from, to]) =>
        `<linearGradient id="${name}" gradientUnits="userSpaceOnUse" x1="${from}" y1="0" x2="${to}" y2="0"><stop offset=".2" stop-color="${light}"/><stop offset=".85" stop-color="${dark}"/></linearGradient>`,
    )
    .join('')

/**
 * Shoulder, waist, hip and neck are measured from the middle of the body, so they are half widths.
 * Arm and leg are radii.
 */
const bodies = {
  male: { shoulder: 84, waist: 54, hip: 60, arm: 27, leg: 43, neck: 24 },
  female: { shoulder: 68, waist: 43, hip: 62, arm: 20, leg: 42, neck: 18 },
}

/**
 * Elbow and hand are those of the side with positive x, and heights are negative because y grows
 * downwards from the feet. Stance moves knees and ankles outwards. A new pose needs a bar height
 * close to its hands, as the hands are drawn at that height.
 */
const poses = {
  overhead: { elbow: [115, -728], hand: [142, -850], barHeight: -858, stance: 1.25 },
  deadlift: { elbow: [112, -478], hand: [104, -372], barHeight: -366, stance: 0.85 },
  squat: { elbow: [158, -508], hand: [140, -606], barHeight: -612, stance: 1.15 },
}

/**
 * Plates are listed for one end only, as x, width, radius and colour. They are painted over the
 * steel, and the collars come last, ending at 215, just inside the first plate at 216.
 */
const barbell = (y, plates) => {
  const half = bothSides(
    plates
      .map(
        ([x, width, radius, colour]) =>
          `<rect x="${x}" y="${y - radius}" width="${width}" height="${2 * radius}" rx="7" fill="${colour}"/>`,
      )
      .join(''),
  )
  const steel = `<rect x="-330" y="${y - 7}" width="660" height="14" rx="7" fill="${neutral[30]}"/>`
  const collars = bothSides(
    `<rect x="206" y="${y - 14}" width="9" height="28" rx="3" fill="${neutral[20]}"/>`,
  )
  return steel + half + collars
}

/**
 * Each plate starts 4 further out than the one before it ends: 216 + 24 + 4 = 244, then 244 + 22 +
 * 4 = 270. The last ends at 286, well before the bar's end at 330.
 */
export const heavy = [
  [216, 24, 122, red[500]],
  [244, 22, 122, red[600]],
  [270, 16, 84, neutral[10]],
]
export const moderate = [
  [216, 24, 122, red[500]],
  [244, 16, 84, neutral[10]],
]

/** A lifter seen from the front, feet at the origin, about 740 high. */
export const lifter = ({ sex, pose, plates, skin, hair, top, shorts }) => {
  const { shoulder, waist, hip, arm, leg, neck } = bodies[sex]
  const { elbow, hand, barHeight, stance } = poses[pose]
  // Gradient ids carry sex and pose, so different figures can share a picture without taking each
  // other's colours.
  const id = `${sex}-${pose}`
  const fill = part => `url(#${id}-${part})`
  // Lifted arms raise the shoulders by 14.
  const shoulderAt = [shoulder, pose === 'overhead' ? -604 : -590]
  const hipAt = [hip * 0.62, -362]
  const knee = [56 * stance, -196]
  const ankle = [60 * stance, -34]

  const calf = [knee[0] + 4, knee[1] + 46]

  const legs = bothSides(
    path(limb(hipAt, leg, knee, 27), fill('skin')) +
      path(limb(knee, 26, calf, 26.5), fill('skin')) +
      path(limb(calf, 26.5, ankle, 14), fill('skin')) +
      path(`M${ankle[0] - 20} -34h40l9 26a8 8 0 0 1-8 8h-42a8 8 0 0 1-8-8z`, neutral[10]) +
      path(`M${ankle[0] - 29} -10h58v4a6 6 0 0 1-6 6h-46a6 6 0 0 1-6-6z`, red[500]),
  )
  const torso = `M${neck} -668C${neck} -636 ${neck + 14} -630 ${shoulder - 8} -616L${shoulder + 8} -560C${shoulder + 2} -500 ${waist + 4} -470 ${waist} -430C${waist} -410 ${hip} -392 ${hip + 2} -360L0 -325`
  // The outline runs down one side to the middle line. Its first M becomes an L, so that it
  // continues from the neck's middle and closes along the body's centre.
  const half = path(`M0 -668${torso.replace(/^M/, 'L')}Z`, fill('skin'))
  // Follows the torso's side but is 1 wider at the waist, so no skin shows beside it. It ends at
  // -376, over the top of the shorts at -398.
  const shirt = path(
    `M0 -598C14 -598 ${neck + 4} -606 ${neck + 10} -634L${shoulder - 16} -619C${shoulder - 22} -590 ${shoulder - 14} -566 ${shoulder + 5} -552C${shoulder + 2} -500 ${waist + 4} -470 ${waist + 1} -430C${waist + 1} -410 ${hip} -398 ${hip + 2} -376L0 -376Z`,
    fill('top'),
  )
  const trunks =
    path(limb(hipAt, leg + 4, [knee[0] * 0.86 + hipAt[0] * 0.14, -262], 38), fill('shorts')) +
    path(`M0 -398H${hip + 1}L${hip + 4} -340L0 -310Z`, fill('shorts'))
  const arms = bothSides(
    path(limb(shoulderAt, arm + 4, elbow, arm - 6), fill('skin')) +
      path(limb(elbow, arm - 5, hand, arm * 0.55), fill('skin')),
  )
  // The hand reaches from 15 above the bar's middle to 16 below, and so hides the steel, which is
  // 14 thick.
  const hands = bothSides(
    `<rect x="${hand[0] - 17}" y="${barHeight - 15}" width="34" height="31" rx="13" fill="${fill('skin')}"/>`,
  )
  const face =
    (sex === 'female'
      ? path('M-34 -700C-44 -770 44 -770 34 -700L38 -668C24 -640 -24 -640 -38 -668Z', hair) +
        path('M24 -748C70 -760 78 -700 60 -640C58 -672 48 -700 22 -720Z', hair)
      : '') +
    `<path d="M-25 -668C-20 -630 20 -630 25 -668Z" fill="#000" opacity=".22"/>` +
    path(
      'M-33 -706C-33 -757 33 -757 33 -706C33 -672 18 -648 0 -648C-18 -648 -33 -672 -33 -706Z',
      fill('skin'),
    ) +
    path(
      sex === 'female'
        ? 'M-35 -698C-42 -766 42 -766 35 -698C30 -716 18 -728 2 -730C-16 -728 -30 -716 -35 -698Z'
        : 'M-34 -700C-40 -764 40 -764 34 -700L30 -722C14 -730 -14 -730 -30 -722Z',
      hair,
    )

  const bar = barbell(barHeight, plates)
  // In the squat the bar lies on the back, so the body is painted over it. In the other poses it
  // passes in front of the body. The hands follow last in both cases and close around it.
  const barBehind = pose === 'squat'
  return (
    `<defs>${shade(`${id}-skin`, skin)}${shade(`${id}-top`, top)}${shade(`${id}-shorts`, shorts)}</defs>` +
    (barBehind ? bar : '') +
    legs +
    bothSides(half) +
    bothSides(trunks) +
    bothSides(shirt) +
    arms +
    face +
    (barBehind ? '' : bar) +
    hands
  )
}
