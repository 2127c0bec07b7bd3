/*
 * Sends key events to small pieces of HTML and checks the clicks, focus and tab stops that follow.
 * Importing `controlKeys` for its side effect puts its listener on the document; it stays there
 * for all the tests, while `draw` replaces the body for each case.
 */
import { expect, test } from 'vitest'
import './controlKeys'

const press = (control: Element | undefined, key: string, modifiers = {}) =>
  control!.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true, ...modifiers }))

function draw(html: string) {
  document.body.innerHTML = html
  const clicked: string[] = []
  // Clicks bubble, so one listener on the outermost element records the text of whichever control
  // was clicked, in order.
  document.body.firstElementChild!.addEventListener('click', ({ target }) =>
    clicked.push((target as Element).innerHTML),
  )
  const controls = Array.from(document.querySelectorAll<HTMLElement>('[tabindex]'))
  return { clicked, controls }
}

/**
 * The disabled member sits in the middle, so an arrow that failed to skip it would show.
 */
const group = (name: string, member: string) => `
  <div role="${name}">
    <div role="${member}" tabindex="0">first</div>
    <div role="${member}" tabindex="0" aria-disabled="true">disabled</div>
    <div role="${member}" tabindex="0">last</div>
  </div>`

test.each([
  ['link', 'Enter', 1],
  ['checkbox', ' ', 1],
  ['link', ' ', 0],
])('a %s is pressed by "%s" %i times, however long the key is held', (role, key, count) => {
  const { clicked, controls } = draw(`<div><div role="${role}" tabindex="0">control</div></div>`)
  press(controls[0], key)
  press(controls[0], key, { repeat: true })
  expect(clicked).toHaveLength(count)
})

// Each case starts at the first member. Two are enabled, so ArrowUp goes to (0 - 1 + 2) % 2 = 1,
// around the end to the last. Only radio buttons are clicked on arrival, and a tab list ignores
// the vertical arrows.
test.each([
  ['radiogroup', 'radio', 'ArrowRight', 'last', ['last']],
  ['radiogroup', 'radio', 'ArrowUp', 'last', ['last']],
  ['menu', 'menuitem', 'ArrowDown', 'last', []],
  ['tablist', 'tab', 'ArrowRight', 'last', []],
  ['tablist', 'tab', 'ArrowDown', 'first', []],
])('in a %s of %ss %s leads to the %s one', (name, member, key, reached, chosen) => {
  const { clicked, controls } = draw(group(name, member))
  controls[0]!.focus()
  press(controls[0], key)
  expect(document.activeElement?.innerHTML).toBe(reached)
  expect(clicked).toEqual(chosen)
})

test('in a dialog, which a choice may close, arrows choose nothing', () => {
  const { clicked, controls } = draw(`<div role="dialog">${group('radiogroup', 'radio')}</div>`)
  press(controls[0], 'ArrowRight')
  expect(document.activeElement?.innerHTML).toBe('last')
  expect(clicked).toEqual([])
})

test('Tab stops at the chosen one of several radio buttons only, and leaves them as they were', async () => {
  const { controls } = draw(group('radiogroup', 'radio'))
  const stops = () => controls.filter(({ tabIndex }) => tabIndex === 0).map(({ innerHTML }) => innerHTML)
  controls[2]!.setAttribute('aria-checked', 'true')
  press(document.body, 'Tab')
  // The first radio button has lost its stop to the checked one. The disabled one keeps its own,
  // as the handler leaves it out of the group's members.
  expect(stops()).toEqual(['disabled', 'last'])
  // The handler restores the stops in a timeout of its own, set earlier, so this one ends after
  // it.
  await new Promise(resolve => setTimeout(resolve))
  expect(stops()).toEqual(['first', 'disabled', 'last'])
})
