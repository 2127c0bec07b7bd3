import { rgba } from '#/theme/color'

/** Dark enough for white texts over any picture. */
export const overCamera = { backgroundColor: rgba('black', 0.75) }
