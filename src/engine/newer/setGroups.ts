import type {
  OrvaneSetGroup,
  OrvaneSetType,
  PrefixedSetGroupFields,
  SetGroupName,
  SetGroupPreference,
  SetGroupPrefix,
} from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'

/** Where a kind of set is stored, in the order in which the lifter does them. */
export const SET_GROUPS: Readonly<Record<OrvaneSetType, { name: SetGroupName; prefix: SetGroupPrefix }>> = {
  topSet: { name: 'orvaneTopSets', prefix: 'ts' },
  intermediateSet: { name: 'orvaneIntermediateSets', prefix: 'is' },
  workSet: { name: 'orvaneWorkSets', prefix: 'ws' },
  lastSet: { name: 'orvaneLastSets', prefix: 'ls' },
}

/** A field that the group stores behind its prefix: `readGroupField(group, 'ts', 'IsUsed')` is `group.tsIsUsed`. */
export function readGroupField<Field extends keyof PrefixedSetGroupFields>(
  group: OrvaneSetGroup | SetGroupPreference | null | undefined,
  prefix: SetGroupPrefix,
  field: Field,
): PrefixedSetGroupFields[Field] | undefined {
  const value = group?.[`${prefix}${field}` as keyof OrvaneSetGroup]
  return (value ?? undefined) as PrefixedSetGroupFields[Field] | undefined
}

export function getLiftSetGroup(
  lift: Pick<ProgramDayLift, 'volume' | 'fullMainLift'>,
  type: OrvaneSetType,
): OrvaneSetGroup | undefined {
  return (lift.volume ?? lift.fullMainLift?.volume)?.[SET_GROUPS[type].name]
}
