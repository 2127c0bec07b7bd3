import { rgba } from '#/theme/color'

/** Behind what isn't chosen yet, on the light ground. */
export const EMPTY_FILL = rgba('black', 0.15)
