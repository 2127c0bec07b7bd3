/** Letters without their accents, in lower case and without apostrophes. */
export const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .toLowerCase()

/** One form for a word's singular and plural; it need not be a word itself: "berries" and "berry" are "berri". */
export function stem(word: string) {
  if (word === 'leaves') return 'leaf'
  if (word.length < 3) return word
  return word
    .replace(/(ss|x|z|ch|sh|o)es?$/, '$1')
    .replace(/([^su])s$/, '$1')
    .replace(/(ie|y)$/, 'i')
}

export const wordsOf = (text: string) => simplify(text).match(/[a-z0-9.%]+/g) ?? []
