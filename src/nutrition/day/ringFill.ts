/** The part of a ring that is filled. Past 100 % it starts again, and even an empty one shows where. */
export function getRingFill(share: number): number {
  'worklet'
  const fill = share + 0.001
  return fill > 1 ? fill % 1 : fill
}
