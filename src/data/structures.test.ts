/*
 * Checks the week layouts, both those laid out by hand and the generated ones. The helpers turn a
 * template back into days: the day's references lead to containers, and these to slots in training
 * order. Most tests sweep the whole table for rules such as session counts, spacing and day size,
 * with the label naming the week that breaks one. The others pin a few layouts exactly and check
 * that a looked-up layout can be changed without touching the table.
 */
import { expect, test } from 'vitest'
import { findTrainingStructureTemplate, trainingStructureTemplates } from '#/data/structures'
import type { ContainerKey, SlotKey, TrainingStructureTemplate } from '#/model/slotTypes'

type Template = TrainingStructureTemplate

/**
 * Containers sit beside the header fields in one object; only their keys are two capitals and a
 * digit.
 */
const containerKeys = (template: Template) =>
  Object.keys(template).filter((key): key is ContainerKey => /^[A-Z]{2}\d$/.test(key))

/** The containers of each of the seven days. */
const daysOf = (template: Template) =>
  Object.values(template.combinedContainer).map(day =>
    day ? day.split(',').map(reference => reference.replace('C-', '') as ContainerKey) : [],
  )

const slotsOf = (template: Template) =>
  daysOf(template).map(day => day.flatMap(container => template[container] ?? []))

/**
 * Counts days from 0, and gives -1 for a slot that the week doesn't have.
 */
const dayOf = (template: Template, slot: SlotKey) => slotsOf(template).findIndex(day => day.includes(slot))

const label = ({ days, frequency, style, goal, earlyLate }: Template) =>
  [days, frequency, style, goal, earlyLate].join(' ')

test('every week layout is sound', () => {
  const templates = Object.values(trainingStructureTemplates).flat()
  // Each goal, style and allowed frequency gives an early and a late week: 12 times 8 frequencies
  // for three days, 18 for four, and 24 each for five and six, so 96 + 216 + 288 + 288. Changing
  // the allowed frequencies changes this number.
  expect(templates).toHaveLength(888)
  expect(new Set(templates.map(label)).size).toBe(888)

  for (const template of templates) {
    const name = label(template)
    const keys = containerKeys(template)
    const days = daysOf(template)
    const slots = slotsOf(template)
    const dayCount = Number.parseInt(template.days, 10)

    expect(keys, name).toHaveLength(126)
    // Every filled container is referenced on exactly one day, and no reference leads to an empty
    // one.
    expect(days.flat().sort(), name).toEqual(keys.filter(key => template[key]!.length > 0).sort())
    expect(new Set(slots.flat()).size, name).toBe(slots.flat().length)
    expect(
      days.map(day => day.length > 0),
      name,
    ).toEqual([1, 2, 3, 4, 5, 6, 7].map(day => day <= dayCount))
    const misplaced = keys.filter(key => template[key]!.some(slot => !slot.startsWith(key.slice(0, 2))))
    expect(misplaced, name).toEqual([])

    // Each session of a lift is one strength slot, and no two of them fall on one day.
    ;['SQ', 'BN', 'DL'].forEach((lift, i) => {
      // Length tells the slots apart: SQ1 is a strength slot, SQ11 an accessory behind it.
      const sessions = slots.map(day => day.filter(slot => slot.startsWith(lift) && slot.length === 3).length)
      expect(Math.max(...sessions), `${name} ${lift}`).toBe(1)
      expect(sessions.filter(Boolean), `${name} ${lift}`).toHaveLength(Number(template.frequency[i]))
    })

    const shared = days.filter(day =>
      ['SQ', 'DL'].every(lift => day.some(key => key.startsWith(lift))),
    ).length
    // Lifters who keep the two lifts apart share a day only when there are too few: three squats
    // and two deadlifts make 5 sessions, so a four-day week must share one.
    const squatAndDeadlift = Number(template.frequency[0]) + Number(template.frequency[2])
    if (template.style === '0') expect(shared, name).toBeGreaterThan(0)
    else expect(shared, name).toBe(squatAndDeadlift > dayCount ? 1 : 0)
  }
})

