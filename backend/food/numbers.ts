const UNITS = 'one two three four five six seven eight nine ten eleven twelve'.split(' ')
const TEENS = 'thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(' ')
const TENS = 'twenty thirty forty fifty sixty seventy eighty ninety'.split(' ')
const values = new Map([
  ...[...UNITS, ...TEENS].map((word, i) => [word, i + 1] as const),
  ...TENS.map((word, i) => [word, (i + 2) * 10] as const),
])
const numberWord = new RegExp(`\\b(${[...values.keys()].join('|')})\\b`, 'g')

const parts: Record<string, number> = { hal: 1 / 2, thi: 1 / 3, qua: 1 / 4 }
const partOf = (word: string) => parts[word.slice(0, 3)]!

const write = (value: number) => String(Number(value.toFixed(4)))

/** Writes all numbers in digits: "one and a half cups" becomes "1.5 cups", "an egg" "1 egg". Expects lower case. */
export const writeNumbers = (text: string): string =>
  text
    .replace(/[¼½¾⅓⅔⅛⅜⅝⅞]/g, fraction => ` ${fraction.normalize('NFKD').replace('⁄', '/')}`)
    .replace(/(\d),(\d{3})\b/g, '$1$2')
    .replace(/(\d),(\d)/g, '$1.$2')
    .replace(/(?:\b(\d+)\s+)?\b(\d+)\s*\/\s*([1-9]\d*)/g, (_, whole = 0, above, below) =>
      write(Number(whole) + above / below),
    )
    .replace(numberWord, word => String(values.get(word)))
    .replace(/\b([2-9])0[ -]([1-9])\b/g, '$1$2')
    .replace(/\b(?:(\d+) |an? )?hundred(?:(?: and)? (\d+))?\b/g, (_, hundreds = 1, rest = 0) =>
      write(hundreds * 100 + Number(rest)),
    )
    .replace(/\b(\d+) (halves|thirds|quarters)\b/g, (_, count, word) => write(count * partOf(word)))
    .replace(/\b(?:an? |1 )?(half|third|quarter)\b/g, (_, word) => write(partOf(word)))
    .replace(/(?<![\d.])(\d+) and (0\.\d+)/g, (_, whole, part) => write(Number(whole) + Number(part)))
    .replace(/(?:([\d.]+) )?(?:\ban? )?\b(dozen|couple)\b/g, (_, count = 1, word) =>
      write(count * (word === 'dozen' ? 12 : 2)),
    )
    .replace(/\ban?\b/g, '1')
