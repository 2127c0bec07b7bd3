/*
 * Connects the scan reducer to the food service and to the clock. A code in the state starts a
 * look-up, which reports its outcome as events; a message in the state starts a timer, whose
 * 'read' event makes room for the next code.
 */
import { useEffect, useReducer, type Dispatch } from 'react'
import type { FoodItem } from '#/model/food'
import { findByBarcode, findCommonMeasures } from '#/program/food/foodService'
import { measureFood } from '#/program/food/servings'
import { newScan, scanReducer, type Message, type ScanEvent } from './scan'

export const SCANNED_ITEM_VISIBILITY_DURATION = 2500
const ERROR_MESSAGE_VISIBILITY_DURATION = 2 * SCANNED_ITEM_VISIBILITY_DURATION

const durations: Record<Message, number> = {
  found: SCANNED_ITEM_VISIBILITY_DURATION,
  unknown: ERROR_MESSAGE_VISIBILITY_DURATION,
  unreachable: ERROR_MESSAGE_VISIBILITY_DURATION,
}

/** The food shows as soon as it is known; nobody waits for its measures. */
async function lookUp(code: string, report: Dispatch<ScanEvent>) {
  let food: FoodItem | undefined
  try {
    food = await findByBarcode(code)
  } catch {
    // A look-up that throws counts as unreachable, one that ends without a food as unknown.
    return report({ type: 'failed', message: 'unreachable' })
  }
  if (!food) return report({ type: 'failed', message: 'unknown' })
  report({ type: 'found', code, food: measureFood(food) })
  // Another code may be in the look-up by now, so the event carries its own code and the reducer
  // replaces the food under that code.
  report({ type: 'measured', code, food: measureFood(food, await findCommonMeasures(food)) })
}

/** Looks up the codes that the camera reports, and collects their foods. */
export function useScan() {
  const [scan, report] = useReducer(scanReducer, newScan)
  const { code, message } = scan
  // 'found' and 'failed' both drop the code from the state, so a failed code that is seen again is
  // a change and runs this effect anew.
  useEffect(() => {
    if (code !== undefined) void lookUp(code, report)
  }, [code])
  useEffect(() => {
    if (!message) return
    const timer = setTimeout(() => report({ type: 'read' }), durations[message])
    return () => clearTimeout(timer)
  }, [message])
  return { scan, report }
}
