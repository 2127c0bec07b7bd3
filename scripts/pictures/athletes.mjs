/*
 * Describes two athletes by body, colours and plates, and hands them to the lifter drawing, which
 * returns SVG text for the wanted pose.
 */
import { heavy, lifter, moderate } from './lifter.mjs'
import { neutral, red } from './palette.mjs'

const man = {
  sex: 'male',
  skin: ['#d9a07c', '#8a5a41'],
  hair: '#1b1513',
  top: [red[500], red[700]],
  shorts: [neutral[77], neutral[87]],
  plates: heavy,
}

const woman = {
  sex: 'female',
  skin: ['#e8b795', '#9c6b50'],
  hair: '#4a281a',
  top: [neutral[6], neutral[30]],
  shorts: [neutral[77], neutral[87]],
  plates: moderate,
}

export const inWhite = { top: [neutral[6], neutral[30]] }

/**
 * Clothes are spread after the man's own settings, so they replace his top.
 */
export const manLifting = (pose, clothes) => lifter({ ...man, ...clothes, pose })
export const womanLifting = pose => lifter({ ...woman, pose })
