// In a browser. Touchables know the keys of buttons only; here are those that a browser's own controls have.

const isNative = (control: HTMLElement) => control.matches('a, button, input')

/** Not even Enter clicks a link that isn't the browser's own. */
const pressedBy: Record<string, string> = {
  ' ': '[role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem]',
  Enter: '[role=link]',
}

const previous = { ArrowLeft: -1, ArrowUp: -1 }
const next = { ArrowRight: 1, ArrowDown: 1 }
const groups: { name: string; member: string; steps: Record<string, number> }[] = [
  { name: '[role=radiogroup]', member: '[role=radio]', steps: { ...previous, ...next } },
  { name: '[role=menu]', member: '[role=menuitem]', steps: { ArrowUp: -1, ArrowDown: 1 } },
  { name: '[role=tablist]', member: '[role=tab]', steps: { ArrowLeft: -1, ArrowRight: 1 } }, // the others scroll
]

const findMembers = (group: Element, member: string) =>
  Array.from(group.querySelectorAll<HTMLElement>(member)).filter(
    control => !control.matches(':disabled, [aria-disabled=true]'),
  )

/**
 * Arrows lead through a group, and choose the radio button that they come to. In what lies over the page they don't: a
 * choice may close it.
 */
function goThroughGroup(control: HTMLElement, key: string): boolean {
  const kind = groups.find(({ member }) => control.matches(member))
  const step = kind?.steps[key]
  const group = kind && control.closest(kind.name)
  if (!step || !group) return false
  const members = findMembers(group, kind.member)
  const neighbour = members[(members.indexOf(control) + step + members.length) % members.length]
  neighbour?.focus()
  if (neighbour?.matches('[role=radio]') && !neighbour.closest('[role=dialog]')) neighbour.click()
  return true
}

/** Tab stops once at a group of radio buttons: at the chosen one, or where it comes from. */
function passGroups(isBackwards: boolean) {
  const passed: [HTMLElement, string | null][] = []
  for (const group of Array.from(document.querySelectorAll('[role=radiogroup]'))) {
    const radios = findMembers(group, '[role=radio]')
    const stop =
      radios.find(radio => radio === document.activeElement) ??
      radios.find(radio => radio.matches('[aria-checked=true]')) ??
      radios.at(isBackwards ? -1 : 0)
    for (const radio of radios) if (radio !== stop) passed.push([radio, radio.getAttribute('tabindex')])
  }
  for (const [radio] of passed) radio.tabIndex = -1
  setTimeout(() => {
    for (const [radio, tabIndex] of passed)
      if (tabIndex === null) radio.removeAttribute('tabindex')
      else radio.setAttribute('tabindex', tabIndex)
  })
}

/** Enter makes a text field give its focus away, which only hides the keyboard of a phone. */
function stayIn(field: HTMLInputElement) {
  if (!matchMedia('(pointer: fine)').matches) return
  const takeBack = () => document.activeElement === document.body && field.focus({ preventScroll: true })
  setTimeout(() => setTimeout(takeBack)) // it does so behind this event
}

document.addEventListener(
  'keydown',
  event => {
    const { key, target: control, repeat } = event
    if (event.altKey || event.ctrlKey || event.metaKey || !(control instanceof HTMLElement)) return
    if (key === 'Tab') return passGroups(event.shiftKey)
    if (key === 'Enter' && control instanceof HTMLInputElement) return stayIn(control)
    if (goThroughGroup(control, key)) return event.preventDefault()
    const controls = pressedBy[key]
    if (!controls || isNative(control) || !control.matches(controls)) return
    event.preventDefault()
    if (!repeat) control.click()
  },
  true, // touchables keep Enter to themselves
)
