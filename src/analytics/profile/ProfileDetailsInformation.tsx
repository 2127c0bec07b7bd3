import { Fragment } from 'react'
import { STANDARD_INDEX, convertKgToLbsAndRoundToNearestFive } from '#/model/units'
import { selectProgram } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { Card } from '../kit/Card'
import { useDotsScore } from './useDotsScore'
import { useJoinMonth } from './useJoinMonth'

/** His maxes and scores. */
export function ProfileDetailsInformation() {
  const { userBioData, userLiftingData } = useTypedSelector(selectProgram).programDetails ?? {}
  const { DOTSScore, wilksScore } = useDotsScore()
  const isPounds = userBioData?.unitsIndex === STANDARD_INDEX
  const formatMax = (kg: number | null | undefined) =>
    isPounds ? `${convertKgToLbsAndRoundToNearestFive(kg ?? 0)} lb` : `${kg ?? 0} kg`
  const rows: [label: string, value: string | number][] = [
    ['Squat', formatMax(userLiftingData?.squat?.max)],
    ['Bench Press', formatMax(userLiftingData?.bench?.max)],
    ['Deadlift', formatMax(userLiftingData?.deadlift?.max)],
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
