import * as SplashScreen from 'expo-splash-screen'
import { logError } from '#/state/errors'
import { noteFirstPage } from './firstPage'

export function holdLaunchPicture(): void {
  SplashScreen.preventAutoHideAsync().catch(logError)
  SplashScreen.setOptions({ fade: true })
}

/** Phones take no touches before the picture is gone. */
export const passLaunchPicture = (): void => {}

export function endLaunchPicture(): void {
  SplashScreen.hide()
  noteFirstPage()
}

/** Phones have the same launch picture for everybody. */
export const rememberLaunchGround = (_ground: string | null): void => {}
