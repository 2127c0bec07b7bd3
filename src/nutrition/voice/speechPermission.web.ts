import type { Permission, PermissionAnswer } from '#/state/platform/permission'

// The browser asks by itself when the recogniser starts.
const granted = async (): Promise<PermissionAnswer> => ({ granted: true, canAskAgain: true })

export const speechPermission: Permission = { check: granted, request: granted }
