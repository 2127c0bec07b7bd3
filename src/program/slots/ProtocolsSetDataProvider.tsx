/*
 * Puts together the data of one set group and hands it down by context, so that the editors below
 * share one result. The lift, as programmed and as overridden, and the week's code come from the
 * surrounding `BlockPreferencesProvider`, the cycle structure from the store.
 */
import { createContext, useContext, type ReactNode } from 'react'
import { getProtocolSetData } from '#/engine/newer/protocolSetData'
import { useTypedSelector } from '#/state/store'
import { useBlockPreferencesContext } from './BlockPreferencesProvider'
import { selectCycleStructure } from '../documents/programDocuments'
import type { OrvaneSetType } from '#/model/slotTypes'

interface ProtocolSet {
  orvaneSet: OrvaneSetType
  isCheckDisabled?: boolean
  notCustomizable?: boolean
}

/** What the editors of one set group show. Needs a `BlockPreferencesProvider` around it. */
export function useProtocolSetData({ orvaneSet, isCheckDisabled, notCustomizable }: ProtocolSet) {
  const { unalteredLift, overriddenLift, blockTypeShortCode, blockType } = useBlockPreferencesContext()
  const cycleStructure = useTypedSelector(selectCycleStructure)
  return {
    ...getProtocolSetData({ orvaneSet, unalteredLift, overriddenLift, blockTypeShortCode, cycleStructure }),
    blockTypeNiceName: blockType,
    isCheckDisabled,
    notCustomizable,
  }
}

type ProtocolSetData = ReturnType<typeof useProtocolSetData>

/**
 * Null stands for a missing provider; the hook below turns it into an error, so its callers need
 * no check.
 */
const ProtocolsSetDataContext = createContext<ProtocolSetData | null>(null)

export function useProtocolsSetDataContext(): ProtocolSetData {
  const context = useContext(ProtocolsSetDataContext)
  if (!context) throw new Error('useProtocolsSetDataContext needs a ProtocolsSetDataProvider around it.')
  return context
}

/**
 * The hook runs in the provider itself, so new preferences or a new cycle structure reach the
 * consumers through its next render.
 */
export const ProtocolsSetDataProvider = ({ children, ...set }: ProtocolSet & { children: ReactNode }) => (
  <ProtocolsSetDataContext value={useProtocolSetData(set)}>{children}</ProtocolsSetDataContext>
)
