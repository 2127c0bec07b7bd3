/*
 * Loads the page's listeners by importing them for their effect, then sends hand-made mouse events
 * to plain elements. What reaches a listener on the body, or what `dispatchEvent` returns, shows
 * whether an event was let through.
 */
import { expect, test } from 'vitest'
import './page'

test('a double tap reaches only the screen that its first tap hit', () => {
  document.body.innerHTML = '<button>Done</button><button>Nutrition</button>'
  const [done, nutrition] = Array.from(document.querySelectorAll('button'))
  const reached: string[] = []
  document.body.addEventListener('click', ({ target }) => reached.push((target as Element).innerHTML))
  const tap = (button: Element | undefined, clientX: number) =>
    button!.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1, clientX }))

  // The second tap lands 5 pixels from the first, on another button, and is dropped. The third
  // hits that same button 120 pixels from the first and passes.
  tap(done, 180)
  tap(nutrition, 185)
  expect(reached).toEqual(['Done'])
  tap(nutrition, 300)
  expect(reached).toEqual(['Done', 'Nutrition'])
})

test('the second press of a double click selects a word of a text, but none on a page that the first one opened', () => {
  document.body.innerHTML = '<button>Next</button><p>What is your sex?</p>'
  const [next, text] = Array.from(document.body.children)
  // `dispatchEvent` returns false only if a listener prevented the default of a cancelable event,
  // so false here means that no word gets selected.
  const press = (element: Element | undefined, detail: number) =>
    element!.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, cancelable: true, detail }))
  const click = (element: Element | undefined) =>
    element!.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1 }))

  click(next)
  expect(press(text, 2)).toBe(false)
  // With this click the text itself has taken the first press, so the second one may select.
  click(text)
  expect(press(text, 2)).toBe(true)
})