test('layouts come in pairs, the heaviest sessions early and then late in the week', () => {
  for (const templates of Object.values(trainingStructureTemplates)) {
    for (let i = 0; i < templates.length; i += 2) {
      const [early, late] = [templates[i]!, templates[i + 1]!]
      expect(label(late)).toBe(label({ ...early, earlyLate: '1' }))
      expect(early.earlyLate).toBe('0')
      expect(slotsOf(late).flat().sort()).toEqual(slotsOf(early).flat().sort())
      // Single lifts may stay on their day, but none of the heaviest sessions may move forward and
      // at least one must move back.
      const later = (['SQ1', 'BN1', 'DL1'] as const).map(slot => dayOf(late, slot) - dayOf(early, slot))
      expect(Math.min(...later), label(late)).toBeGreaterThanOrEqual(0)
      expect(Math.max(...later), label(late)).toBeGreaterThan(0)
    }
  }
})

// The lookup gives the early week, since it comes first in its pair. With two benches a week the
// second session takes slot BN3, so the entry BN2:21 turns into BN3,BN21.
test.each([
  ['121', '0', 'BN1,BN11,UB11,LD11,TR11 SQ1,SQ11,DL1,DL11,CO21 BN3,BN21,FD21,LA11,BI11'],
  ['121', '1', 'SQ1,SQ11,BN1,BN21,TR11 DL1,DL11,UB11,LD11,BI11 BN3,BN11,FD21,LA11,CO21'],
  [
    '232',
    '0',
    'SQ1,SQ11,BN2,DL1,DL21,UB11 BN1,BN11,FD21,LA11,TR11,BI11,CO21 SQ3,SQ21,BN3,BN21,DL3,DL11,LD11',
  ],
])('a three-day powerlifting week %s in style %s finds its early layout', (frequency, style, slots) => {
  const template = findTrainingStructureTemplate({ days: '3Day', frequency, style, goal: 'PL' })!
  expect(slotsOf(template).map(String).join(' ').trim()).toBe(slots)
})

test('no two lifts that tire each other are heaviest together while the week has another day', () => {
  const templates = Object.values(trainingStructureTemplates).flat()
  for (const template of templates.filter(({ days }) => days !== '3Day')) {
    const name = label(template)
    const benchDay = slotsOf(template)[dayOf(template, 'BN1')]!.join()
    // The pattern relies on squats standing before deadlifts within a day, the order in which the
    // generator places the main lifts.
    expect(/SQ\d.*DL\d/.test(benchDay), name).toBe(false)
    const { style, goal, frequency, earlyLate } = template
    // With three squats a week there may be one day left to pull.
    if (style === '0' || goal === 'EQ' || earlyLate === '1' || frequency.startsWith('3')) continue
    // The heaviest pull must come at least two days after the heaviest squat, not merely on
    // another day.
    expect(dayOf(template, 'DL1') - dayOf(template, 'SQ1'), name).toBeGreaterThan(1)
  }
})

test('no day has ten exercises', () => {
  const templates = Object.values(trainingStructureTemplates).flat()
  const crowded = templates.filter(template => slotsOf(template).some(day => day.length > 9))
  expect(crowded.map(label)).toEqual([])
})

test('equipped lifters wear their gear in the last session of each lift', () => {
  const templates = Object.values(trainingStructureTemplates).flat()
  for (const template of templates.filter(({ goal }) => goal === 'EQ')) {
    for (const lift of ['SQ', 'BN', 'DL'] as const) {
      // The gear slot is looked for on the last day that has any slot of the lift; a missing one
      // gives -1 and fails too.
      const lastDay = slotsOf(template).findLastIndex(day => day.some(slot => slot.startsWith(lift)))
      expect(dayOf(template, `${lift}31`), `${label(template)} ${lift}`).toBe(lastDay)
    }
  }
})

test('a found layout is the caller’s own', () => {
  const wanted = { days: '4Day', frequency: '222', style: '0', goal: 'PB' } as const
  // Container SQ3 is empty here, because two squats fill only SQ1 and SQ2, though the second holds
  // the slot SQ3. A push into the copy must not show up in the next lookup, while the table's own
  // arrays are frozen and throw.
  findTrainingStructureTemplate(wanted)!.SQ3!.push('SQ5')
  expect(findTrainingStructureTemplate(wanted)!.SQ3).toEqual([])
  expect(() => trainingStructureTemplates['4Day'][0]!.SQ3!.push('SQ5')).toThrow()
  expect(findTrainingStructureTemplate({ ...wanted, frequency: '022' })).toBeUndefined()
  expect(findTrainingStructureTemplate({ ...wanted, days: '2Day' })).toBeUndefined()
})
