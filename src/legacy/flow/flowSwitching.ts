/*
 * Works out where a questionnaire goes on when an answer changes its flow. Each switch has a table
 * of flow pairs, and getNewFlow moves from one side of a pair to the other, or stays if there is
 * no such pair. getNewRoutes then cuts a list of steps down to those up to a given one. Apart from
 * the random key at the end, everything here depends on its arguments and the tables alone.
 */
import { FlowState } from '#/state/slices/flowState'

/**
 * The position carries the meaning: 0 is the flow with the switch off, 1 the one with it on.
 */
type Table = readonly (readonly [off: FlowState, on: FlowState])[]

/**
 * Within one table a flow may stand only once on each side, as the lookup takes the first match.
 * The order of the tables matters as well, since it decides which switch counts if several are
 * given.
 */
const tables = {
  nutrition: [
    [FlowState.TrainingOnlyAndPowerBuilding, FlowState.NutritionAndPowerBuilding],
    [FlowState.TrainingOnlyAndPowerBuildingMaintain, FlowState.NutritionAndPowerBuildingMaintain],
    [FlowState.TrainingOnlyAndPowerlifting, FlowState.NutritionAndPowerlifting],
    [FlowState.TrainingOnlyAndPowerliftingMaintain, FlowState.NutritionAndPowerliftingMaintain],
  ],
  maintain: [
    [FlowState.NutritionAndPowerBuilding, FlowState.NutritionAndPowerBuildingMaintain],
    [FlowState.NutritionAndPowerlifting, FlowState.NutritionAndPowerliftingMaintain],
    [FlowState.TrainingOnlyAndPowerBuilding, FlowState.TrainingOnlyAndPowerBuildingMaintain],
    [FlowState.TrainingOnlyAndPowerlifting, FlowState.TrainingOnlyAndPowerliftingMaintain],
    [FlowState.NutritionPartialCurrentUser, FlowState.NutritionPartialMaintainCurrentUser],
    [FlowState.NutritionPartial, FlowState.NutritionPartialMaintain],
    [FlowState.NutritionAndPowerBuildingQuickStart, FlowState.NutritionAndPowerBuildingMaintainQuickStart],
    [FlowState.NutritionAndPowerliftingQuickStart, FlowState.NutritionAndPowerliftingMaintainQuickStart],
    [FlowState.NutritionAndQuickStartStrength, FlowState.NutritionAndMaintainQuickStartStrength],
    [FlowState.NutritionAndQuickStartHypertrophy, FlowState.NutritionAndMaintainQuickStartHypertrophy],
    [FlowState.NutritionAndQuickStartTone, FlowState.NutritionAndMaintainQuickStartTone],
  ],
  powerBuilding: [
    [FlowState.NutritionAndPowerlifting, FlowState.NutritionAndPowerBuilding],
    [FlowState.NutritionAndPowerliftingMaintain, FlowState.NutritionAndPowerBuildingMaintain],
    [FlowState.TrainingOnlyAndPowerlifting, FlowState.TrainingOnlyAndPowerBuilding],
    [FlowState.TrainingOnlyAndPowerliftingMaintain, FlowState.TrainingOnlyAndPowerBuildingMaintain],
    [FlowState.TrainingFullResetPowerLifting, FlowState.TrainingFullResetPowerBuilding],
    [
      FlowState.NutritionAndPowerliftingMaintainQuickStart,
      FlowState.NutritionAndPowerBuildingMaintainQuickStart,
    ],
    [FlowState.NutritionAndPowerliftingQuickStart, FlowState.NutritionAndPowerBuildingQuickStart],
  ],
  partialPowerBuilding: [[FlowState.TrainingPartialPowerlifting, FlowState.TrainingPartialPowerBuilding]],
} satisfies Record<string, Table>

/**
 * Follows from the keys above: satisfies checks the tables without widening their names to string,
 * so a new table is a new switch at once.
 */
type Switch = keyof typeof tables
/**
 * Object.keys keeps the order in which the tables are written, but types them as plain strings,
 * hence the cast.
 */
const switches = Object.keys(tables) as Switch[]

/** The flow in which a questionnaire goes on after an answer. Only the first of several switches counts. */
export function getNewFlow({
  current,
  ...wanted
}: { current: FlowState } & { [name in Switch]?: boolean }): FlowState {
  // Asks for a boolean, not for true, because false is an answer too and switches off. An
  // undefined switch is passed over.
  const name = switches.find(each => typeof wanted[each] === 'boolean')
  if (!name) return current
  // The columns to search and to answer from. With maintain false, NutritionPartialMaintain is
  // looked up in column 1 and gives NutritionPartial from column 0.
  const [from, to] = wanted[name] ? [0, 1] : [1, 0]
  // A flow that is already on the wanted side is not found in the searched column and stays, so
  // giving the same answer twice changes nothing.
  return (tables[name] as Table).find(pair => pair[from] === current)?.[to] ?? current
}

/** The routes of a questionnaire that stands at one of its steps. */
export function getNewRoutes<Name extends string>(entries: readonly { name: Name }[], step: string) {
  // For the second of three steps the index is 1 and two routes remain, the last being the step
  // itself. For an unknown step, -1 makes the slice end at 0, which leaves none.
  const index = entries.findIndex(({ name }) => name === step)
  return { index, routes: entries.slice(0, index + 1).map(({ name }) => ({ name })) }
}

/**
 * One hexadecimal digit, 0 to 15. For the y below, the remainder by 4 plus 8 leaves 8, 9, a or b,
 * the variant digits of a version 4 UUID.
 */
const randomDigit = () => Math.floor(Math.random() * 16)

/** A key for an item of a list. Not for secrets. No screen uses it. */
export const uuid = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, letter =>
    (letter === 'x' ? randomDigit() : 8 + (randomDigit() % 4)).toString(16),
  )
