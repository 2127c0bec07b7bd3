/*
 * Shows the average calories of the last seven days beside a bar for each, with the daily target
 * in the header. The food log is read day by day and summed up, and the average and the maximum
 * are worked out from those sums on each render.
 */
import { getLastDays } from '#/model/dates'
import { selectProgram } from '#/program/documents/programDocuments'
import { getFoodLogByDate } from '#/program/food/foodLog'
import { useTypedSelector } from '#/state/store'
import { Label } from '#/ui/chips/Label'
import { useReading } from '../useReading'
import { calculateAverageCalories, summarizeDay } from './calorieDays'
import { CaloriesBarChart } from './CaloriesBarChart'
import { NotEnoughData, SummaryCard } from './SummaryCard'

/**
 * The days are read side by side and keep their order, the oldest first.
 */
const readLastWeek = () =>
  Promise.all(getLastDays(7, Date.now()).map(async day => summarizeDay(day, await getFoodLogByDate(day))))

export function CaloriesCard() {
  const days = useReading(readLastWeek)
  const target = useTypedSelector(
    state => selectProgram(state).programDetails2?.userNutritionData?.dailyCalorieTarget,
  )
  const average = Math.round(calculateAverageCalories(days))
  // The 0 covers an empty list, for which Math.max would give -Infinity. A maximum of 0 leads to
  // the notice instead of the chart, whose heights are divided by it.
  const most = Math.max(0, ...(days ?? []).map(({ calories }) => calories))
  return (
    <SummaryCard
      icon="bar-chart-1"
      title="Recent"
      right={
        <Label variant="orange" size="small" icon="target-2">
          {`${target ? Math.round(target) : ''} kcals`}
        </Label>
      }
      label="Average"
      value={days ? String(average) : ''}
      unit="kcals"
    >
      {days && most > 0 && <CaloriesBarChart data={days} averageCalories={average} maxCalories={most} />}
      {days && most === 0 && <NotEnoughData />}
    </SummaryCard>
  )
}
