// Inside the control's edge, since many controls are clipped there; in two tones, to show on every colour.
const css = `
[tabindex]:focus-visible:not(input, textarea) {
  outline: 2px solid #1c1b1f;
  outline-offset: -2px;
  box-shadow: inset 0 0 0 4px #fff;
}`

document.head.appendChild(document.createElement('style')).textContent = css

export {}
