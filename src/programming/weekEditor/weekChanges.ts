/*
 * Writes the lifter's changes to a week: deleting or adding a lift touches one day, and saving the
 * arrangement makes the whole block follow. Each operation reads the newest days, works out the
 * change, collects it in one batch and settles the commit. Lifts that leave a day go through
 * changeLifts, so that their logged sets are kept as results. Deletes and additions reach the
 * other weeks only through saveEditedWeek, which compares them with the arranged week.
 */
import { getBlockTypeFromWeek } from '#/model/weekCode'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'
import { changeDay, dayNumberOf, newestDay, type OpenDay } from '#/program/day/openDay'
import { addResultsOfLeaving } from '#/program/day/session/finish'
import { inTurn, newestFields, userDoc } from '#/program/documents/documents'
import { operation } from '#/program/documents/operation'
import { selectCycleStructure, selectProgram } from '#/program/documents/programDocuments'
import { selectSlot, slotPath } from '#/program/slots/slotPreferences'
import { db, writeBatch, type WriteBatch } from '#/state/firebase/client'
import type { RootState } from '#/state/store'
import { createAddedLift, type NewLift } from './addExercise/addedLift'
import { changeMainLifts, getNextLiftID, isLogged } from './dayLifts'
import { rearrangeBlock, type UpdatedDayData } from './rearrangeBlock'

/**
 * The store decides which days belong to the block, by cycleID and without disabled ones; their
 * fields are then taken from newestDay.
 */
const readBlock = (state: RootState, cycleID: number) =>
  Promise.all(
    Object.entries(state.firestore.data.programDays ?? {})
      .filter(([, day]) => day.cycleID === cycleID && day.status !== 'disabled')
      .map(([id, day]) => newestDay(state, day.week, dayNumberOf({ ...day, id }))),
  )

/** The sets of a lift that leaves its day stay in the lifter's history. */
async function changeLifts(
  batch: WriteBatch,
  state: RootState,
  day: OpenDay,
  change: Partial<ProgramDay>,
): Promise<void> {
  // Compares by liftID within one day, so the change must carry the day's full new list: without
  // mainLifts every logged lift would count as gone. A lift that arrives from another day has a
  // new liftID and can't be mistaken for one that leaves.
  const isGone = ({ liftID }: ProgramDayLift) => !change.mainLifts?.some(lift => lift.liftID === liftID)
  // If SQ1 with liftID 0 has logged sets and the new list holds only 1 and 2, SQ1 is leaving.
  // Lifts without sets have nothing to keep.
  const leaving = day.fields.mainLifts?.filter(lift => isLogged(lift) && isGone(lift)) ?? []
  await addResultsOfLeaving(batch, state, day, leaving)
  changeDay(batch, day, change)
}

/** Lets every week of a block follow the one that the lifter has arranged. */
export const saveEditedWeek = operation(
  {
    name: 'saveEditedWeek',
    failure:
      'Unable to save your week, please try again. If this problem persists please reach out to our team.',
  },
  (
    { getState, settle },
    { startingWeek, cycleID, blockType }: Pick<ProgramWeek, 'startingWeek' | 'cycleID' | 'blockType'>,
    updatedDayData: UpdatedDayData,
  ) =>
    inTurn(async () => {
      const state = getState()
      const preferences = getBlockTypeFromWeek(blockType)
      const changes = rearrangeBlock(await readBlock(state, cycleID), {
        week: startingWeek,
        updatedDayData,
        cycleStructure: selectCycleStructure(state),
        // Without a choice for the slot this is undefined, and the lift keeps its exercise.
        getChosenExercise: slotKey => selectSlot(state, preferences, slotKey)?.exercises?.exerciseShortcode,
      })
      // An arrangement that changes nothing writes nothing; past this line changes[0] exists.
      if (!changes.length) return
      const batch = writeBatch(db)
      // All days share one batch because a moved lift leaves one day and arrives in another:
      // written by halves, it could be lost or stand twice.
      for (const { day, change } of changes) await changeLifts(batch, state, day, change)
      await settle(batch.commit(), changes[0]!.day.document)
    }),
)

/**
 * A liftID counts only within its day, so all three are needed to find a lift.
 */
interface StoredLiftPlace {
  week: number
  day: number
  liftID: number
}

/** Takes a lift out of its day. The block's other weeks keep theirs until the week is saved. */
export const deleteExerciseHelper = operation(
  {
    name: 'deleteExerciseHelper',
    failure:
      'Unable to delete the exercise, please try again. If this problem persists please reach out to our team.',
  },
  ({ getState, settle }, { week, day, liftID }: StoredLiftPlace) =>
    inTurn(async () => {
      const state = getState()
      const stored = await newestDay(state, week, day)
      // A liftID that the day doesn't have takes nothing out, and a day without lifts gives an
      // empty list.
      const mainLifts = stored.fields.mainLifts?.filter(lift => lift.liftID !== liftID) ?? []
      const batch = writeBatch(db)
      await changeLifts(batch, state, stored, changeMainLifts(stored.fields, mainLifts))
      await settle(batch.commit(), stored.document)
    }),
)

/** Adds a lift behind those of a day, in this week only, until the week is saved. */
export const addExerciseToDay = operation(
  {
    name: 'addExerciseToDay',
    failure:
      'Unable to add the exercise, please try again. If this problem persists please reach out to our team.',
  },
  ({ getState, settle }, { week, day }: Omit<StoredLiftPlace, 'liftID'>, added: NewLift) =>
    inTurn(async () => {
      const state = getState()
      const stored = await newestDay(state, week, day)
      const { fields } = stored
      const lift = createAddedLift(added, getNextLiftID(fields), {
        blockType: fields.blockType,
        userLiftingData: selectProgram(state).programDetails?.userLiftingData,
        cycleStructure: selectCycleStructure(state),
      })
      // Thrown before the batch exists, so neither the day nor the slot is written.
      if (!lift) throw new Error(`The program has no exercise for ${added.movement}${added.type}.`)
      const batch = writeBatch(db)
      // Nothing leaves the day here, so changeDay is enough and no results have to be kept.
      changeDay(batch, stored, changeMainLifts(fields, [...(fields.mainLifts ?? []), lift]))
      // A number of sets that the lifter has chosen for the slot before would hide this one.
      const slot = userDoc(slotPath(getBlockTypeFromWeek(fields.blockType), `${added.movement}${added.type}`))
      const preferences = await newestFields<SlotPreferences>(slot)
      // Only an existing number is replaced; merging keeps the slot's other fields, such as
      // setProgression. It shares the batch with the lift, so both arrive together.
      if (typeof preferences?.sets === 'number') batch.set(slot, { sets: added.sets }, { merge: true })
      await settle(batch.commit(), stored.document)
    }),
)
