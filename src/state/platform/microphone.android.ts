import { PermissionsAndroid } from 'react-native'
import type { Permission } from './permission'

const { PERMISSIONS, RESULTS } = PermissionsAndroid

export const microphone: Permission = {
  // Whether the user has refused for good shows only in the answer to a request.
  check: async () => ({
    granted: await PermissionsAndroid.check(PERMISSIONS.RECORD_AUDIO),
    canAskAgain: true,
  }),
  request: async () => {
    const result = await PermissionsAndroid.request(PERMISSIONS.RECORD_AUDIO)
    return { granted: result === RESULTS.GRANTED, canAskAgain: result !== RESULTS.NEVER_ASK_AGAIN }
  },
}
