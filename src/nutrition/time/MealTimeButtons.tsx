import { useState } from 'react'
import { Row } from '#/ui/layout/Row'
import { DatePicker } from '#/ui/platform/DatePicker'
import { DropdownChip } from '#/ui/settings/DropdownChip'
import { formatMealDate, formatMealTime } from './mealTime'

interface Props {
  /** In milliseconds. */
  timestamp: number
  onChange: (timestamp: number) => void
}

/** The day and the time of a meal or a weighing, each with its picker. */
export function MealTimeButtons({ timestamp, onChange }: Props) {
  const [picker, setPicker] = useState<'date' | 'time'>()
  const date = new Date(timestamp)
  const button = (mode: 'date' | 'time', text: string) => (
    <DropdownChip
      accessibilityLabel={`${mode === 'date' ? 'Date' : 'Time'}: ${text}`}
      rightIcon={picker === mode ? 'chevron-up' : 'chevron-down'}
      onPress={() => setPicker(mode)}
    >
      {text}
    </DropdownChip>
  )
  return (
    <Row>
      {button('date', formatMealDate(date))}
      {button('time', formatMealTime(date))}
      <DatePicker
        isVisible={picker !== undefined}
        mode={picker}
        value={date}
        onConfirm={picked => {
          setPicker(undefined)
          onChange(picked.getTime())
        }}
        onCancel={() => setPicker(undefined)}
      />
    </Row>
  )
}
