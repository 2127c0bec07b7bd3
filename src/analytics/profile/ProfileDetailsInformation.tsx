/*
 * Lists the lifter's three competition maxes, two strength scores and join date as label and value
 * rows in one card. Maxes come from the store in kilograms and are turned into text in the
 * lifter's units, while the scores come ready from useDotsScore.
 */
import { Fragment } from 'react'
import { DEFAULT_DECIMAL_DIGITS, roundDecimals } from '#/model/numbers'
import { convertKgToLbsAndRoundToNearestFive } from '#/model/units'
import { selectProgram } from '#/program/documents/programDocuments'
import { selectPresentLifts } from '#/program/exercises/competitionMaxes'
import { useTypedSelector } from '#/state/store'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { Card } from '../kit/Card'
import { useDotsScore } from './useDotsScore'
import { useJoinMonth } from './useJoinMonth'

/** The lifter's maxes and scores. */
export function ProfileDetailsInformation() {
  const lifts = useTypedSelector(selectPresentLifts)
  const { DOTSScore, wilksScore } = useDotsScore()
  // Only index 0 means pounds. While the program details are absent the comparison is with
  // undefined, so the maxes show in kilograms.
  const isPounds =
    useTypedSelector(state => selectProgram(state).programDetails?.userBioData.unitsIndex) === 0
  // A lift without a max counts as 0 in either unit, so its row stays in the card.
  const formatMax = (kg: number | null | undefined) =>
    isPounds
      ? `${convertKgToLbsAndRoundToNearestFive(kg ?? 0)} lb`
      : `${roundDecimals(kg ?? 0, DEFAULT_DECIMAL_DIGITS)} kg`
  // Labels double as React keys below and must differ. The hook inside the array is fine because
  // it runs on every render, in the same order.
  const rows: [label: string, value: string | number][] = [
    ['Squat', formatMax(lifts?.squat?.max)],
    ['Bench Press', formatMax(lifts?.bench?.max)],
    ['Deadlift', formatMax(lifts?.deadlift?.max)],
    ['DOTS Score', DOTSScore],
    ['Wilks Score', wilksScore],
    ['Join Date', useJoinMonth()],
  ]
  return (
    <Card gap="sm">
      <LabelMediumText semanticColor="onSurfaceVariant">INFORMATION</LabelMediumText>
      {rows.map(([label, value], index) => (
        <Fragment key={label}>
          {index > 0 && <HorizontalLine />}
          <Row justifyContent="space-between">
            <BodyText1>{label}</BodyText1>
            <BodyText1 semanticColor="onSurfaceVariant">{value}</BodyText1>
          </Row>
        </Fragment>
      ))}
    </Card>
  )
}
