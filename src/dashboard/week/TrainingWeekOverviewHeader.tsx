/*
 * Heads the week card with the week's number, its tags and subtitle, an edit button where editing
 * is possible, and the arrows to the neighbouring weeks. Which of these appear follows from the
 * week's block type, its lock and the engine of the program in the store. The arrows don't touch
 * the week themselves: they call useTrainingWeekNavigation, and useRepeatedWeekChange drives the
 * same handler while one is held.
 */
import { StyleSheet, View } from 'react-native'
import { isWeekLocked } from '#/engine/days/dayStatus'
import type { ProgramWeek } from '#/model/types'
import {
  getTransitionWeek,
  isBridgeWeek,
  isFinalPhase,
  isLastWeekOfBlock,
  isPreparatoryWeek,
} from '#/model/weekCode'
import { openScreen } from '#/navigation/openScreen'
import { selectProgram, selectIsNewerEngine, selectWeekCount } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText2, CaptionText, HeaderText3 } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { Row } from '#/ui/layout/Row'
import { CardHeader } from '../CardHeader'
import { useRepeatedWeekChange, useTrainingWeekNavigation, type Direction } from './useTrainingWeekNavigation'
import { getWeekSubtitle } from './weekHeaderTexts'

/** Names the shown week, and leads to the ones around it. */
export function TrainingWeekOverviewHeader({ activeWeek }: { activeWeek: ProgramWeek }) {
  const { blockType, startingWeek } = activeWeek
  const structure = useTypedSelector(state => selectProgram(state).cycleStructure)
  // Stands after the slash: the third week of twelve reads 'Week 3 / 12'. The final phase swaps
  // only the words before the slash.
  const weekCount = useTypedSelector(selectWeekCount)
  const isNewerEngine = useTypedSelector(selectIsNewerEngine)
  const isInFinalPhase = isFinalPhase(blockType)
  // Only the older engine's programs get this tag, in the last week of a block. Bridge weeks are
  // ruled out first, so being last does not mark them.
  const isDeload = !isNewerEngine && !isBridgeWeek(blockType) && isLastWeekOfBlock(blockType)
  // All four must hold: the newer engine, neither the final phase nor a preparatory week, and a
  // week that is not locked. Otherwise CardHeader gets undefined and has no button on the right.
  const canEdit =
    isNewerEngine && !isInFinalPhase && !isPreparatoryWeek(blockType) && !isWeekLocked(activeWeek)

  return (
    <View style={styles.header}>
      <CardHeader
        icon="calendar-event"
        title="Week Overview"
        right={
          canEdit ? (
            <IconButton
              variant="text"
              size="small"
              icon="edit-2"
              noMargin
              accessibilityLabel="Edit week"
              onPress={() => openScreen('GenerateWeekExercisesScreen', { activeWeek })}
            />
          ) : undefined
        }
      />
      <Row justifyContent="space-between">
        <View style={styles.title}>
          <Row gap="xs" style={styles.wrapping}>
            <HeaderText3 role="heading">
              {isInFinalPhase ? 'Final Phase' : `Week ${startingWeek}`}
            </HeaderText3>
            <BodyText2 semanticColor="onSurfaceVariant">/ {weekCount}</BodyText2>
            {getTransitionWeek(blockType) !== null && <Tag>Transition</Tag>}
            {isDeload && <Tag>Deload</Tag>}
          </Row>
          <BodyText2 semanticColor="onSurfaceVariant">{getWeekSubtitle(activeWeek, structure)}</BodyText2>
        </View>
        <WeekButtons week={startingWeek} isLast={isInFinalPhase} />
      </Row>
    </View>
  )
}

/**
 * Also the order of the buttons from first to last.
 */
const directions: readonly Direction[] = ['back', 'forward']

/** A press changes to the next week, a long one goes on until it is released. */
function WeekButtons({ week, isLast }: { week: number; isLast: boolean }) {
  const { hasWeek, handleWeekChange } = useTrainingWeekNavigation()
  // Shares handleWeekChange with the single press, so both ways of moving go through the same
  // change. A long press calls `start`, and letting go calls `stop`, which also runs after an
  // ordinary press.
  const { start, stop } = useRepeatedWeekChange(week, handleWeekChange)
  return (
    <Row gap="xs">
      {directions.map(direction => {
        const isBack = direction === 'back'
        // The final phase closes the way forward even if hasWeek has a week there, and leaves the
        // way back open. `aria-disabled` only announces this and blocks nothing, which is why
        // onPress tests isAtEnd again.
        const isAtEnd = !hasWeek[direction] || (isLast && !isBack)
        return (
          <IconButton
            key={direction}
            variant="greytone"
            size="medium"
            icon={isBack ? 'chevron-left' : 'chevron-right'}
            noMargin
            accessibilityLabel={isBack ? 'Previous week' : 'Next week'}
            // Not `disabled`: the release of a button that is held would be missed.
            aria-disabled={isAtEnd}
            containerStyle={isAtEnd && styles.atEnd}
            onPress={() => !isAtEnd && handleWeekChange(direction)}
            onLongPress={() => start(direction)}
            onPressOut={stop}
          />
        )
      })}
    </Row>
  )
}

/**
 * Takes plain text only, as the child goes straight into a caption.
 */
function Tag({ children }: { children: string }) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View style={[styles.tag, { backgroundColor: colors.secondaryContainer, borderRadius: cornerRadius.S }]}>
      <CaptionText semanticColor="onSecondaryContainer">{children}</CaptionText>
    </View>
  )
}

/**
 * `atEnd` fades an arrow by hand, because the button is never told that it is disabled.
 */
const styles = StyleSheet.create({
  header: { gap: spacing.s, paddingBottom: spacing.xs },
  title: { flexShrink: 1 },
  wrapping: { flexWrap: 'wrap' },
  atEnd: { opacity: 0.38 },
  tag: { paddingHorizontal: spacing.s, paddingVertical: spacing.xs },
})
