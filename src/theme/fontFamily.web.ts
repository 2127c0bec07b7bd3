/** The family under which a text asks for a registered face. A name with a full stop in it is valid CSS only in quotes. */
export const fontFamily = (face: string) => (face.includes('.') ? `"${face}"` : face)
