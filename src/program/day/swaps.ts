import { logError } from '#/state/errors'
import { db, writeBatch, type WriteBatch } from '#/state/firebase/client'
import { logEvent } from '#/state/services'
import type { RootState } from '#/state/store'
import { inTurn, newestFields, userDoc } from '../documents/documents'
import { changeDay, dayNumberOf, findOpenDay, newestOpenDay, type OpenDay } from './openDay'
import { operation, type OperationContext } from '../documents/operation'
import type { LiftExercise, ProgramDayLift } from '#/model/types'

export interface LiftInBlock {
  isAccessory: boolean
  /** The open day's block. */
  cycleID: number | null
}

export interface ExerciseSwap extends LiftInBlock {
  /** The shortcode that is replaced, for a lift that has none of its own. */
  oldCode?: string
  newCode: string
  change: 'today' | 'block'
}

type Day = Pick<OpenDay, 'day' | 'document' | 'fields'>
type LiftList = 'mainLifts' | 'accLifts'
type IsLift = (lift: ProgramDayLift) => boolean

interface FoundLift extends Day {
  list: LiftList
  lift: ProgramDayLift
}

const listOf = (isAccessory: boolean): LiftList => (isAccessory ? 'accLifts' : 'mainLifts')

/** Main lifts are known by their slot. Several accessories can share one, so their place in the list counts, too. */
function isSameInBlock({ exercise, liftID }: Partial<ProgramDayLift>, isAccessory: boolean): IsLift {
  return lift =>
    lift.exercise.movement === exercise?.movement &&
    String(lift.exercise.type) === String(exercise?.type) && // stored slot types can be numbers
    (!isAccessory || lift.liftID === liftID)
}

/** The days of a block that are still to be trained. */
async function remainingDays({ firestore }: RootState, cycleID: number | null): Promise<Day[]> {
  const days = await Promise.all(
    Object.entries(firestore.data.programDays ?? {})
      .filter(([, day]) => day.cycleID === cycleID)
      .map(async ([id, day]) => {
        const document = userDoc(`programDays/${id}`)
        const fields = (await newestFields(document, day))!
        return { day: dayNumberOf({ ...fields, id }), document, fields }
      }),
  )
  return days.filter(({ fields: { status } }) => status === 'pending' || status === 'active')
}

/** The selected lift as the days have it; those without it are left out. */
const findLift = (days: readonly Day[], list: LiftList, isLift: IsLift): FoundLift[] =>
  days.flatMap(day => {
    const lift = day.fields[list]?.find(isLift)
    return lift ? [{ ...day, list, lift }] : []
  })

const withExercise = ({ fields, list, lift }: FoundLift, change: Partial<LiftExercise>) => ({
  [list]: fields[list]!.map(other =>
    other === lift ? { ...lift, exercise: { ...lift.exercise, ...change } } : other,
  ),
})

/** The day's list of shortcodes after a swap. It follows the lifts position for position. */
function withCode({ fields, lift }: FoundLift, oldCode: string, newCode: string): string[] {
  const codes = [...(fields.exercises ?? [])]
  const current = lift.exercise.exerciseShortcode || oldCode
  const position = [...(fields.mainLifts ?? []), ...(fields.accLifts ?? [])].indexOf(lift)
  const replaced = codes[position] === current ? position : codes.indexOf(current)
  codes[replaced < 0 ? codes.length : replaced] = newCode
  return codes
}

/** Changes every day or none. */
function updateDays(
  { settle }: OperationContext,
  lifts: readonly FoundLift[],
  change: (lift: FoundLift) => object,
) {
  const batch = writeBatch(db)
  for (const lift of lifts) changeDay(batch, lift, change(lift))
  return settle(batch.commit(), lifts[0]!.document)
}

/** The changed day reaches the screen before the overlay goes. */
export const OVERLAY_STAYS = 200

export const SWAP_FAILURE =
  'Unable to swap exercise, please try again. If this problem persists please try restarting the app.'

/**
 * Gives the lift that the swap screens hold another exercise, on the open day or on every day of the block that is
 * still to be trained.
 */
export const swapExercise = operation(
  {
    name: 'swapExercise',
    overlay: 'Swapping Exercise...',
    overlayStays: OVERLAY_STAYS,
    failure: SWAP_FAILURE,
  },
  (context, { oldCode = '', newCode, isAccessory, change, cycleID }: ExerciseSwap) =>
    inTurn(async () => {
      const state = context.getState()
      const selected = state.exerciseSwap.lift
      const open = await newestOpenDay(state)
      const list = listOf(isAccessory)
      const lifts =
        change === 'today'
          ? findLift([open], list, ({ liftID }) => liftID === selected.liftID)
          : findLift(await remainingDays(state, cycleID), list, isSameInBlock(selected, isAccessory)).filter(
              // Accessories belong to their day of the week.
              ({ day }) => !isAccessory || day === open.day,
            )
      if (!lifts.length) {
        const details = { cycleID, week: open.week, day: open.day, lift: selected.liftID }
        logError(new Error('Cant get days to change exercise for whole block'), 'workout', details)
        throw new Error('no days found!')
      }
      await updateDays(context, lifts, lift => ({
        // Named twice, it wins over the exercise that the lifter has chosen for the slot: see `followsSlot`.
        ...withExercise(lift, { exerciseShortcode: newCode, blockPreferenceExerciseShortcode: newCode }),
        exercises: withCode(lift, oldCode, newCode),
      }))
      logEvent('swapped_exercise')
    }),
)

/**
 * Takes back the exercises that days of the block have of their own, so that they follow their slot again. What is done
 * keeps its exercise, unless it is the very lift that the lifter is changing: that one gets their choice itself.
 */
export async function resetBlockPreferenceForDuration(
  batch: WriteBatch,
  state: RootState,
  { lift, isAccessory, cycleID }: LiftInBlock & { lift: Partial<ProgramDayLift> },
  choice: string | null,
): Promise<void> {
  const openDocument = findOpenDay(state)?.document.path
  const days = await remainingDays(state, cycleID)
  for (const found of findLift(days, listOf(isAccessory), isSameInBlock(lift, isAccessory))) {
    const { exercise, results, liftID } = found.lift
    const isChanged = found.document.path === openDocument && liftID === lift.liftID
    if (results ? isChanged : exercise.blockPreferenceExerciseShortcode)
      changeDay(
        batch,
        found,
        withExercise(found, { blockPreferenceExerciseShortcode: results ? choice : null }),
      )
  }
}
