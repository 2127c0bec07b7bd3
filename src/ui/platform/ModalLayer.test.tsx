/*
 * Draws layers into a document and checks what they do to the page around them: where the focus
 * goes as they open, overlap and close, what becomes inert, and what the browser's back button
 * does while one is open.
 */
import { act } from 'react'
import { Text, TextInput, View } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import { controls, draw } from '../testing/draw'
import { ModalLayer } from './ModalLayer'

const field = (label: string) => document.querySelector<HTMLInputElement>(`[aria-label="${label}"]`)
/**
 * `inert` holds for everything inside an element, but the property shows only on the element
 * itself, so the parents are searched too. A missing field counts as not inert.
 */
const isInert = (element: Element | null) => !!element && hasInertParent(element)
const hasInertParent = (element: Element): boolean =>
  (element as HTMLElement).inert || (!!element.parentElement && hasInertParent(element.parentElement))

test('the focus stays in what lies on top, and comes back to where it was, even from a layer above a closed one', async () => {
  const screen = (...open: string[]) => (
    <>
      <View>
        <TextInput aria-label="page" />
      </View>
      {open.map(name => (
        <ModalLayer key={name} onClose={vi.fn()}>
          <Text role="heading">{`Title of ${name}`}</Text>
          <TextInput aria-label={name} autoFocus={name === 'dialog'} />
        </ModalLayer>
      ))}
    </>
  )
  const redraw = await draw(screen())
  field('page')?.focus()

  await redraw(screen('sheet'))
  const [sheet] = controls('dialog')
  expect(document.activeElement).toBe(sheet)
  expect(document.getElementById(sheet?.getAttribute('aria-labelledby') ?? '')?.textContent).toBe(
    'Title of sheet',
  )
  expect([isInert(field('page')), isInert(field('sheet'))]).toEqual([true, false])

  field('sheet')?.focus()
  await redraw(screen('sheet', 'dialog'))
  expect(document.activeElement).toBe(field('dialog'))
  expect([isInert(field('page')), isInert(field('sheet')), isInert(field('dialog'))]).toEqual([
    true,
    true,
    false,
  ])

  // The sheet leaves from below the dialog and takes along the field that had the focus when the
  // dialog opened, so the last closing has to lead back to the page's field.
  await redraw(screen('dialog'))
  expect(document.activeElement).toBe(field('dialog'))
  await redraw(screen())
  expect(document.activeElement).toBe(field('page'))
  expect(isInert(field('page'))).toBe(false)
})

test('where a layer has taken away what opened it, the focus goes to what stands there now', async () => {
  // The key changes with the label, so React replaces the field instead of renaming it, and the
  // element that had the focus is gone once the layer closes.
  const screen = (opener: string, isOpen: boolean) => (
    <>
      <TextInput aria-label="before" />
      <View key={opener}>
        <TextInput aria-label={opener} />
      </View>
      {isOpen && <ModalLayer onClose={vi.fn()} />}
    </>
  )
  const redraw = await draw(screen('Start timer', false))
  field('Start timer')?.focus()
  await redraw(screen('Start timer', true))
  await redraw(screen('0:59', false))
  expect(document.activeElement).toBe(field('0:59'))
})

test("a browser's back button closes the layer on top and leaves the page as it is", async () => {
  const [close, leave] = [vi.fn(), vi.fn()]
  // `history.back()` takes effect later, so the expectations are tried again until they hold, for
  // 5 seconds at most.
  const goBack = (isDone: () => void) =>
    act(async () => {
      history.back()
      await vi.waitFor(isDone, 5000)
    })
  const expectCalls = (...counts: number[]) =>
    expect([close, leave].map(({ mock }) => mock.calls.length)).toEqual(counts)
  history.replaceState({ id: 'first' }, '')
  history.pushState({ id: 'second' }, '')
  // Stands for the page's own answer to the back button: the first press must close the layer
  // without reaching it, the second, with the layer gone, must reach it.
  window.addEventListener('popstate', leave)
  onTestFinished(() => window.removeEventListener('popstate', leave))

  const redraw = await draw(<ModalLayer onClose={close} />)
  await new Promise(resolve => setTimeout(resolve, 350))
  await goBack(() => {
    expectCalls(1, 0)
    expect(history.state).toEqual({ id: 'second' })
  })
  await redraw(null)
  await goBack(() => expectCalls(1, 1))
})
