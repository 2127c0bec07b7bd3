/*
 * Finds, fills and passes the pages of the questionnaires for the browser tests, with answer
 * walking a list of questions in order.
 */
import type { Page } from './phone'

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
export const heading = (page: Page, name: string) => page.getByRole('heading', { name })
/**
 * A name may be part of a label, but it has to fit just one radio on the page or the click fails.
 */
export const choose = async (page: Page, ...names: string[]) => {
  for (const name of names) await page.getByRole('radio', { name }).click()
}
export const enter = (page: Page, field: string, text: string) =>
  page.getByRole('textbox', { name: field, exact: true }).fill(text)

/** Without an answer it is passed by with "Next" as it stands. */
export type Question = [title: string, answer?: (page: Page) => Promise<void>]

/**
 * Nothing is awaited after the last question, so the caller has to wait for what follows it.
 */
export async function answer(page: Page, questions: Question[]) {
  for (const [title, giveAnswer] of questions) {
    await heading(page, title).waitFor()
    await giveAnswer?.(page)
    // Which passes no question unseen.
    await page.getByRole('button', { name: 'Next', exact: true }).dblclick({ delay: 50 })
  }
}
