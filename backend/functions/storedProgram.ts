import { findOpenWeek, placeIn } from '#/engine/checkin/openWeek'
import { isWeekLocked } from '#/engine/days/dayStatus'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { CycleStructure, MainLift, ProgramDay, ProgramWeek, VolumeData } from '#/model/types'
import { withAllSets, withAllStatuses } from '#/model/storedDays'
import { getPresentVolume } from '../program/adjustVolume'
import type { PlannedBlock } from '#/model/blockSources'
import { dayIds, openBlock } from '../program/generateProgram'
import { invalid } from './payload'
import { pathOf, readDetails, readVolumeData, setAll, setDays } from './programDocuments'
import { FunctionError, type Fields, type FunctionContext, type FunctionWrite } from './types'

// A program that is under way.

/** How a week went, by lift: 1 very hard, 3 as planned, 5 too easy. */
export type Scores = Record<MainLift, number>

export interface StoredBlock extends PlannedBlock {
  /** Of the weeks that were checked in, by number. */
  scores?: Record<string, Scores>
  /** The block's scores have moved the landmarks of the next one. */
  adjusted?: boolean
}

export interface StoredProgram {
  details: ProgramDetails
  volumeData: VolumeData
  cycleStructure: CycleStructure
  /** By document id. */
  weeks: Record<string, ProgramWeek>
  blocks: Record<string, StoredBlock>
}

// Far more than programs have. A lifter can store what they like, and others would wait while it is worked through.
const MOST_WEEKS = 100
const MOST_DAYS_A_WEEK = 14
const MOST_LIFTS_A_DAY = 200

function checkSize(isUsual: boolean): void {
  if (!isUsual) throw new FunctionError('failed-precondition', 'This program is too large.')
}

export async function readProgram(context: FunctionContext): Promise<StoredProgram> {
  const { db } = context
  const [details, volumeData, cycleStructure, weeks, blocks] = await Promise.all([
    readDetails(context),
    readVolumeData(context),
    db.get(pathOf(context, 'program/cycleStructure')),
    db.list(pathOf(context, 'programWeeks')),
    db.list(pathOf(context, 'programBlocks')),
  ])
  if (!volumeData || !cycleStructure)
    throw new FunctionError('failed-precondition', 'There is no program yet.')
  const byId = <Document>(
    documents: { id: string; fields: Fields }[],
    read = (document: Document): Document => document,
  ) => Object.fromEntries(documents.map(({ id, fields }) => [id, read(fields as unknown as Document)]))
  checkSize(weeks.length <= MOST_WEEKS && blocks.length <= MOST_WEEKS)
  for (const { fields } of weeks) {
    const { trainingDayStatus = [], trainingDaysCount = 0, dayStatuses = {} } = fields as Partial<ProgramWeek>
    const counts = [trainingDayStatus.length, trainingDaysCount, ...Object.keys(dayStatuses).map(Number)]
    checkSize(counts.every(count => count <= MOST_DAYS_A_WEEK))
  }
  return {
    details,
    volumeData: volumeData as VolumeData,
    cycleStructure: cycleStructure as unknown as CycleStructure,
    weeks: byId(weeks, withAllStatuses),
    blocks: byId(blocks),
  }
}

export function findWeek({ weeks }: StoredProgram, number: unknown): ProgramWeek {
  const week = Object.values(weeks).find(({ startingWeek }) => startingWeek === number)
  if (!week) throw invalid('week')
  return week
}

export function findBlock({ blocks }: StoredProgram, cycleID: unknown): StoredBlock {
  const block = Object.values(blocks).find(each => each.cycleID === cycleID)
  if (!block) throw invalid('block')
  return block
}

/** The program as the block knows it. */
export const getProgramOf = (program: StoredProgram, { madeFrom }: StoredBlock): StoredProgram => ({
  ...program,
  ...madeFrom,
})

export const updateBlock = (
  context: FunctionContext,
  { cycleID }: StoredBlock,
  fields: Partial<StoredBlock>,
): FunctionWrite => ({ path: pathOf(context, `programBlocks/Block${cycleID}`), update: fields })

/** The week's days, as far as there are any. */
export async function readDays(context: FunctionContext, week: ProgramWeek): Promise<ProgramDay[]> {
  const found = await Promise.all(
    dayIds(week).map(id => context.db.get(pathOf(context, `programDays/${id}`))),
  )
  const days = found.filter(day => day !== undefined) as unknown as ProgramDay[]
  for (const { mainLifts = [], accLifts = [] } of days)
    checkSize(mainLifts.length + accLifts.length <= MOST_LIFTS_A_DAY)
  return days.map(withAllSets)
}

/** The days that there are from a block on, by document id. */
async function readDaysFrom(
  context: FunctionContext,
  { weeks }: StoredProgram,
  cycleID: number,
): Promise<Record<string, ProgramDay>> {
  const open = Object.values(weeks).filter(week => week.cycleID >= cycleID && !isWeekLocked(week))
  const days = await Promise.all(open.map(week => readDays(context, week)))
  return Object.fromEntries(days.flat().map(day => [`week${day.week}_${day.day}`, day]))
}

/**
 * Closes days that their week no longer has. Without connection the lifter may be training one of them: then it has to be there
 * for their sets.
 */
export const closeDays = (context: FunctionContext, days: readonly ProgramDay[]): FunctionWrite[] =>
  days.map(({ week, day }) => ({
    path: pathOf(context, `programDays/week${week}_${day}`),
    update: { status: 'disabled' },
  }))

/** Takes the lifter on who still stands in a week that has ended: the app couldn't before the next one was open. */
export async function goOn(
  { db, uid }: FunctionContext,
  weeks: readonly ProgramWeek[],
): Promise<FunctionWrite[]> {
  const path = `users/${uid}`
  const current = Number((await db.get(path))?.currentWeek)
  const open = findOpenWeek(weeks, current)
  return open && open.startingWeek !== current && !isWeekLocked(open) ? [{ path, merge: placeIn(open) }] : []
}

/**
 * Opens a block by the present answers and landmarks, and leads the lifter there. One that is open already keeps what they
 * have done in it.
 */
export async function openStoredBlock(
  context: FunctionContext,
  program: StoredProgram,
  cycleID: number,
): Promise<FunctionWrite[]> {
  const before = program.blocks[`Block${cycleID - 1}`]
  const days = await readDaysFrom(context, program, cycleID)
  const volumeData = getPresentVolume(program.details, program.volumeData, before?.madeFrom?.details)
  const opened = openBlock({ ...program, volumeData, cycleID, days })
  const stays = (id: string) => id in opened.days || opened.keptDays.includes(id)
  const left = Object.entries(days).flatMap(([id, day]) =>
    `week${day.week}` in opened.weeks && !stays(id) ? day : [],
  )
  return [
    ...setDays(context, program.cycleStructure, opened.days),
    ...setAll(context, 'programBlocks', opened.blocks),
    ...setAll(context, 'programWeeks', opened.weeks),
    { path: pathOf(context, 'program/volumeData'), set: { ...volumeData } },
    ...closeDays(context, left),
    ...(await goOn(context, Object.values({ ...program.weeks, ...opened.weeks }))),
  ]
}
