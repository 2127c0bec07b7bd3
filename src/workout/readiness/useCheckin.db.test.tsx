/*
 * Runs the check-in hook against a database, through a whole check-in and the opening of a second
 * one. The first refuses an empty and a far too high bodyweight, then submits a valid one, and the
 * test reads back the documents this has written. The second has to open with the stored answers
 * and to follow a change of units.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { useEarlierReadiness } from '#/program/day/session/useEarlierReadiness'
import { arrival, startProgram } from '#/program/testing'
import { updateProfile } from '#/state/profile'
import { stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { useCheckin } from './useCheckin'

test('a check-in logs the bodyweight, starts the day, and opens again with its answers', async () => {
  const home = await startProgram('pyrrel')
  // The weight is in kilograms but the lifter's units are pounds, so the field has to convert 80
  // to 176.4.
  await adminDb.write([{ path: home, merge: { units: 0, bodyweight: { value: 80, units: 'kg' } } }])
  await stateWhere(({ firebase }) => firebase.profile.bodyweight && firebase.profile.units === 0)
  const finished = (hours: number, score: number) => ({
    path: `${home}/readiness/earlier_${hours}`,
    set: {
      date: new Date(Date.now() - hours * 3_600_000),
      finalScore: { squat: score, bench: score, deadlift: score, upperPull: score },
    },
  })
  // The expected score of 3 belongs to the session of 48 hours ago. Those of 3 hours ago and of
  // 169, an hour more than seven days, must not be taken.
  await adminDb.write([finished(3, 5), finished(48, 3), finished(169, 1)])
  const earlier = showHook(useEarlierReadiness)
  await expect.poll(() => earlier.current?.lastScores).toMatchObject({ squat: 3 })

  const open = () => showHook(() => useCheckin({ isOffDay: false, onRefused: () => {}, onStarted: () => {} }))

  const first = open()
  await expect.poll(() => first.current?.answers.userBodyweight).toBe('176.4')
  // An empty text is an answer too, so the profile's bodyweight doesn't come back into the field.
  first.current!.answer({ userBodyweight: '' })
  await expect.poll(() => first.current!.answers.userBodyweight).toBe('')
  await first.current!.submit()
  await expect.poll(() => first.current!.bodyweightFault).toBe('Required')
  // 1984 lb are about 900 kg. After the refused submit, the fault follows each answer without
  // another submit.
  first.current!.answer({ userBodyweight: '1984' })
  await expect.poll(() => first.current!.bodyweightFault).toBe('Invalid weight')
  first.current!.answer({ userBodyweight: '450' })
  await expect.poll(() => first.current!.bodyweightFault).toBeUndefined()

  first.current!.answer({ userBodyweight: '181.5', userSleep: 4, userMotivation: 4 })
  await expect.poll(() => first.current!.answers.userSleep).toBe(4)
  await first.current!.submit()
  await arrival()
  const [day] = await adminDb.list(`${home}/weightlog`)
  const [weighing] = await adminDb.list(`${home}/weightlog/${day!.id}/entries`)
  // 181.5 lb are 82.327 kg. The log and the program get kilograms, while the profile keeps the
  // number and unit as typed.
  expect(weighing!.fields).toMatchObject({ weight: expect.closeTo(82.327, 3), weightUnit: '0' })
  expect(await adminDb.get(home)).toMatchObject({ bodyweight: { value: 181.5, units: 'lb' } })
  expect(await adminDb.get(`${home}/program/programDetails`)).toMatchObject({
    userBioData: { bodyweight: expect.closeTo(82.327, 3) },
  })
  expect(await adminDb.get(`${home}/programDays/week1_1`)).toMatchObject({ status: 'active' })
  const sessions = await adminDb.list(`${home}/readiness`)
  // The three sessions written above have no initialScore, so only the submitted one is left.
  const scores = sessions.flatMap(({ fields }) => fields.initialScore ?? [])
  expect(scores).toEqual([{ score: 4, squat: 3.6, bench: 3.6, deadlift: 3.6, upperPull: 3.6 }])

  const second = open()
  await expect.poll(() => second.current?.answers).toMatchObject({ userBodyweight: '181.5', userSleep: 4 })
  // Nothing is touched in the second check-in, so its bodyweight is worked out anew from the
  // profile's 181.5 lb.
  await updateProfile({ units: 1 })
  await expect.poll(() => second.current?.answers).toMatchObject({ userBodyweight: '82.3', userSleep: 4 })
})
