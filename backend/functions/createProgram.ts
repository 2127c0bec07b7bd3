/*
 * Builds a lifter's training program from stored answers and swaps it for the old one, or deletes
 * the program. The exported functions that build differ in what they keep and whether the start
 * date may move; all of them go through one routine. That routine reads the answers, generates the
 * program, collects writes and deletions in a list and sends them in a single call at the end, so
 * an error on the way leaves the stored program untouched.
 */
import { hasPrepWeek } from '#/model/trainingDays'
import type { ProgramDetails } from '#/model/detailsTypes'
import { dateToDate, getCalendarDay, getIsoWeekday } from '#/model/dates'
import { getZone } from '../program/answers'
import { generateProgram } from '../program/generateProgram'
import { changeMaxes } from './maxes'
import { invalid, readPayload } from './payload'
import { findProgram, pathOf, readDetails, readVolumeData, setAll, setDays } from './programDocuments'
import type { BackendFunction, Fields, FunctionContext, FunctionWrite } from './types'

interface Options {
  /** What lives on of the old program: the lifter's accessory layouts, or with them the older engine's landmarks. */
  keeps?: 'layouts' | 'landmarks'
  /** A program that began before this week begins anew, today. */
  restarts?: boolean
}

/**
 * Both days are taken in the lifter's time zone. On a Wednesday, ISO weekday 3, the limit is today
 * - 3 + 1, which is Monday: a start on that Monday stays, one on the Sunday before counts as old.
 */
function startsBeforeThisWeek(details: ProgramDetails, now: Date): boolean {
  const zone = getZone(details)
  const today = getCalendarDay(now, zone)
  const start = getCalendarDay(dateToDate(details.userProgramData.startDate), zone)
  return start < today - getIsoWeekday(today) + 1
}

function startToday(details: ProgramDetails, now: Date): ProgramDetails {
  // The preparation week depends on the start date, so it is worked out again with the new one and
  // not carried over.
  const start = { startDate: now, prepWeek: hasPrepWeek({ ...details.userProgramData, startDate: now }) }
  return { ...details, userProgramData: { ...details.userProgramData, ...start } }
}

/** Makes the whole program anew. Until everything is made the old one stays as it is, and so do its answers. */
async function replaceProgram(
  { usesNextDetails }: Fields,
  context: FunctionContext,
  { keeps, restarts = false }: Options = {},
) {
  const { uid, db, now } = context
  const source = usesNextDetails === true ? 'nextDetails' : 'programDetails'
  // These three are split off so that they reach neither the generator nor the stored details;
  // they are written to other places further down.
  const { userNutritionData, currentMacrocycleNumber, programVersion, ...answers } = await readDetails(
    context,
    source,
  )
  // Answers without a start date begin today whatever the options say, and the first test also
  // keeps `startsBeforeThisWeek` from being given an empty date.
  const isRestarted = !answers.userProgramData.startDate || (restarts && startsBeforeThisWeek(answers, now))
  const details = isRestarted ? startToday(answers, now) : answers

  const oldVolumeData = keeps && (await readVolumeData(context))
  const customAccessoryFrequency = oldVolumeData?.customAccessoryFrequency
  // With "landmarks" the generator gets the whole stored volume document, with "layouts" just the
  // accessory frequency out of it, and without `keeps` that frequency is undefined.
  const kept = keeps === 'landmarks' ? oldVolumeData : { customAccessoryFrequency }
  const program = generateProgram(details, kept, now)

  // The time tells programs apart that two devices have asked for; a count would have to be agreed on.
  const cycleStructure = { ...program.cycleStructure, programNumber: now.getTime() }
  const writes: FunctionWrite[] = [
    ...setDays(context, cycleStructure, program.days),
    ...setAll(context, 'programBlocks', program.blocks),
    ...setAll(context, 'programWeeks', program.weeks),
    { path: pathOf(context, 'program/volumeData'), set: { ...program.volumeData } },
    // The app takes this one as the sign that there is a program.
    { path: pathOf(context, 'program/cycleStructure'), set: cycleStructure },
  ]
  const written = new Set(writes.map(({ path }) => path))
  // The new program may have fewer documents than the old one; those that no new write replaces
  // are deleted in the same call, so the two do not mix.
  const leftOver = (await findProgram(context)).filter(path => !written.has(path))
  writes.push(...leftOver.map((path): FunctionWrite => ({ path, delete: true })))

  const detailsPath = pathOf(context, 'program/programDetails')
  const { startDate, prepWeek } = details.userProgramData
  // Next details become the current ones as a whole. Current details are touched only on a
  // restart, and then a merge changes just the two start fields and leaves the other answers
  // alone.
  if (source === 'nextDetails') writes.push({ path: detailsPath, set: { ...details } })
  else if (isRestarted)
    writes.push({ path: detailsPath, merge: { userProgramData: { startDate, prepWeek } } })
  if (userNutritionData)
    writes.push({ path: pathOf(context, 'program/programDetails2'), set: { userNutritionData } })
  if (currentMacrocycleNumber) {
    const { userLiftingData } = details
    // `changeMaxes` hands back writes instead of storing them itself, so new maxes arrive together
    // with the program or not at all.
    writes.push(...(await changeMaxes({ userLiftingData, unitsIndex: program.profile.units }, context)))
  }
  // An absent number or version spreads nothing, so the merge below leaves the profile's stored
  // value standing.
  const profile = {
    ...program.profile,
    ...(currentMacrocycleNumber && { currentMacrocycleNumber }),
    ...(programVersion && { programVersion }),
  }
  await db.write([...writes, { path: `users/${uid}`, merge: profile }])
}

export const createNewProgram: BackendFunction = async (data, context) =>
  replaceProgram(readPayload(data, context), context)

export const regenerateUserProgram: BackendFunction = async (data, context) => {
  const payload = readPayload(data, context)
  const { fullReset = false } = payload
  // The default stands in for undefined alone, so text such as "yes" is refused here and does not
  // pass for true.
  if (typeof fullReset !== 'boolean') throw invalid('kind of reset')
  await replaceProgram(payload, context, { keeps: fullReset ? 'layouts' : 'landmarks' })
}

export const regenerateUserProgramFullReset: BackendFunction = async (data, context) =>
  replaceProgram(readPayload(data, context), context, { keeps: 'layouts', restarts: true })

/** The lifter's answers, records and exercises stay. */
export const clearProgramming: BackendFunction = async (data, context) => {
  const { type } = readPayload(data, context)
  if (type !== 'full' && type !== 'partial' && type !== 'trainingOnly') throw invalid('kind of reset')
  // All three kinds delete the paths that `findProgram` returns; "full" puts the volume document
  // on the list as well.
  const paths = await findProgram(context)
  if (type === 'full') paths.push(pathOf(context, 'program/volumeData'))
  await context.db.write(paths.map(path => ({ path, delete: true })))
}
