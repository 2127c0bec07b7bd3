/*
 * Shows the latest bodyweight of the last thirty days beside a plot of the recent ones. The log is
 * read in three lists, which are joined and turned into points in the lifter's unit; the last
 * point gives both the number and the date in the header.
 */
import { formatMonthAndDay, parseIsoDay } from '#/model/dates'
import { weightUnitFromIndex } from '#/model/units'
import { selectProgram } from '#/program/documents/programDocuments'
import { getWeightLogByDateBatched } from '#/program/weight/weightLog'
import { useTypedSelector } from '#/state/store'
import { CaptionText } from '#/theme/Text'
import { useReading } from '../useReading'
import { BodyWeightScatterPlot } from './BodyWeightScatterPlot'
import { getDaysToRead, toPoints } from './bodyweightPoints'
import { SummaryCard } from './SummaryCard'

/**
 * The lists are read side by side, and Promise.all returns them in the order asked for, whichever
 * arrives first.
 */
const readLastMonth = async () =>
  (await Promise.all(getDaysToRead(Date.now()).map(getWeightLogByDateBatched))).flat()

export function BodyweightCard() {
  const days = useReading(readLastMonth)
  const unitsIndex = useTypedSelector(state => selectProgram(state).programDetails?.userBioData?.unitsIndex)
  const points = toPoints(days ?? [], unitsIndex)
  // Without a point the value is blank while the log is being read, and N/A afterwards.
  const latest = points.at(-1)
  return (
    <SummaryCard
      icon="scale-1"
      title="Bodyweight"
      right={
        <CaptionText semanticColor="onSurfaceVariant">
          {latest && formatMonthAndDay(parseIsoDay(latest.date))}
        </CaptionText>
      }
      label="Latest"
      value={latest ? String(Math.round(latest.y * 10) / 10) : days ? 'N/A' : ''}
      unit={weightUnitFromIndex(unitsIndex) ?? ''}
    >
      {days && <BodyWeightScatterPlot data={points} />}
    </SummaryCard>
  )
}
