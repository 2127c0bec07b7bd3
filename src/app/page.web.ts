import { navigationRef } from '#/navigation/openScreen'
import { onceLookedAt } from '#/questions/onceLookedAt'
import './controlKeys'
import './focusRing'
import './returnFocus'

// A drawing keeps its size in a tight row, as it does on phones, and a control that is held or pressed twice selects no
// text. The focus ring lies inside the control's edge where the control is clipped there, above what fills the control,
// and has two tones to show on every colour. Text fields show the focus by their frame and cursor: an outline of the
// browser's own kind would be drawn even without any width. A page or a dialog that takes the focus as a whole shows
// none. What gets the focus is scrolled out from under the tab bar.
const css = `
svg { flex-shrink: 0; }
:is(a, button, [role=button], [role=tab], [role=radio], [role=checkbox]) { -webkit-user-select: none; user-select: none; }
input, textarea, [role=dialog], [tabindex='-1'] { outline-style: none; }
:has(+ [role=tablist]) :focus { scroll-margin-bottom: calc(80px + env(safe-area-inset-bottom)); }
input[role=switch]:focus-visible { border-radius: 10px; box-shadow: 0 0 0 2px #fff, 0 0 0 4px #1c1b1f; }
:is([tabindex], button[role]):focus-visible:not(input, textarea, [role=dialog]) { outline: none; }
:is([tabindex], button[role]):focus-visible:not(input, textarea, [role=dialog], [tabindex='-1'])::after {
  content: '';
  position: absolute;
  inset: 0;
  z-index: 1;
  pointer-events: none;
  border-radius: inherit;
  box-shadow: inset 0 0 0 2px #1c1b1f, inset 0 0 0 4px #fff;
}
[data-has-room]:focus-visible::after { inset: -4px !important; }`

document.head.appendChild(document.createElement('style')).textContent = css

// The second tap of a double tap is meant for what the first one hit. When that has opened or closed a screen, it must not
// do something on the other one that nobody has looked at. Browsers count the clicks of a mouse, but not every one counts
// taps: those are known by their place. A slow device changes the screen late, under a thumb that tries again.
const LONGEST_PAUSE = 300
const LONGEST_WAY = 30
let last: Pick<MouseEvent, 'timeStamp' | 'clientX' | 'clientY'> & { control?: Element | null } = {
  timeStamp: -LONGEST_PAUSE,
  clientX: 0,
  clientY: 0,
}

let screen: string | undefined
let isScreenNew = false
let stopLooking = () => {}

navigationRef.addListener('state', () => {
  const key = navigationRef.getCurrentRoute()?.key
  if (key === screen) return
  screen = key
  isScreenNew = true
  stopLooking()
  stopLooking = onceLookedAt(() => void (isScreenNew = false))
})

function isMeantForLast(event: PointerEvent, control: Element | null): boolean {
  const { detail, pointerType, timeStamp, clientX, clientY } = event
  const isOther = timeStamp - last.timeStamp < LONGEST_PAUSE && control !== last.control
  if (pointerType === 'mouse') return detail > 1 && isOther
  const way = Math.hypot(clientX - last.clientX, clientY - last.clientY)
  return detail > 0 && way < LONGEST_WAY && (isOther || isScreenNew) // a key's click has no place
}

const findControl = ({ target }: Event) => (target as Element).closest('[tabindex], [role], button, input')

// A mouse that is pressed twice also selects the text under it.
document.addEventListener(
  'mousedown',
  event => {
    if (event.detail > 1 && findControl(event) !== last.control) event.preventDefault()
  },
  true,
)

document.addEventListener(
  'click',
  event => {
    const control = findControl(event)
    if (isMeantForLast(event as PointerEvent, control)) {
      event.preventDefault()
      event.stopImmediatePropagation()
    }
    const { timeStamp, clientX, clientY } = event
    last = { control, timeStamp, clientX, clientY }
  },
  true,
)
