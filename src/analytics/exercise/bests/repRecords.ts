import { formatMonthAndTwoDigitDay, parseIsoDay } from '#/model/dates'
import { roundDecimals } from '#/model/numbers'
import { getWeightIn, type LoggedRecord } from '../tabs/loggedRecords'

/** Sets of one day that are alike count as one record. */
interface GroupedRecord extends LoggedRecord {
  sets: number
}

/** What was lifted for an estimated max; empty when that isn't known. */
interface ActualWeights {
  weightKGDescription: number | ''
  weightLBDescription: number | ''
}

interface RecordText {
  /** "100 kg" */
  value: string
  /** The sets behind it. */
  description: string
}

interface RecordDate {
  /** "Mar 05" */
  date: string
  /** "Mar 05, 2024" */
  longDate: string
}

/** A record as the tables show it. */
export interface RepRecordRow extends RecordDate {
  /** "5RM" */
  rep: string
  load: RecordText
  /** In seconds; 0 in the row of a rep count without a record. */
  timestamp: number
}

export type TopThreeEntry = RecordText & RecordDate & (Pick<RepRecordRow, 'timestamp'> | ActualWeights)

/** Ten lists, for one rep to ten, each with the heaviest first. */
type RepMaxIndex = readonly (readonly GroupedRecord[])[]

/** By "1RM" to "10RM". */
export type MergedRepMaxes = Readonly<
  Record<string, { actual: readonly GroupedRecord[]; estimated: readonly GroupedRecord[] }>
>

export const REP_COUNTS = Array.from({ length: 10 }, (_, index) => index + 1)

/** "5RM" */
export const nameRepMax = (reps: number | string) => `${reps}RM`

type Weights = Pick<LoggedRecord, 'unit' | 'weightKG' | 'weightLB'>

/** An estimate can have any number of decimals. */
const getOwnWeight = (record: Weights) => roundDecimals(getWeightIn(record.unit, record), 2)

const getLoad = (record: Weights) => `${getOwnWeight(record)} ${record.unit}`

const describe = ({ sets, reps, RPE }: GroupedRecord, load: string) =>
  `${sets}x${reps}x${load}${RPE === undefined ? '' : ` @${RPE} RPE`}`

const describePlainly = (group: GroupedRecord) => describe(group, `${getOwnWeight(group)}${group.unit}`)

const describeSpaced = (group: GroupedRecord) => describe(group, getLoad(group))

const describeActual = (group: GroupedRecord & ActualWeights) =>
  describe(
    group,
    `${group.unit === 'kg' ? group.weightKGDescription : group.weightLBDescription} ${group.unit}`,
  )

function getDates({ date }: LoggedRecord): RecordDate {
  const monthAndDay = formatMonthAndTwoDigitDay(parseIsoDay(date))
  return { date: monthAndDay, longDate: `${monthAndDay}, ${date.slice(0, 4)}` }
}

const toRow = <Group extends GroupedRecord>(
  group: Group,
  describeGroup: (group: Group) => string,
): RepRecordRow => ({
  rep: nameRepMax(group.reps),
  load: { value: getLoad(group), description: describeGroup(group) },
  ...getDates(group),
  timestamp: group.timestamp.seconds,
})

/** The heaviest first. */
const byWeight = (a: LoggedRecord, b: LoggedRecord) => b.weightKG - a.weightKG

/** In the order of their first records. */
function groupDataByDateAndWeight<Source extends LoggedRecord>(
  records: readonly Source[],
): Record<string, Source & GroupedRecord> {
  const groups: Record<string, Source & GroupedRecord> = {}
  for (const record of records) {
    const key = [record.date, record.weightKG, record.reps, record.RPE].join('-')
    const group = groups[key]
    if (group) group.sets += 1
    else groups[key] = { ...record, sets: 1 }
  }
  return groups
}

