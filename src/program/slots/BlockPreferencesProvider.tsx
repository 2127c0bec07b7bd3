import { createContext, useContext, type ReactNode } from 'react'
import { getSlotKey } from '#/engine/dayEntries'
import { getOverriddenLift } from '#/engine/newer/slotPreferences'
import { useSlotPreferences } from './slotPreferences'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'

interface EditedSlot {
  /** The week's code. */
  blockTypeShortCode: string
  /** As `getBlockTypeFromWeek` names it. */
  blockType: string
  /** As programmed. */
  unalteredLift: ProgramDayLift
}

interface BlockPreferences extends EditedSlot {
  /** null: the slot has none yet. */
  orvaneBlockPreferencesForSlot: SlotPreferences | null
  /** The slot's key; empty for a lift without one. */
  orvaneSlot: string
  /** As the preferences rewrite it. */
  overriddenLift: ProgramDayLift
}

const BlockPreferencesContext = createContext<BlockPreferences | null>(null)

export function useBlockPreferencesContext(): BlockPreferences {
  const context = useContext(BlockPreferencesContext)
  if (!context) throw new Error('useBlockPreferencesContext needs a BlockPreferencesProvider around it.')
  return context
}

/** For the editors of the preferences of one lift's slot. */
export function BlockPreferencesProvider({ children, ...edited }: EditedSlot & { children: ReactNode }) {
  const { blockType, unalteredLift } = edited
  const slotKey = getSlotKey(unalteredLift)
  const preferences = useSlotPreferences(blockType, slotKey) ?? null
  return (
    <BlockPreferencesContext
      value={{
        ...edited,
        orvaneSlot: slotKey ?? '',
        orvaneBlockPreferencesForSlot: preferences,
        overriddenLift: getOverriddenLift(unalteredLift, preferences),
      }}
    >
      {children}
    </BlockPreferencesContext>
  )
}
