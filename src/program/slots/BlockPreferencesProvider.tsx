import { createContext, useContext, type ReactNode } from 'react'
import { getSlotKey } from '#/engine/dayEntries'
import { getOverriddenLift } from '#/engine/newer/slotPreferences'
import { useTypedSelector, type RootState } from '#/state/store'
import { useSlotPreferences } from './slotPreferences'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'

interface EditedSlot {
  /** The week's code. */
  blockTypeShortCode: string
  /** As `getBlockTypeFromWeek` names it. */
  blockType: string
  /** As its day holds it. */
  unalteredLift: ProgramDayLift
}

interface BlockPreferences extends EditedSlot {
  /** null: the slot has none yet. */
  orvaneBlockPreferencesForSlot: SlotPreferences | null
  /** The slot's key; empty for a lift without one. */
  orvaneSlot: string
  /** As programmed for the slot: what its editors start from. */
  programmedLift: ProgramDayLift
  /** As the preferences rewrite that one. */
  overriddenLift: ProgramDayLift
}

const BlockPreferencesContext = createContext<BlockPreferences | null>(null)

export function useBlockPreferencesContext(): BlockPreferences {
  const context = useContext(BlockPreferencesContext)
  if (!context) throw new Error('useBlockPreferencesContext needs a BlockPreferencesProvider around it.')
  return context
}

/** A program begins with a week without top sets: what its slots are for shows from the second one on. */
function selectProgrammedLift({ firestore }: RootState, lift: ProgramDayLift, weekCode: string) {
  const { week1_1: first, ...days } = firestore.data.programDays ?? {}
  if (first?.blockType !== weekCode) return lift
  const secondWeek = Object.values(days).filter(
    ({ week, cycleID }) => week === 2 && cycleID === first.cycleID,
  )
  const slotKey = getSlotKey(lift)
  const lifts = secondWeek.flatMap(({ mainLifts }) => mainLifts ?? [])
  return lifts.find(each => getSlotKey(each) === slotKey) ?? lift
}

/** For the editors of the preferences of one lift's slot. */
export function BlockPreferencesProvider({ children, ...edited }: EditedSlot & { children: ReactNode }) {
  const { blockType, blockTypeShortCode, unalteredLift } = edited
  const programmedLift = useTypedSelector(state =>
    selectProgrammedLift(state, unalteredLift, blockTypeShortCode),
  )
  const slotKey = getSlotKey(unalteredLift)
  const preferences = useSlotPreferences(blockType, slotKey) ?? null
  return (
    <BlockPreferencesContext
      value={{
        ...edited,
        orvaneSlot: slotKey ?? '',
        orvaneBlockPreferencesForSlot: preferences,
        programmedLift,
        overriddenLift: getOverriddenLift(programmedLift, preferences),
      }}
    >
      {children}
    </BlockPreferencesContext>
  )
}
