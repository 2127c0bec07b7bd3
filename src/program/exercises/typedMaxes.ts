import { dateToDate } from '#/model/dates'
import type { ExerciseMax, ExerciseSettings } from '#/model/exerciseTypes'
import { db, fieldsOf, runTransaction } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { userDoc } from '../documents/documents'
import { changeExercise } from './changeExercise'

const timeOf = (max: ExerciseMax | null | undefined) => dateToDate(max?.date).getTime()

/**
 * A max that was typed without connection arrives late, over one that the lifter has typed since on another device. A device
 * that has seen the later one puts it back. Returns what looks at each exercise that has changed.
 */
export function keepLastTypedMaxes() {
  const typed = new Map<string, ExerciseMax>()
  return async (shortcode: string, { max }: ExerciseSettings): Promise<void> => {
    const last = typed.get(shortcode)
    if (max?.type !== 'userEntered') return void typed.delete(shortcode)
    if (!last || timeOf(last) <= timeOf(max)) return void typed.set(shortcode, max)
    // All devices that are open do this at once: the first one does it.
    await runTransaction(db, async transaction => {
      const stored = fieldsOf(await transaction.get(userDoc(`exercises/${shortcode}`))) as ExerciseSettings
      if (timeOf(stored.max) >= timeOf(last)) return
      const typedLast = { ...last, date: dateToDate(last.date) }
      await changeExercise(transaction, Store.getState(), shortcode, { max: typedLast })
    })
  }
}
