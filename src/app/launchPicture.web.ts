import { noteFirstPage } from './firstPage'

// In a browser the page itself brings the launch picture: public/index.html.

export function holdLaunchPicture(): void {}

export function endLaunchPicture(): void {
  document.getElementById('launch')?.remove()
  noteFirstPage()
}
