/*
 * Shows a card with the done and total counts, a bar and, if there are any, the skipped ones. It
 * only reads from the profile and the store, and renders nothing for weeks that aren't up for
 * completion.
 */
import { selectProgram } from '#/program/documents/programDocuments'
import { useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { BodyText1, BodyText2, LabelMediumText } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Row } from '#/ui/layout/Row'
import { HorizontalProgressBar } from '#/ui/progress/HorizontalProgressBar'
import type { ProgramWeek } from '#/model/types'
import { isFinalPhase } from '#/model/weekCode'
import { getWeekCompletion, isWeekToComplete } from './weekCompletion'
import { hasPrepWeek } from './weekTexts'

/** How much of a week is done, for the weeks that the lifter is working on. */
export function WeekProgress({ activeWeek }: { activeWeek: ProgramWeek }) {
  const { currentBlock } = useProfile()
  const hasPrep = useTypedSelector(state => hasPrepWeek(selectProgram(state).cycleStructure))
  // The final phase is left out even if `isWeekToComplete` would accept it. Both hooks stand above
  // this return, since React needs them on every render.
  if (isFinalPhase(activeWeek.blockType) || !isWeekToComplete(activeWeek, currentBlock, hasPrep)) return null

  // `isWeekTrained` isn't asked here, so a fully trained week still gets its card.
  const { done, total, skipped, percent } = getWeekCompletion(activeWeek)
  return (
    <MaterialCard backgroundColor="fillTertiary" noShadow gap="s">
      <Row justifyContent="space-between" style={{ flexWrap: 'wrap' }}>
        <BodyText1 semanticColor="labelPrimary">Week Progress</BodyText1>
        <BodyText2 semanticColor="labelPrimary">{`${done}/${total}`}</BodyText2>
      </Row>
      <HorizontalProgressBar progress={`${percent}%`} progressColor="primary" />
      {skipped > 0 && (
        <LabelMediumText semanticColor="labelSecondary">{`${skipped} skipped`}</LabelMediumText>
      )}
    </MaterialCard>
  )
}
