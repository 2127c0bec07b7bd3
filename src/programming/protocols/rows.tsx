/*
 * Binds the general adjustment row to a set group's reps and to its intensity. Both rows read the
 * group from useSetGroup, let setGroupRules work out the changes and hand these to changeGroup.
 * The parent passes an RPE into RepsRow and hears of a newly chosen one through RpeRow's
 * onRpeChange.
 */
import type { ProgressionName } from '#/engine/newer/progressionPatterns'
import {
  canChooseRpe,
  chooseIntensity,
  chooseReps,
  formatPercentage,
  formatRpe,
  getIntensity,
  getReps,
  PERCENTAGES,
  REP_COUNTS,
  RPES,
  switchIntensity,
  toRpe,
} from './setGroupRules'
import { ToggleableAdjustmentRow } from './ToggleableAdjustmentRow'
import type { ProgressionButtonLayout } from './useProgressionButtonLayout'
import { useSetGroup } from './useSetGroup'

interface RowProps {
  boxWidth: number
  progression: ProgressionName
  picker: ProgressionButtonLayout
}

/**
 * The rpe is the effort to hold while the reps change: chooseReps derives both the stored RIR and
 * the percentage from it.
 */
export function RepsRow({ boxWidth, progression, picker, rpe }: RowProps & { rpe: number }) {
  const { group, changeGroup } = useSetGroup()
  return (
    <ToggleableAdjustmentRow
      label="REPS"
      boxWidth={boxWidth}
      data={REP_COUNTS}
      defaultValue={group.defaultRep}
      value={getReps(group)}
      onValueChange={reps => changeGroup(chooseReps(group, reps, rpe))}
      progression={progression}
      progressionName="Rep Progression"
      onProgressionPress={picker.expandProgression}
      childRef={picker.childRef}
    />
  )
}

interface RpeRowProps extends RowProps {
  /**
   * Called only with values from 4 to 9.
   */
  onRpeChange: (rpe: number) => void
}

export function RpeRow({ boxWidth, progression, picker, onRpeChange }: RpeRowProps) {
  const { group, changeGroup } = useSetGroup()
  const { isPercentage, value, defaultValue } = getIntensity(group)
  // A value that is stored already gives no changes and ends here. toRpe isn't clamped, unlike the
  // RPE that chooseIntensity stores: at five reps 80% reports 6, while 100% stores 9 but reports
  // nothing.
  const choose = (wanted: number) => {
    const changes = chooseIntensity(group, wanted)
    if (!changes) return
    changeGroup(changes)
    const rpe = toRpe(group, wanted)
    if (canChooseRpe(rpe)) onRpeChange(rpe)
  }
  return (
    <ToggleableAdjustmentRow
      label={isPercentage ? '%1RM' : 'RPE'}
      isToggled={isPercentage}
      onLabelPress={() => changeGroup(switchIntensity(group))}
      boxWidth={boxWidth}
      data={isPercentage ? PERCENTAGES : RPES}
      formatValue={isPercentage ? formatPercentage : formatRpe}
      tighterSpacing
      defaultValue={defaultValue}
      value={value}
      onValueChange={choose}
      progression={progression}
      progressionName="RPE Progression"
      onProgressionPress={picker.expandProgression}
      childRef={picker.childRef}
    />
  )
}
