import type { Permission } from '#/state/platform/permission'
import { recogniser } from './recogniser'

/** To hear the user, and to write down what they say. */
export const speechPermission: Permission = {
  check: () => recogniser.getPermissionsAsync(),
  request: () => recogniser.requestPermissionsAsync(),
}
