/*
 * Holds the set group templates to rules for every block and slot type, then pins exact volumes
 * for a few slots. The exact cases go through the lookup by week code and are boiled down to short
 * strings, so a changed number shows as a readable difference. Week codes that lead to no block
 * must give undefined.
 */
import { expect, test } from 'vitest'
import { findSetGroupTemplate, setGroupVolumeTemplates } from '#/data/setGroups'
import { slotTypes } from '#/model/slotDefaults'
import type { SetGroupName, SetGroupTemplate } from '#/model/slotTypes'

/** "reps @ RPE = fraction of the max" of the groups in use, by their weekly pattern. */
function describeVolume({ volume }: SetGroupTemplate): string[] {
  const { orvaneTopSets: top, orvaneWorkSets: work } = volume
  // Reps join with a dash, so the range [4, 8] prints as 4-8; RPE and percentage are arrays of one
  // number, which print bare.
  const sets = (name: string, group: typeof top) =>
    `${name} ${group.reps?.join('-')} @ ${group.rpe} = ${group.percentage}`
  return [
    ...(top.tsIsUsed ? [`${sets('top', top)} ${top.tsProgression}`] : []),
    ...(work.wsIsUsed ? [`${sets('work', work)} ${work.wsProgression}`] : []),
  ]
}

test('every kind of block has sound set groups for each slot type', () => {
  for (const [key, rows] of Object.entries(setGroupVolumeTemplates)) {
    expect(
      rows.map(row => row.type),
      key,
    ).toEqual(slotTypes)
    for (const { type, volume } of rows) {
      for (const name of Object.keys(volume) as SetGroupName[]) {
        const group = volume[name]
        const label = `${key} ${type} ${name}`
        const prefix =
          name === 'orvaneIntermediateSets' ? 'is' : (`${name[6]!.toLowerCase()}s` as 'ts' | 'ws' | 'ls')
        expect(group[`${prefix}RpeProgression`], label).toHaveLength(6)
        expect(group.rpe![0]! + group.rir![0]!, label).toBe(10)
        // Groups that aren't performed take the work sets' RPE plus 2, so a cap is needed: a
        // higher-rep slot of an H block works at 9, and its 11 becomes 10.
        expect(group.rpe![0], label).toBeLessThanOrEqual(10)
        // Sets of as many reps as possible carry no load.
        if (group.reps![0] === -1) expect(group.percentage, label).toEqual([0])
        else expect(group.percentage![0], label).toBeGreaterThan(0.6)
      }
      expect(volume.orvaneWorkSets.wsIsUsed, `${key} ${type}`).toBe(true)
    }
  }
})

// P43_3 loses its week digit to find P4_3, whose strength work is 2 reps; the top set has two
// fewer but at least one, hence a single.
test.each([
  ['P43_3', '1', ['top 1 @ 6 = 0.8695 add_intensity', 'work 2 @ 6 = 0.85 intro_intensity']],
  ['P43_3', '33', ['top 1 @ 7 = 0.8915 intro_intensity', 'work 2 @ 6 = 0.85 intro_intensity']],
  ['P43_3', '5', ['work 2 @ 7 = 0.8695 intro_intensity']],
  ['P43_3', '12', ['work 4-8 @ 7 = 0.8 intro_intensity']],
  ['P43_3', '26', ['work 6-10 @ 8 = 0.785 intro_intensity']],
  ['S41_1', '1', ['top 3 @ 6 = 0.832 add_intensity', 'work 5 @ 7 = 0.8155 intro_intensity']],
  // Nobody wears gear for many reps.
  ['H41_2', '31', ['top 3 @ 6 = 0.832 add_intensity', 'work 3 @ 7 = 0.85 intro_intensity']],
  ['S41_1', '31', ['top 2 @ 6 = 0.85 add_intensity', 'work 2 @ 7 = 0.8695 intro_intensity']],
  ['H4T2_2', '11', ['work 8-12 @ 8 = 0.756 intro_intensity']],
])('in week %s slot %s starts with %s', (weekCode, type, volume) => {
  expect(describeVolume(findSetGroupTemplate(weekCode, type)!)).toEqual(volume)
})

// H41_4 fails only by its version, as blocks have versions 1 to 3; the others match no block at
// all.
test.each(['FinalPhase', 'B81_1', 'H51_1', 'H41_4'])('week %s has no set groups', weekCode => {
  expect(findSetGroupTemplate(weekCode, '1')).toBeUndefined()
})
