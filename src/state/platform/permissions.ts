import {
  getMediaLibraryPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
  useCameraPermissions,
} from 'expo-image-picker'
import { Linking } from 'react-native'
import { logError } from '../errors'
import { showAlert } from './alert'
import { microphone } from './microphone'
import type { Permission } from './permission'

export async function permissionAlert(name: string): Promise<'OK'> {
  await showAlert('Permission', `We need '${name}' permission to proceed.`, [{ text: 'OK' }])
  return 'OK'
}

export async function askForPermissionFromSettings(name: string): Promise<void> {
  await permissionAlert(name)
  await Linking.openSettings()
}

/** Resolves with whether the app may. A user who has refused for good is led to the system's settings. */
export async function askForPermission(permission: Permission, name: string): Promise<boolean> {
  let answer = await permission.check()
  if (!answer.granted && answer.canAskAgain) answer = await permission.request()
  if (!answer.granted && !answer.canAskAgain) await askForPermissionFromSettings(name)
  return answer.granted
}

const photoLibrary: Permission = {
  check: () => getMediaLibraryPermissionsAsync(),
  request: () => requestMediaLibraryPermissionsAsync(),
}

/** No screen uses it. */
export const askForMicrophonePermission = () => askForPermission(microphone, 'Audio Recording')
/** No screen uses it. */
export const askForPhotoLibraryPermission = () => askForPermission(photoLibrary, 'Read External Storage')

/** `speechPermission` asks for it along with the microphone. No screen uses it. */
export const askForSpeechRecognitionPermission = async (): Promise<boolean> => true

/** `permission` is absent while it is still loading. */
export function useCameraPermission() {
  const [permission, request] = useCameraPermissions()

  async function requestCameraPermission(): Promise<boolean> {
    if (!permission) return false
    if (permission.granted) return true
    if (permission.canAskAgain) return (await request()).granted
    await permissionAlert('Camera')
    Linking.openSettings().catch(logError)
    return false
  }

  return { permission, requestCameraPermission }
}
