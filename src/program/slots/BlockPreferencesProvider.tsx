import { createContext, useContext, useState, type ReactNode } from 'react'
import { getSlotKey } from '#/engine/dayEntries'
import { getOverriddenLift } from '#/engine/newer/slotPreferences'
import { useSlotPreferences } from './slotPreferences'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'
import type { BlockType } from '#/model/weekCode'

interface EditedSlot {
  /** The week's code. */
  blockTypeShortCode: string
  blockType: BlockType
  /** As programmed. */
  unalteredLift: ProgramDayLift
}

interface BlockPreferences extends EditedSlot {
  /** null: the slot has none yet. */
  orvaneBlockPreferencesForSlot: SlotPreferences | null
  /** Shows a change before it is stored. It holds until the stored preferences change. */
  setOrvaneBlockPreferencesForSlot: (preferences: SlotPreferences | null) => void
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

/** Stands in for the stored preferences of which it was made. */
interface Change {
  slot: string
  of: SlotPreferences | null
  preferences: SlotPreferences | null
}

/** For the editors of the preferences of one lift's slot. */
export function BlockPreferencesProvider({ children, ...edited }: EditedSlot & { children: ReactNode }) {
  const { blockType, unalteredLift } = edited
  const slotKey = getSlotKey(unalteredLift)
  const stored = useSlotPreferences(blockType, slotKey) ?? null
  const slot = `${blockType}/${slotKey}`
  const [change, setChange] = useState<Change>()
  const preferences = change?.slot === slot && change.of === stored ? change.preferences : stored
  return (
    <BlockPreferencesContext
      value={{
        ...edited,
        orvaneSlot: slotKey ?? '',
        orvaneBlockPreferencesForSlot: preferences,
        setOrvaneBlockPreferencesForSlot: changed => setChange({ slot, of: stored, preferences: changed }),
        overriddenLift: getOverriddenLift(unalteredLift, preferences),
      }}
    >
      {children}
    </BlockPreferencesContext>
  )
}
