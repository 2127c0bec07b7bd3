import { ExpoSpeechRecognitionModule, type ExpoSpeechRecognitionOptions } from 'expo-speech-recognition'
import type { PermissionAnswer } from '#/state/platform/permission'

interface Recogniser {
  isRecognitionAvailable: () => boolean
  getPermissionsAsync: () => Promise<PermissionAnswer>
  requestPermissionsAsync: () => Promise<PermissionAnswer>
  start: (options: ExpoSpeechRecognitionOptions) => void
  stop: () => void
  abort: () => void
}

/** The device's speech recogniser. For browsers the package types it as its class. */
export const recogniser = ExpoSpeechRecognitionModule as unknown as Recogniser
