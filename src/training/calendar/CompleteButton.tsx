/*
 * Picks what stands for the selected week: the button that ends the program, nothing, a progress
 * card or the button that ends the week. The choices are tried in that order, so each relies on
 * the ones before it having been ruled out.
 */
import type { ProgramWeek } from '#/model/types'
import { isFinalPhase } from '#/model/weekCode'
import { selectProgram } from '#/program/documents/programDocuments'
import { useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { BodyText1, BodyText2, LabelMediumText } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Row } from '#/ui/layout/Row'
import { HorizontalProgressBar } from '#/ui/progress/HorizontalProgressBar'
import { CompleteProgramButton } from './CompleteProgramButton'
import { CompleteWeekButton } from './CompleteWeekButton'
import { getWeekCompletion, isWeekToComplete, isWeekTrained } from './weekCompletion'
import { hasPrepWeek } from './weekTexts'

interface CompleteButtonProps {
  activeWeek: ProgramWeek
}

/** How much of a week is done, and then the button that ends it, for the weeks that the lifter is working on. */
export function CompleteButton({ activeWeek }: CompleteButtonProps) {
  // Both values are read before the first early return, because React needs the same hooks to run
  // on every render.
  const { currentBlock } = useProfile()
  const hasPrep = useTypedSelector(state => hasPrepWeek(selectProgram(state).cycleStructure))
  // Comes first so that a week of the final phase gets its button without being asked whether it
  // is to be completed or is trained.
  if (isFinalPhase(activeWeek.blockType)) return <CompleteProgramButton activeWeek={activeWeek} />
  if (!isWeekToComplete(activeWeek, currentBlock, hasPrep)) return null
  // Until the week counts as trained, the card takes the button's place, so the week can't be
  // ended from here.
  if (!isWeekTrained(activeWeek)) return <WeekProgress activeWeek={activeWeek} />
  return <CompleteWeekButton activeWeek={activeWeek} />
}

function WeekProgress({ activeWeek }: { activeWeek: ProgramWeek }) {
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
