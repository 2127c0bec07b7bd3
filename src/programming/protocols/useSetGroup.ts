/*
 * Joins the slot's saved preferences and the set data of the surrounding card into one group, and
 * hands back a writer for the same place. `field` ties the two together: it picks the preference
 * that is read and names the one that `changeGroup` writes.
 */
import { useBlockPreferencesContext } from '#/program/slots/BlockPreferencesProvider'
import { useProtocolsSetDataContext } from '#/program/slots/ProtocolsSetDataProvider'
import { changeSetGroup } from '#/program/slots/slotWrites'
import type { SetGroupPreference } from '#/model/slotTypes'
import type { SetGroupChoices } from './setGroupRules'

/** The set group of the surrounding card, with what the lifter has chosen for it. */
export function useSetGroup() {
  const { orvaneBlockPreferencesForSlot, blockType, orvaneSlot } = useBlockPreferencesContext()
  const { orvaneSet, prefix, field, setsData } = useProtocolsSetDataContext()
  const group: SetGroupChoices = {
    orvaneSet,
    prefix,
    preference: orvaneBlockPreferencesForSlot?.volume?.[field],
    defaultRep: setsData.defaultRep,
    defaultRpe: setsData.defaultRpe,
  }
  return {
    group,
    changeGroup: (changes: SetGroupPreference) => changeSetGroup(changes, field, blockType, orvaneSlot),
  }
}
