import { COMBINED_CONTAINER_KEYS, getDayContainers, STRUCTURE_DAYS } from '#/engine/split/containers'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { getMovementIndexFromCode } from '#/model/orvaneMovements'
import { ORVANE_MOVEMENTS_WITH_AC } from '#/model/movements'
import type { CombinedContainerKey, ContainerKey } from '#/model/slotTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import type { SemanticColor } from '#/theme/schemes'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { getMaxRows, type GridCell, type GridPositions } from './grid'

// A training split's week as a grid of bars, one for each container, and back.

interface StackedBarItem {
  movement: string
  /** The movement's code. */
  exercise: string
  /** The container's number. */
  priorityContainer: number
  exerciseCount: number
  setCount: number
}

export interface StackedBarDay {
  /** "Monday" */
  day: string
  items: StackedBarItem[]
}

/** The containers' texts for each day, "C-SQ1,C-BN1". */
export type DayTexts = Record<CombinedContainerKey, string | null>

type Split = Pick<CustomTrainingSplit, 'trainingDays' | 'newStructure'>

/** A container named without a number is its movement's first. */
export const toContainerKey = (name: string) =>
  `${name.slice(0, 2)}${Number.parseInt(name.slice(2), 10) || 1}` as ContainerKey

export function getStackedBarData(split: Split | null | undefined): StackedBarDay[] {
  return sortTrainingDays(split?.trainingDays).map(([weekday], index) => ({
    day: capitalizeFirstLetter(weekday),
    items: split?.newStructure ? getItems(split.newStructure, STRUCTURE_DAYS[index]!) : [],
  }))
}

function getItems(
  structure: NonNullable<Split['newStructure']>,
  day: (typeof STRUCTURE_DAYS)[number],
): StackedBarItem[] {
  const daySlots = structure[`day${day}`] ?? []
  const daySets = structure[`day${day}Sets`] ?? []
  return getDayContainers(structure, day)
    .map(toContainerKey)
    .map(key => {
      const slots = structure[key] ?? []
      return {
        movement: ORVANE_MOVEMENTS_WITH_AC[getMovementIndexFromCode(key.slice(0, 2))]!,
        exercise: key.slice(0, 2),
        priorityContainer: Number(key.slice(2)),
        exerciseCount: slots.length,
        setCount: slots.reduce((sum, slot) => sum + (daySets[daySlots.indexOf(slot)] ?? 0), 0),
      }
    })
}

export type GraphBar = StackedBarItem & GridCell & { type: 'bar'; id: string }
/** The free cell below a day's last bar, where another one can be dropped. */
type EndMarker = GridCell & { type: 'end-marker'; id: string }
export type GraphItem = GraphBar | EndMarker

/** Weeks taken from a program can name a container or a slot twice: the second one gets a mark. */
export function createUniqueIds() {
  const counts = new Map<string, number>()
  return (id: string) => {
    const count = (counts.get(id) ?? 0) + 1
    counts.set(id, count)
    return count > 1 ? `${id}#${count}` : id
  }
}

export function transformData(days: readonly StackedBarDay[]): GraphItem[] {
  const toUniqueId = createUniqueIds()
  return days.flatMap(({ items }, column): GraphItem[] => [
    ...items.map((item, row): GraphBar => {
      const id = toUniqueId(`bar-${item.exercise}-${item.priorityContainer}`)
      return { ...item, type: 'bar', id, row, column }
    }),
    { type: 'end-marker', id: `end-marker-${column}`, row: items.length, column },
  ])
}

export interface GridPosition extends GridCell {
  /** Bars only. */
  code?: string
  priorityContainer?: number
}
export type WeekPositions = GridPositions<GridPosition>

export const createPositions = (items: readonly GraphItem[]): WeekPositions =>
  Object.fromEntries(
    items.map((item): [string, GridPosition] => {
      const { id, row, column } = item
      if (item.type === 'end-marker') return [id, { row, column }]
      return [id, { row, column, code: item.exercise, priorityContainer: item.priorityContainer }]
    }),
  )

export function positionsToCombinedContainer(positions: WeekPositions): DayTexts {
  const bars = Object.values(positions)
    .filter(({ code }) => code)
    .sort((a, b) => a.row - b.row)
  const textOf = (column: number) =>
    bars
      .filter(bar => bar.column === column)
      .map(({ code, priorityContainer }) => `C-${code}${priorityContainer}`)
      .join(',')
  return Object.fromEntries(COMBINED_CONTAINER_KEYS.map((key, column) => [key, textOf(column)])) as DayTexts
}

/** Of the area in which the bars stand: as high as the tallest day, and some rows more. */
export function getContainerHeight({
  positions,
  barHeight,
  rowGap,
  extraRows = 0,
}: {
  positions: GridPositions
  barHeight: number
  rowGap: number
  extraRows?: number
}): number {
  'worklet'
  return (barHeight + rowGap) * (getMaxRows(positions) - 1 + extraRows)
}

/** On how many days a movement is trained. */
export const calculateFrequency = (items: readonly GraphItem[], code: string): number =>
  new Set(items.flatMap(item => (item.type === 'bar' && item.exercise === code ? item.column : []))).size

const COLORS: Readonly<Record<string, SemanticColor>> = {
  SQ: 'squatData',
  BN: 'benchData',
  DL: 'deadliftData',
}

export const getDataColor = (code: string): SemanticColor => COLORS[code] ?? 'labelSecondary'

const ON_COLORS: Readonly<Record<string, SemanticColor>> = {
  SQ: 'onSquatData',
  BN: 'onBenchData',
  DL: 'onDeadliftData',
}

/** For a number on the movement's colour. */
export const getOnDataColor = (code: string): SemanticColor => ON_COLORS[code] ?? 'tintSolid'
