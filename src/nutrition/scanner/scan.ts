import type { MeasuredFood } from '#/model/food'

export type Message = 'found' | 'unknown' | 'unreachable'

/** One pass with the camera. While a code is looked up or a message shows, other codes have to wait. */
interface Scan {
  /** In the order in which they were held up. */
  foods: readonly { code: string; food: MeasuredFood }[]
  /** Being looked up. */
  code?: string
  message?: Message
}

export type ScanEvent =
  | { type: 'seen'; code: string }
  | { type: 'found'; code: string; food: MeasuredFood }
  | { type: 'measured'; code: string; food: MeasuredFood }
  | { type: 'failed'; message: Exclude<Message, 'found'> }
  | { type: 'read' }

export const newScan: Scan = { foods: [] }

export const isReady = ({ code, message }: Scan) => code === undefined && message === undefined

export function scanReducer(scan: Scan, event: ScanEvent): Scan {
  switch (event.type) {
    case 'seen': {
      const isAdded = scan.foods.some(({ code }) => code === event.code)
      return isReady(scan) && !isAdded ? { ...scan, code: event.code } : scan
    }
    case 'found':
      return { foods: [...scan.foods, { code: event.code, food: event.food }], message: 'found' }
    case 'measured': {
      const { code, food } = event
      return { ...scan, foods: scan.foods.map(known => (known.code === code ? { code, food } : known)) }
    }
    case 'failed':
      return { foods: scan.foods, message: event.message }
    case 'read':
      return { ...scan, message: undefined }
  }
}
