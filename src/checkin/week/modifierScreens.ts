/*
 * Translates the lifter's chosen modifiers into the list of screens to ask. The table's order
 * decides the sequence, whatever the order of choosing, and one modifier can bring several
 * screens: technique and pbFocus together give four, the lifting style first.
 */
import type { ModifyYourProgramRoutes } from '#/navigation/routes'
import type { EndOfWeekSheetState, ProgramModifier } from '#/state/slices/endOfWeekSheet'

type ModifierScreen = keyof ModifyYourProgramRoutes

/** In the order in which they are asked. */
const questions: [modifier: ProgramModifier, ...screens: ModifierScreen[]][] = [
  ['technique', 'LiftingStyleModScreen'],
  ['trainingDays', 'TrainingDaysModScreen'],
  ['weaknesses', 'LiftingWeaknessModScreen'],
  [
    'pbFocus',
    'PowerbuildingDetailMod1Screen',
    'PowerbuildingDetailMod2Screen',
    'PowerbuildingDetailMod3Screen',
  ],
]

/** The questions about what the lifter wants to change. */
export const getModifierScreens = (chosen: EndOfWeekSheetState['programModifiers']): ModifierScreen[] =>
  questions.flatMap(([modifier, ...screens]) => (chosen[modifier] ? screens : []))

/**
 * Undefined when nothing is chosen, so a caller can tell that there is no question to open.
 */
export const firstModifier = (chosen: EndOfWeekSheetState['programModifiers']) =>
  getModifierScreens(chosen)[0]
