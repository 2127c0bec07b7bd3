import { isWeekLocked } from '#/engine/days/dayStatus'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { CycleStructure, ProgramDay, ProgramWeek, VolumeData } from '#/model/types'
import { getProgramName, type ProgramName } from './answers'
import { getSources, type PlannedBlock } from '#/model/blockSources'
import { createCalendar } from './calendar'
import { createLayouts } from './newerEngine'
import { rebuildWeek } from './rebuildWeek'
import { createVolumeData } from './volumeData'
import { createWeek, fillWeek, type ProgramPlan } from './weeks'

interface ProfileFields {
  currentProgram: ProgramName
  currentWeek: number
  currentBlock: number
  activeWorkout: null
  /** 0 pounds, 1 kilograms. */
  units: number
}

/** Every document of a new program. The maps' keys are the documents' ids: "week1_2", "week1", "Block0". */
export interface ProgramDocuments {
  days: Record<string, ProgramDay>
  weeks: Record<string, ProgramWeek>
  blocks: Record<string, PlannedBlock>
  cycleStructure: CycleStructure
  volumeData: VolumeData
  /** To merge into the lifter's profile. */
  profile: ProfileFields
}

interface OpenedDocuments extends Pick<ProgramDocuments, 'days' | 'weeks' | 'blocks'> {
  /** Ids of stored days that stay as they are. All other days of these weeks that are not in `days` have to go. */
  keptDays: string[]
}

/**
 * The program that follows from the lifter's answers. Landmarks of `oldVolumeData` live on in the older engine, and the
 * lifter's accessory layouts in both: pass the layouts alone to start afresh.
 */
export function generateProgram(
  details: ProgramDetails,
  oldVolumeData: Partial<VolumeData> | null | undefined,
  now: Date,
): ProgramDocuments {
  const calendar = createCalendar(details, now)
  const { cycleStructure } = calendar
  const volumeData = createVolumeData(details, oldVolumeData)
  const plan: ProgramPlan = {
    details,
    cycleStructure,
    volumeData,
    layoutOf: createLayouts(details, cycleStructure),
  }
  const weeks = Object.fromEntries(calendar.weeks.map(week => [`week${week.number}`, createWeek(week, plan)]))
  const blocks = Object.fromEntries(
    calendar.blocks.map((block): [string, PlannedBlock] => [
      `Block${block.cycleID}`,
      { ...block, status: 'pending', volumeData },
    ]),
  )
  const program: ProgramDocuments = {
    days: {},
    weeks,
    blocks,
    cycleStructure,
    volumeData,
    profile: {
      currentProgram: getProgramName(details.userProgramData),
      currentWeek: 1,
      currentBlock: weeks.week1!.cycleID,
      activeWorkout: null,
      units: details.userBioData.unitsIndex === 1 ? 1 : 0,
    },
  }
  const open = (cycleID: number) => {
    const opened = openBlock({ ...program, details, cycleID })
    Object.assign(program.days, opened.days)
    Object.assign(program.weeks, opened.weeks)
    Object.assign(program.blocks, opened.blocks)
  }
  open(0)
  // Nobody builds anything when a preparatory week ends.
  if (blocks.Block0!.type === 'R') open(1)
  return program
}

interface OpenBlockRequest {
  details: ProgramDetails
  volumeData: VolumeData
  cycleStructure: CycleStructure
  /** All weeks and blocks of the program, by document id. */
  weeks: Readonly<Record<string, ProgramWeek>>
  blocks: Readonly<Record<string, PlannedBlock>>
  cycleID: number
  /** Those that there are, by document id. */
  days?: Readonly<Record<string, ProgramDay>>
}

export const dayIds = ({ startingWeek, trainingDayStatus }: ProgramWeek): string[] =>
  trainingDayStatus.map((_, index) => `week${startingWeek}_${index + 1}`)

/**
 * The documents that change when a block opens: its days, its weeks and the block itself, by the present answers and
 * landmarks. In a week that is open already, what the lifter has trained, swapped and arranged stays. A block without weeks
 * opens the next one, too.
 */
export function openBlock(request: OpenBlockRequest): OpenedDocuments {
  const { details, volumeData, cycleStructure, blocks, cycleID } = request
  const block = blocks[`Block${cycleID}`]
  if (!block) throw new Error(`The program has no block ${cycleID}`)

  const opened: OpenedDocuments = {
    days: {},
    weeks: {},
    blocks: {
      [`Block${cycleID}`]: {
        ...block,
        status: 'active',
        volumeData,
        madeFrom: getSources({ details, volumeData }),
      },
    },
    keptDays: [],
  }
  const plan: ProgramPlan = {
    details,
    cycleStructure,
    volumeData,
    layoutOf: createLayouts(details, cycleStructure),
  }
  const weeks = Object.values(request.weeks).filter(week => week.cycleID === cycleID)
  for (const stored of weeks) {
    const storedDays = dayIds(stored).flatMap(id => request.days?.[id] ?? [])
    const { week, days } = isWeekLocked(stored)
      ? fillWeek(stored, plan)
      : rebuildWeek({ week: stored, days: storedDays }, plan)
    opened.weeks[`week${week.startingWeek}`] = week
    for (const day of days) if (!storedDays.includes(day)) opened.days[`week${day.week}_${day.day}`] = day
    opened.keptDays.push(...dayIds(week).filter(id => !opened.days[id]))
  }
  if (weeks.length > 0) return opened

  const next = openBlock({ ...request, cycleID: cycleID + 1 })
  return { ...next, blocks: { ...opened.blocks, ...next.blocks } }
}
