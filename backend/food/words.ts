/** Lower case, without accents and apostrophes, and as the table spells it. */
export const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .toLowerCase()
    .replaceAll('yogh', 'yog')
    .replace(/\bomelette/g, 'omelet')
    .replace(/\bdonut/g, 'doughnut')

/** One form for a word's singular and plural; it need not be a word itself: "berries" and "berry" are "berri". */
export function stem(word: string) {
  if (word === 'leaves') return 'leaf'
  if (word.length < 3) return word
  return word
    .replace(/(ss|x|z|ch|sh|o)es?$/, '$1')
    .replace(/([^su])s$/, '$1')
    .replace(/(ie|y)$/, 'i')
}

export const wordsOf = (text: string): string[] => simplify(text).match(/\d+%?|[a-z]+/g) ?? []

const fillers = new Set(['a', 'an', 'the', 'of', 'some', 'about', 'x', 'i', 'had', 'ate', 'my'])
export const saysSomething = (word: string) => !fillers.has(word)

/** The same for the same words in another order. */
export const keyOf = (stems: string[]) => stems.filter(saysSomething).sort().join(' ')
