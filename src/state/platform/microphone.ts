import type { Permission, PermissionAnswer } from './permission'

// The system asks by itself when the microphone is first used.
const granted = async (): Promise<PermissionAnswer> => ({ granted: true, canAskAgain: true })

export const microphone: Permission = { check: granted, request: granted }
