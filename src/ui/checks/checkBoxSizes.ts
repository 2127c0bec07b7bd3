export const MATERIAL_CHECK_BOX_SIZE = 18
/** Its touch area; what stands beside a box lines up by this. */
export const MATERIAL_CHECK_BOX_CONTAINER_SIZE = 2 * MATERIAL_CHECK_BOX_SIZE

export const getRoundedCheckBoxSize = (density?: number) => (density === 2 ? 30 : 40)
export const getRoundedCheckBoxIconSize = (density?: number) => (density === 2 ? 18 : 24)