export function createRepsMaxIndex(records: readonly LoggedRecord[]): RepMaxIndex {
  const groups = Object.values(groupDataByDateAndWeight(records)).sort(byWeight)
  return REP_COUNTS.map(count => groups.filter(({ reps }) => Number(reps) === count))
}

const createEmptyRow = (reps: number): RepRecordRow => ({
  rep: nameRepMax(reps),
  load: { value: '-', description: '-' },
  date: '-',
  longDate: '-',
  timestamp: 0,
})

/** The best of each rep count. */
export const getMaxLoadData = (index: RepMaxIndex): RepRecordRow[] =>
  index.map(([best], position) => (best ? toRow(best, describePlainly) : createEmptyRow(position + 1)))

export const formatRepLoadDateData = (groups: readonly GroupedRecord[]): RepRecordRow[] =>
  groups.map(group => toRow(group, describePlainly))

/** Of equal weights the easier one comes first, then the later one. */
const pickTopThree = <Source extends LoggedRecord>(records: readonly Source[]) =>
  Object.values(groupDataByDateAndWeight(records))
    .sort(
      (a, b) =>
        byWeight(a, b) ||
        Number(a.RPE ?? Infinity) - Number(b.RPE ?? Infinity) ||
        b.timestamp.seconds - a.timestamp.seconds,
    )
    .slice(0, 3)

export const getTopThree = (heaviest: readonly LoggedRecord[] = []): TopThreeEntry[] =>
  pickTopThree(heaviest).map(group => ({
    value: getLoad(group),
    description: describeSpaced(group),
    ...getDates(group),
    timestamp: group.timestamp.seconds,
  }))

/** A set's two records have the same timestamp. */
function addActualWeights(
  estimated: readonly LoggedRecord[],
  heaviest: readonly LoggedRecord[],
): (LoggedRecord & ActualWeights)[] {
  const actual = new Map(heaviest.map(record => [record.timestamp.seconds, record]))
  return estimated.map(record => {
    const { weightKG = '', weightLB = '' } = actual.get(record.timestamp.seconds) ?? {}
    return { ...record, weightKGDescription: weightKG, weightLBDescription: weightLB }
  })
}

/** The three highest estimated maxes, each with the set that it comes from. */
export const getTopThreeEstimatedWithHeaviestDescription = (
  estimated: readonly LoggedRecord[],
  heaviest: readonly LoggedRecord[],
): TopThreeEntry[] =>
  pickTopThree(addActualWeights(estimated, heaviest)).map(group => ({
    value: getLoad(group),
    description: describeActual(group),
    ...getDates(group),
    weightKGDescription: group.weightKGDescription,
    weightLBDescription: group.weightLBDescription,
  }))

/** All of them, the highest first. */
export const formatRepLoadDateDataWithHeaviestDescriptionAndSets = (
  estimated: readonly LoggedRecord[],
  heaviest: readonly LoggedRecord[],
): RepRecordRow[] =>
  Object.values(groupDataByDateAndWeight(addActualWeights(estimated, heaviest)))
    .sort(byWeight)
    .map(group => toRow(group, describeActual))

/** Ten lists, as in a rep-max index, each in the order of the rows. */
export const groupByRep = (rows: readonly RepRecordRow[]): RepRecordRow[][] =>
  REP_COUNTS.map(count => rows.filter(({ rep }) => rep === nameRepMax(count)))

export const mergeActualAndEstimated = (actual: RepMaxIndex, estimated: RepMaxIndex): MergedRepMaxes =>
  Object.fromEntries(
    REP_COUNTS.map((count, position) => [
      nameRepMax(count),
      { actual: actual[position] ?? [], estimated: estimated[position] ?? [] },
    ]),
  )

/** "142.5 kg" in two parts; both absent without a load. */
export function splitLoad(load: string | undefined): { value?: string; unitType?: string } {
  const [value, unitType] = load?.split(' ') ?? []
  return { value, unitType }
}
