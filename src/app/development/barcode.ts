const ALPHABET = [
  ...['0001101', '0011001', '0010011', '0111101', '0100011'],
  ...['0110001', '0101111', '0111011', '0110111', '0001011'],
]
const invert = (bars: string) => [...bars].map(bar => (bar === '1' ? '0' : '1')).join('')
const right = ALPHABET.map(invert)
const mirrored = right.map(bars => [...bars].reverse().join(''))
/** The first digit has no bars of its own: the others' alphabets tell it. These say 2. */
const LEFT = [ALPHABET, ALPHABET, mirrored, mirrored, ALPHABET, mirrored]

/** The 95 strips of a product code of 13 digits that begins with 2, with "1" for a black one. */
export function drawBarcode(code: string): string {
  const digits = [...code].map(Number).slice(1)
  const write = (alphabets: string[][], from: number) =>
    alphabets.map((alphabet, i) => alphabet[digits[from + i]!]).join('')
  return `101${write(LEFT, 0)}01010${write(Array(6).fill(right), 6)}101`
}
