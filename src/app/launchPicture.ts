import * as SplashScreen from 'expo-splash-screen'
import { logError } from '#/state/errors'
import { noteFirstPage } from './firstPage'

export function holdLaunchPicture(): void {
  SplashScreen.preventAutoHideAsync().catch(logError)
  SplashScreen.setOptions({ fade: true })
}

export function endLaunchPicture(): void {
  SplashScreen.hide()
  noteFirstPage()
}
