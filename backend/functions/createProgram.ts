import { hasPrepWeek } from '#/model/trainingDays'
import type { ProgramDetails } from '#/model/detailsTypes'
import { dateToDate, getCalendarDay, getIsoWeekday } from '#/model/dates'
import { getZone } from '../program/answers'
import { generateProgram } from '../program/generateProgram'
import { invalid, readPayload } from './payload'
import { findProgram, pathOf, readDetails, readVolumeData, setAll, setDays } from './programDocuments'
import type { BackendFunction, Fields, FunctionContext, FunctionWrite } from './types'

interface Options {
  /** The older engine's landmarks live on. */
  keepsLandmarks?: boolean
  /** A program that began before this week begins anew, today. */
  restarts?: boolean
  /** Takes the lifter's new answers, which become the stored ones together with the program. */
  usesNextDetails?: boolean
}

function startsBeforeThisWeek(details: ProgramDetails, now: Date): boolean {
  const zone = getZone(details)
  const today = getCalendarDay(now, zone)
  const start = getCalendarDay(dateToDate(details.userProgramData.startDate), zone)
  return start < today - getIsoWeekday(today) + 1
}

function startToday(details: ProgramDetails, now: Date): ProgramDetails {
  const start = { startDate: now, prepWeek: hasPrepWeek({ ...details.userProgramData, startDate: now }) }
  return { ...details, userProgramData: { ...details.userProgramData, ...start } }
}

/** Makes the whole program anew. Until everything is made the old one stays as it is. */
async function replaceProgram(
  context: FunctionContext,
  { keepsLandmarks, restarts, usesNextDetails }: Options = {},
) {
  const { uid, db, now } = context
  const stored = await readDetails(context, usesNextDetails ? 'nextDetails' : 'programDetails')
  const isRestarted =
    !stored.userProgramData.startDate || (restarts === true && startsBeforeThisWeek(stored, now))
  const details = isRestarted ? startToday(stored, now) : stored
  const { startDate, prepWeek } = details.userProgramData

  const oldVolumeData = await readVolumeData(context)
  const customAccessoryFrequency = oldVolumeData?.customAccessoryFrequency
  const program = generateProgram(details, keepsLandmarks ? oldVolumeData : { customAccessoryFrequency }, now)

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
  const leftOver = (await findProgram(context)).filter(path => !written.has(path))
  writes.push(...leftOver.map((path): FunctionWrite => ({ path, delete: true })))
  const detailsPath = pathOf(context, 'program/programDetails')
  if (usesNextDetails) writes.push({ path: detailsPath, set: { ...details } })
  else if (isRestarted) {
    const userProgramData: Fields = { startDate, prepWeek }
    writes.push({ path: detailsPath, merge: { userProgramData } })
  }
  await db.write([...writes, { path: `users/${uid}`, merge: { ...program.profile } }])
}

export const createNewProgram: BackendFunction = async (data, context) => {
  readPayload(data, context)
  await replaceProgram(context)
}

export const regenerateUserProgram: BackendFunction = async (data, context) => {
  const { fullReset = false, usesNextDetails } = readPayload(data, context)
  if (typeof fullReset !== 'boolean') throw invalid('kind of reset')
  await replaceProgram(context, { keepsLandmarks: !fullReset, usesNextDetails: usesNextDetails === true })
}

export const regenerateUserProgramFullReset: BackendFunction = async (data, context) => {
  const { usesNextDetails } = readPayload(data, context)
  await replaceProgram(context, { restarts: true, usesNextDetails: usesNextDetails === true })
}

/** The lifter's answers, records and exercises stay. */
export const clearProgramming: BackendFunction = async (data, context) => {
  const { type } = readPayload(data, context)
  if (type !== 'full' && type !== 'partial' && type !== 'trainingOnly') throw invalid('kind of reset')
  const paths = await findProgram(context)
  if (type === 'full') paths.push(pathOf(context, 'program/volumeData'))
  await context.db.write(paths.map(path => ({ path, delete: true })))
}
