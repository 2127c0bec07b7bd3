/*
 * Shows a modal `dialog` element and settles a promise with the index of the button that ended it.
 * A click, the back handler and a step back in the browser's history all end in `done`, which
 * unregisters both handlers, takes the box out of the page and resolves. Each call builds its own
 * box, while the style sheet is shared and added once.
 */
import type { AlertButton } from './alertButton'
import { holdHistory } from './heldHistory'
import { onBack } from './onBack'

const css = `
.system-alert { border: 0; border-radius: 14px; padding: 0; width: 280px; max-width: calc(100vw - 48px);
  font: 15px/1.4 -apple-system, Roboto, "Segoe UI", sans-serif; color: #1b1b1f; background: #fff; text-align: center; }
.system-alert::backdrop { background: rgba(0, 0, 0, .4); }
.system-alert h3 { font-size: 17px; margin: 20px 20px 4px; }
.system-alert p { margin: 0 20px 20px; white-space: pre-line; }
.system-alert div { display: flex; flex-wrap: wrap; border-top: 1px solid #ccc8; }
.system-alert button { flex: 1 0 auto; min-height: 48px; padding: 0 12px; border: 0; background: none; font: inherit;
  font-weight: 600; color: #1a5fd0; cursor: pointer; }
.system-alert button + button { border-left: 1px solid #ccc8; }
.system-alert button.destructive { color: #c62828; }
.system-alert button:focus-visible { outline: 2px solid #1a5fd0; outline-offset: -4px; border-radius: 10px; }
[data-theme=dark] .system-alert { color: #f1f0f4; background: #2b2b30; }
[data-theme=dark] .system-alert button { color: #8ab4f8; }
[data-theme=dark] .system-alert button.destructive { color: #ff8a80; }`

let styled = false
function addStyle() {
  if (styled) return
  styled = true
  document.head.appendChild(document.createElement('style')).textContent = css
}

/** Resolves to the index of the pressed button. */
export const showAlert = (title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]) =>
  new Promise<number>(resolve => {
    addStyle()
    const box = document.body.appendChild(document.createElement('dialog'))
    box.className = 'system-alert'
    box.setAttribute('role', 'alertdialog')
    box.setAttribute('aria-label', title)
    // Text goes in as `textContent`, so markup in a title or message shows as plain characters.
    const add = (tag: string, text: string, parent: Element = box) =>
      Object.assign(parent.appendChild(document.createElement(tag)), { textContent: text })
    const done = (index: number) => {
      // Both registrations go first, so that a later step back no longer reaches this closed box.
      removals.forEach(remove => remove())
      box.close()
      box.remove()
      resolve(index)
    }
    const cancelling = buttons.findIndex(button => button.style === 'cancel')
    // Going back counts as pressing the first button styled `cancel`. Without one, `findIndex`
    // gives -1 and `Math.max` makes it 0, so the default lone OK resolves to 0.
    const cancel = () => done(Math.max(0, cancelling))
    const removals = [onBack(cancel), holdHistory(cancel)]
    add('h3', title)
    add('p', message)
    const row = box.appendChild(document.createElement('div'))
    buttons.forEach((button, index) => {
      const element = add('button', button.text, row)
      element.className = button.style ?? 'default'
      element.addEventListener('click', () => done(index))
    })
    box.addEventListener('cancel', event => event.preventDefault()) // Escape goes through onBack
    box.showModal()
  })
