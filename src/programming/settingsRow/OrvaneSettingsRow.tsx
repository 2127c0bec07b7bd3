import type { ProgramDayLift } from '#/model/types'
import { getBlockTypeFromWeek } from '#/model/weekCode'
import { selectOpenDay } from '#/program/day/openDay'
import { BlockPreferencesProvider } from '#/program/slots/BlockPreferencesProvider'
import { useTypedSelector } from '#/state/store'
import { MorphingButtonList, type MorphingButtonItem } from '#/ui/buttons/MorphingButtonList'
import { Protocols } from '../protocols/Protocols'
import { Movement } from './Movement'
import { Warmups } from './Warmups'

interface OrvaneSettingsRowProps {
  /** As the open day holds it. */
  unalteredLift: ProgramDayLift
  /** With the exercise, sets and protocols that the lifter prefers for its slot. */
  overriddenLift: ProgramDayLift
  /** Opens the list of exercises for the lift's slot. */
  onSwapExercisePress: () => void
}

/** What a lifter can set for a lift of the newer engine without leaving its card. Needs a `WarmupsProvider` and an `AdjustmentSelectorProvider` around it. */
export function OrvaneSettingsRow(lift: OrvaneSettingsRowProps) {
  const week = useTypedSelector(state => selectOpenDay(state)?.blockType)
  const cycleID = useTypedSelector(state => selectOpenDay(state)?.cycleID ?? null)
  const block = { blockType: getBlockTypeFromWeek(week), cycleID }
  const tabs: MorphingButtonItem[] = [
    {
      label: 'Protocols',
      icon: 'layers',
      component: (
        <BlockPreferencesProvider
          blockType={block.blockType}
          blockTypeShortCode={week ?? ''}
          unalteredLift={lift.unalteredLift}
        >
          <Protocols />
        </BlockPreferencesProvider>
      ),
    },
    {
      label: 'Warmups',
      icon: 'warmup',
      iconVariant: 'filled',
      // What is ticked or typed counts for one exercise.
      component: <Warmups key={lift.overriddenLift.exercise.exerciseShortcode} />,
    },
    { label: 'Movement', icon: 'dumbbell', component: <Movement {...lift} {...block} /> },
  ]
  return <MorphingButtonList data={tabs} />
}
