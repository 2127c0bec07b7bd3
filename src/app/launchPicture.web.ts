import { noteFirstPage } from './firstPage'

// In a browser the page itself brings the launch picture, and for newcomers the look of the first page: public/index.html.

export function holdLaunchPicture(): void {}

const findPicture = () => document.getElementById('launch')

/** From now on the app under the picture answers. */
export function passLaunchPicture(): void {
  const picture = findPicture()
  if (!picture) return
  picture.inert = true
  picture.ariaHidden = 'true'
}

/** A button that was pressed before the app could answer is pressed now. */
export function endLaunchPicture(): void {
  const picture = findPicture()
  const pressed = picture?.querySelector('.pressed')?.textContent
  picture?.remove()
  noteFirstPage()
  if (!pressed) return
  const controls = document.querySelectorAll<HTMLElement>('#root :is(button, [role=button], [role=link])')
  const isMeant = (control: HTMLElement) =>
    control.textContent === pressed && !control.closest('[aria-hidden]')
  Array.from(controls).find(isMeant)?.click()
}

/** The next start shows the launch picture on this ground, or with none the first page. */
export function rememberLaunchGround(ground: string | null): void {
  try {
    if (ground) localStorage.setItem('launchGround', ground)
    else localStorage.removeItem('launchGround')
  } catch {
    // A browser that keeps nothing shows everybody the first page for a moment.
  }
}
