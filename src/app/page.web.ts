import './controlKeys'
import './focusRing'
import './returnFocus'
import './strayClicks'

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
