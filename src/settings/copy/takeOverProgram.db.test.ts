import { beforeEach, expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { writeProgram } from '#/program/testing'
import { auth } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { copyProgram, importToEmulator } from './takeOverProgram'

const MEET = new Date('2027-05-01T00:00:00Z')

let home: string
let userToCopy: string
beforeEach(async () => {
  const lifter = await signUpLifter()
  userToCopy = auth.currentUser!.email!
  await writeProgram(lifter)
  const details = { userBioData: { birthday: MEET }, userProgramData: { meetDate: MEET, startDate: MEET } }
  await adminDb.write([{ path: `users/${lifter}/program/programDetails`, merge: details }])
  const administrator = await signUpLifter()
  home = `users/${administrator}`
  await writeProgram(administrator)
  await adminDb.write([{ path: home, merge: { role: 'admin' } }])
})

const readDetails = () => adminDb.get(`${home}/program/programDetails`)
const notice = () => Store.getState().notifications

test.each([
  ['copies', copyProgram],
  ['imports', importToEmulator],
])('an administrator %s the program of another user', async (_, copy) => {
  expect(await Store.dispatch(copy({ userToCopy: userToCopy.toUpperCase() }))).toBe(true)
  expect(await readDetails()).toMatchObject({ userProgramData: { meetDate: MEET } })
  expect(notice()).toMatchObject({ alertType: 'success', title: 'Program copied and regenerated!' })
  expect(Store.getState().globalUI.showLoading).toBe(false)
})

test('a copy that fails leaves the administrator their own program', async () => {
  const own = await readDetails()
  expect(await Store.dispatch(copyProgram({ userToCopy: 'nobody@example.com' }))).toBe(false)
  expect(notice()).toMatchObject({
    alertType: 'error',
    description: expect.stringContaining('Unable to copy program'),
  })
  await adminDb.write([{ path: home, merge: { role: 'user' } }])
  expect(await Store.dispatch(copyProgram({ userToCopy }))).toBe(false)
  expect(await readDetails()).toEqual(own)
  expect(own).toMatchObject({ userProgramData: expect.any(Object) })
})
