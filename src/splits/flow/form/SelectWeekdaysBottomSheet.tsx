import type { Ref } from 'react'
import { WEEK_DAYS } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import { countTrainingDays } from '#/programming/blockPreferences/dayRules'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { MultiSelect } from '#/ui/selection/MultiSelect'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { SelectItem } from './SelectItem'

interface SelectWeekdaysBottomSheetProps {
  ref: Ref<SheetHandle>
  daysPerWeek: number
  trainingDays: TrainingDays
  onChange: (trainingDays: TrainingDays) => void
}

export const SelectWeekdaysBottomSheet = ({
  ref,
  daysPerWeek,
  trainingDays,
  onChange,
}: SelectWeekdaysBottomSheetProps) => (
  <ModalBottomSheet
    ref={ref}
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
)
