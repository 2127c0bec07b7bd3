const UNITS = 'one two three four five six seven eight nine ten eleven twelve'.split(' ')
const TEENS = 'thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(' ')
const TENS = 'twenty thirty forty fifty sixty seventy eighty ninety'.split(' ')
const values = new Map([
  ...[...UNITS, ...TEENS].map((word, i) => [word, i + 1] as const),
  ...TENS.map((word, i) => [word, (i + 2) * 10] as const),
])
const numberWord = new RegExp(`\\b(${[...values.keys()].join('|')})\\b`, 'g')

/** By how the words begin, since "halves" are these, too. */
const parts: Record<string, number> = { hal: 1 / 2, thi: 1 / 3, qua: 1 / 4 }
const partOf = (word: string) => parts[word.slice(0, 3)]!

const write = (value: number) => String(Number(value.toFixed(4)))

const count = (text: string) => Number(text) || 1 // "a" is one

/** Writes all numbers in digits: "one and a half cups" becomes "1.5 cups", "an egg" "1 egg". Expects lower case. */
export const writeNumbers = (text: string): string =>
  text
    .replace(/[¼½¾⅓⅔⅛⅜⅝⅞]/g, fraction => ` ${fraction.normalize('NFKD').replace('⁄', '/')}`)
    // 1,000 and 0,5
    .replace(/(\d),(\d{3})\b/g, '$1$2')
    .replace(/(\d),(\d)/g, '$1.$2')
    // 1 1/2
    .replace(/(?:\b(\d+)\s+)?\b(\d+)\s*\/\s*([1-9]\d*)/g, (_, whole = 0, above, below) =>
      write(Number(whole) + above / below),
    )
    // twenty five, two hundred and fifty
    .replace(numberWord, word => String(values.get(word)))
    .replace(/\b([2-9])0[ -]([1-9])\b/g, '$1$2')
    .replace(/\b(?:(\d+|an?) )?hundred(?:(?: and)? (\d+))?\b/g, (_, hundreds, rest = 0) =>
      write(count(hundreds) * 100 + Number(rest)),
    )
    // three quarters, a half
    .replace(/\b(\d+) (halves|thirds|quarters)\b/g, (_, parts, word) => write(parts * partOf(word)))
    .replace(/\b(?:an? |1 )?(half|third|quarter)\b/g, (_, word) => write(partOf(word)))
    // one and a half cups, a cup and a half (but not: 2 slices and half a banana)
    .replace(/(?<![\d.])(\d+) and (0\.\d+)/g, (_, whole, part) => write(Number(whole) + Number(part)))
    .replace(
      /\b(\d+|an?) (cups?|scoops?|slices?|\w+spoons?) and (0\.\d+)(?! an? )/g,
      (_, whole, unit, part) => `${write(count(whole) + Number(part))} ${unit}`,
    )
    // 2-3 and 2 to 3
    .replace(/[\d.]+ ?(?:-|to) ?(\d[\d.]*)\b(?!%)/g, '$1')
    // half a dozen, a couple
    .replace(/(?:([\d.]+) )?(?:\ban? )?\b(dozen|couple)\b/g, (_, times, word) =>
      write(count(times) * (word === 'dozen' ? 12 : 2)),
    )
    .replace(/\ban?\b/g, '1')
