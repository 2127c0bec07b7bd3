/** How far the ring reaches around a control. */
const RING = 4

// In a browser. Inside a control's edge the focus ring covers what begins there, as texts do that are pressed. Where
// nothing clips it, it lies around the control.
document.addEventListener('focusin', ({ target }) => {
  // A tap shows no ring, and needn't wait for the page to be measured.
  if (!(target instanceof HTMLElement) || !target.matches(':focus-visible')) return
  requestAnimationFrame(() => target.toggleAttribute('data-has-room', hasRoom(target))) // once it's scrolled into view
})

function hasRoom(control: HTMLElement): boolean {
  const { left, top, right, bottom } = control.getBoundingClientRect()
  const fitsInto = (around: Pick<DOMRect, 'left' | 'top' | 'right' | 'bottom'>) =>
    around.left <= left - RING &&
    around.top <= top - RING &&
    around.right >= right + RING &&
    around.bottom >= bottom + RING
  for (let around: HTMLElement | null = control; around; around = around.parentElement)
    if (getComputedStyle(around).overflow !== 'visible' && !fitsInto(around.getBoundingClientRect()))
      return false
  return fitsInto({ left: 0, top: 0, right: innerWidth, bottom: innerHeight })
}
