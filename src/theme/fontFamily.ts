/** The family under which a text asks for a registered face. */
export const fontFamily = (face: string) => face
