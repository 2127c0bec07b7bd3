/*
 * Deletes one lifter's account through the app and checks the database and the browser's storage
 * afterwards. The lifter is signed in on two devices, of which only one does the deleting. A
 * second lifter, who never signs in, serves as the measure of what must survive. Refused passwords
 * come first, so that the test also shows that they delete nothing.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../backend/testing/admin'
import { createLifter, PASSWORD } from './lifter'
import { eventually, openPhone, type Page } from './phone'

/**
 * Takes the last match, because the same name can be on the page twice: a second press of Delete
 * Account confirms what the first one opened.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click()

async function signIn(page: Page, email: string) {
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD)
  await press(page, 'Sign In')
  await page.getByRole('tab', { name: 'Profile' }).click()
}

async function give(page: Page, password: string) {
  const field = page.getByRole('textbox', { name: 'Password' }).last()
  await field.fill(password)
  await field.press('Enter')
}

/** All that the page's storages hold, as text. */
const readDevice = (page: Page) =>
  page.evaluate(async () => {
    const answer = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result)
        request.onerror = () => reject(request.error)
      })
    const texts = [JSON.stringify(localStorage)]
    for (const { name } of await indexedDB.databases()) {
      const database = await answer(indexedDB.open(name!))
      for (const store of Array.from(database.objectStoreNames)) {
        const records = database.transaction(store).objectStore(store)
        // Keys are read along with the records, since an id may occur in a key alone. The second
        // request follows directly on the first one's success, while the transaction is still
        // active; waiting for anything else in between could let it end.
        texts.push(
          name!,
          store,
          JSON.stringify([await answer(records.getAllKeys()), await answer(records.getAll())]),
        )
      }
      // An open connection would hold up the app if it deletes this database.
      database.close()
    }
    return texts.join('\n')
  })

const countDays = async (home: string) => (await adminDb.list(`${home}/programDays`)).length

test('a lifter who deletes their account leaves nothing behind, and another one loses nothing', async () => {
  const [lifter, other] = await Promise.all([createLifter(), createLifter()])
  const [{ page, problems }, { page: tablet }] = await Promise.all([
    openPhone({ path: '/sign-in' }),
    openPhone({ path: '/sign-in' }),
  ])
  await Promise.all([page, tablet].map(device => signIn(device, lifter.email)))
  const uid = lifter.home.replace('users/', '')
  // Waits until the lifter's days are on the device. Otherwise their absence at the end would
  // prove nothing.
  await eventually(async () => expect(await readDevice(page)).toMatch(`${uid}/programDays`))
  await press(page, 'Settings')
  await page.getByRole('button', { name: /^Account/ }).click()

  await press(page, 'Delete Account')
  await page.getByText('This action cannot be undone.').waitFor()
  await press(page, 'Delete Account')
  await give(page, 'short')
  await page.getByText('Password is too short').waitFor()
  await give(page, 'not-this-one')
  await page.getByText('Your current password is incorrect, please try again').waitFor()
  const days = await countDays(other.home)
  // Both lifters start with equally many days, so equal counts show that the refused attempts
  // removed none.
  expect(await countDays(lifter.home)).toBe(days)

  await give(page, PASSWORD)
  // The tablet has to be signed out too, though nothing was pressed on it.
  await Promise.all([page, tablet].map(device => device.getByRole('link', { name: 'Sign in' }).waitFor()))
  expect(await adminDb.get(lifter.home)).toBeUndefined()
  expect(await countDays(lifter.home)).toBe(0)
  expect(await countDays(other.home)).toBe(days)
  // The device may be cleared a little after the sign-in link shows, so this check is repeated
  // until it holds.
  await eventually(
    async () => expect(await readDevice(page)).not.toMatch(new RegExp(`${uid}|${lifter.email}`)),
    10,
  )
  expect(problems).toEqual([])
})
