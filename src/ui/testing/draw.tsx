import { act, type ReactNode } from 'react'
import { createRoot } from 'react-dom/client'
import { PaperProvider } from 'react-native-paper'
import { onTestFinished } from 'vitest'
import { lightTheme } from '#/theme/appTheme'

/** Puts widgets on a page of their own; drawn again, they get new properties. */
export async function draw(widgets: ReactNode) {
  const root = createRoot(document.body.appendChild(document.createElement('main')))
  const redraw = (next: ReactNode) =>
    act(async () => root.render(<PaperProvider theme={lightTheme}>{next}</PaperProvider>))
  onTestFinished(async () => {
    await act(async () => root.unmount())
    document.body.replaceChildren()
  })
  await redraw(widgets)
  return redraw
}

/** Without what is drawn only to be measured. */
function nameOf(element: Element): string | null {
  const shown = element.cloneNode(true) as Element
  shown.querySelectorAll('[aria-hidden=true]').forEach(hidden => hidden.remove())
  return element.getAttribute('aria-label') ?? shown.textContent
}

/** The controls of a role, or those of them with this name, in the order of the page. */
export const controls = (role: string, name?: string) =>
  Array.from(document.querySelectorAll<HTMLElement>(`[role=${role}]`)).filter(
    element => name === undefined || nameOf(element) === name,
  )

export async function press(role: string, name: string) {
  const [control, ...others] = controls(role, name)
  if (!control || others.length) throw new Error(`${others.length + Number(!!control)} × ${role} "${name}"`)
  await act(async () => {
    control.click()
    await new Promise(resolve => setTimeout(resolve)) // measuring answers later
  })
}

/** Replaces the text of the field with this label, as a typing user does. */
export async function write(label: string, text: string) {
  const field = document.querySelector<HTMLInputElement>(`input[aria-label="${label}"]`)
  if (!field) throw new Error(`No field "${label}"`)
  // React overlooks what is assigned to the element's own `value`.
  const value = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')
  await act(async () => {
    value?.set?.call(field, text)
    field.dispatchEvent(new Event('input', { bubbles: true }))
  })
}
