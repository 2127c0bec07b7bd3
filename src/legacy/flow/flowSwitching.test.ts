/*
 * Checks which flow follows from an answer, and which routes belong to a step. Flows are expected
 * as plain strings, so a changed value in FlowState fails here, too.
 */
import { expect, test } from 'vitest'
import { FlowState } from '#/state/slices/flowState'
import { getNewFlow, getNewRoutes } from './flowSwitching'

// The first case asks for two switches and only nutrition takes effect. A flow that the table of
// the switch doesn't list stays as it is, as does one without any switch.
test.each([
  [
    { current: FlowState.TrainingOnlyAndPowerlifting, nutrition: true, powerBuilding: true },
    'nutritionAndPowerlifting',
  ],
  [{ current: FlowState.NutritionPartial, maintain: true }, 'nutritionPartialMaintain'],
  [{ current: FlowState.NutritionPartialMaintain, maintain: false }, 'nutritionPartial'],
  [{ current: FlowState.TrainingFullResetPowerLifting, maintain: true }, 'TrainingFullResetPowerLifting'],
  [
    { current: FlowState.TrainingFullResetPowerLifting, powerBuilding: true },
    'TrainingFullResetPowerBuilding',
  ],
  [
    { current: FlowState.TrainingPartialPowerBuilding, partialPowerBuilding: true },
    'trainingPartialPowerBuilding',
  ],
  [
    { current: FlowState.TrainingPartialPowerBuilding, partialPowerBuilding: false },
    'trainingPartialPowerlifting',
  ],
  [{ current: FlowState.ModifyGoalWeight, maintain: true }, 'modifyGoalWeight'],
  [{ current: FlowState.NutritionPartial }, 'nutritionPartial'],
])('%j leads to %s', (change, flow) => expect(getNewFlow(change)).toBe(flow))

// Other fields of an entry are dropped, since a route takes only the name. An unknown step gives
// -1 and no routes.
test('the routes of a flow end at the step that it stands at', () => {
  const entries = [{ name: 'A', more: 1 }, { name: 'B' }, { name: 'C' }]
  expect(getNewRoutes(entries, 'B')).toEqual({ index: 1, routes: [{ name: 'A' }, { name: 'B' }] })
  expect(getNewRoutes(entries, 'D')).toEqual({ index: -1, routes: [] })
})
