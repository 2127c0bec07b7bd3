export interface PermissionAnswer {
  granted: boolean
  /** False: the user has refused for good, and only the system's settings can change that. */
  canAskAgain: boolean
}

export interface Permission {
  check: () => Promise<PermissionAnswer>
  request: () => Promise<PermissionAnswer>
}
