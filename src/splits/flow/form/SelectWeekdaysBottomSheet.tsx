/*
 * Lets the lifter tick the weekdays to train on and shows how many are ticked against the number
 * needed. Each tick goes straight to the parent, which holds the choice, and the sheet stays open
 * for more.
 */
import { useRef, type ReactNode } from 'react'
import { WEEK_DAYS } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import { countTrainingDays } from '#/programming/blockPreferences/dayRules'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { MultiSelect } from '#/ui/selection/MultiSelect'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { Anchor } from './Anchor'
import { SelectItem } from './SelectItem'

interface SelectWeekdaysBottomSheetProps {
  /** Draws what opens the sheet. */
  anchor: (open: () => void) => ReactNode
  /**
   * Used for the subtitle only: three ticked days of four read "3/4 Selected". Ticking more or
   * fewer than this isn't prevented here.
   */
  daysPerWeek: number
  trainingDays: TrainingDays
  /**
   * Gets a full new record on each tick, with one day changed and the others copied, never the old
   * object altered.
   */
  onChange: (trainingDays: TrainingDays) => void
}

export function SelectWeekdaysBottomSheet({
  anchor,
  daysPerWeek,
  trainingDays,
  onChange,
}: SelectWeekdaysBottomSheetProps) {
  // Used only to open the sheet; no choice closes it, since one tick seldom completes the week.
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <Anchor draw={anchor} onOpen={() => sheet.current?.expand()} />
      <ModalBottomSheet
        ref={sheet}
        title="Preferred Weekdays"
        subtitle={`${countTrainingDays(trainingDays)}/${daysPerWeek} Selected`}
      >
        <MultiSelect
          data={WEEK_DAYS.map(day => ({ day, isSelected: trainingDays[day] }))}
          keyExtractor={({ day }) => day}
          renderItem={({ item: { day, isSelected } }) => (
            <SelectItem isSelected={isSelected}>{capitalizeFirstLetter(day)}</SelectItem>
          )}
          onSelectedIndexChange={(index, isSelected) =>
            onChange({ ...trainingDays, [WEEK_DAYS[index]!]: isSelected })
          }
        />
      </ModalBottomSheet>
    </>
  )
}
