/**
 * Foods whose barcode the back end knows without a food service, to try the scanner with. Codes that begin with 2 are kept
 * for shops' own labels, so no maker's product has them.
 */
export const sampleBarcodes = [
  { code: '2100000140664', food: 'whey protein powder' },
  { code: '2100000012565', food: 'greek yogurt, nonfat' },
  { code: '2100000012619', food: 'greek yogurt, berry' },
  { code: '2100000010158', food: 'cottage cheese, 2% fat' },
  { code: '2100000081202', food: 'oats, dry' },
  { code: '2100000160983', food: 'peanut butter' },
  { code: '2100000151219', food: 'tuna, canned in water' },
  { code: '2100000190515', food: 'rice cakes' },
  { code: '2100000250516', food: 'clif bar' },
  { code: '2100000140367', food: 'muscle milk protein shake' },
]
