/*
 * Draws one day of a week as a card and decides where a press on it leads. The day's status,
 * together with the lock of its week, picks the label, the locked look and the route. Names,
 * description and load come from useDayCard, and the routes go through useTrain2DayNavigation. A
 * press on a recovery day first raises a local flag that shows a sheet, and closing that sheet
 * opens the day.
 */
import { useState } from 'react'
import { toUiDayStatus, isWeekLocked } from '#/engine/days/dayStatus'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { Spacer } from '#/ui/layout/Spacer'
import type { ProgramWeek, TrainingDayStatus } from '#/model/types'
import { isFinalPhase, isPreparatoryWeek } from '#/model/weekCode'
import { openScreen } from '#/navigation/openScreen'
import { resumeCheckin } from '#/program/checkin/waitingCheckin'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { getDayText, weekDays } from '../calendar/dayTexts'
import { isBehindCheckin } from '../calendar/endWeek'
import { DifficultyLevel, ExerciseDuration } from './DayLoad'
import { ExerciseInfoCard } from './ExerciseInfoCard'
import { RasBottomSheet } from './RasBottomSheet'
import { useDayCard } from './useDayCard'
import { useTrain2DayNavigation } from './useTrain2DayNavigation'

interface Train2DayCardProps {
  status: TrainingDayStatus
  /** From 0. */
  index: number
  /** The week that is shown. */
  activeWeek: ProgramWeek
}

/** A training day in the list of its week. */
export function Train2DayCard({ status, index, activeWeek }: Train2DayCardProps) {
  const dispatch = useAppDispatch()
  const { navigateToDay, navigateToTraining } = useTrain2DayNavigation(activeWeek)
  // The hook counts days from 1, so the card with index 0 asks for day 1.
  const { names, description, difficulty, sessionLength } = useDayCard(activeWeek.startingWeek, index + 1)
  const [isRecoveryExplained, setRecoveryExplained] = useState(false)

  // Either the day itself or its whole week can lock the card. A locked card loses its footer and
  // shows its status label in place of the exercise names.
  const isLocked = status === 'disabled' || isWeekLocked(activeWeek)
  const isMeetDay = status === 'comp'
  const isInFinalPhase = isFinalPhase(activeWeek.blockType)
  // The remainder keeps an index past the first seven days inside the list of names: index 7 takes
  // the same name as index 0.
  const dayName = weekDays[index % 7]!
  const title = getDayText({ isMeetDay, index, day: status, isFinalPhase: isInFinalPhase, dayName })

  const isBehind = useTypedSelector(state => isBehindCheckin(state, activeWeek))
  // One function serves both a locked card and an open one. It is undefined while no check-in
  // waits, so a locked card then gets no press handler.
  const buildBlock = isBehind ? () => void dispatch(resumeCheckin()) : undefined

  // The order of the branches matters. The meet day of the final phase opens its own screen even
  // while a check-in waits, and a waiting check-in goes before the status of any other day. What
  // is left, such as complete, skipped or pending days, opens as a plain day.
  const open = () => {
    if (isInFinalPhase && isMeetDay) openScreen('MeetDayScreen')
    else if (buildBlock) buildBlock()
    else if (status === 'active') navigateToTraining(index)
    else if (status === 'RAS') setRecoveryExplained(true)
    else navigateToDay(index)
  }
  return (
    <>
      <ExerciseInfoCard
        isLocked={isLocked}
        onLockedPress={buildBlock}
        dayStatus={isLocked ? 'locked' : toUiDayStatus(status)}
        title={title ?? 'Training Day'}
        isPrepWeek={isPreparatoryWeek(activeWeek.blockType)}
        footer={
          !isLocked && (
            <Row gap="xs" style={{ flexWrap: 'wrap' }}>
              {difficulty && <DifficultyLevel difficulty={difficulty} />}
              {difficulty && sessionLength && <BodyText3 style={{ opacity: 0.65 }}>·</BodyText3>}
              {sessionLength && <ExerciseDuration sessionLength={sessionLength} />}
            </Row>
          )
        }
        onPress={open}
      >
        {description && <BodyText1 semanticColor="labelSecondary">{description}</BodyText1>}
        {/* A locked card is pale as a whole. */}
        <BodyText1
          semanticColor={isLocked ? 'labelPrimary' : 'labelSecondary'}
          style={{ marginTop: spacing.xs }}
        >
          {(isLocked || !names.length ? [getStatusText(status, isLocked)] : names).join('\u00a0· ')}
        </BodyText1>
      </ExerciseInfoCard>
      <Spacer height="m" />
      {/* The day opens after it: a sheet stays with the screen that opened it. */}
      <RasBottomSheet
        isVisible={isRecoveryExplained}
        onClose={() => {
          // The flag is lowered first, because this card stays mounted below the next screen and
          // would otherwise still show the sheet on return.
          setRecoveryExplained(false)
          navigateToDay(index)
        }}
      />
    </>
  )
}

/**
 * The Record type makes a new status fail to compile until it has a label here.
 */
const STATUS_LABELS: Record<TrainingDayStatus, string> = {
  pending: 'Pending',
  active: 'In Progress',
  complete: 'Complete',
  skipped: 'Skipped',
  disabled: 'Skipped',
  RAS: 'Recovery',
  off: 'Off Day',
  taper: 'Taper',
  comp: 'Meet Day',
}

/**
 * Used when the card is locked or no names are found. An open pending day then says that nothing
 * is assigned, while a locked one reads "Pending".
 */
const getStatusText = (status: TrainingDayStatus, isLocked: boolean) =>
  status === 'pending' && !isLocked ? 'No exercise assigned to this day' : STATUS_LABELS[status]
