/*
 * Offers to save the ended block's split and volume under a program name, then moves the flow on.
 * The block to save is derived on each render from the details it was made from, the week and the
 * days of the weekly context. If none can be made, the same page and button serve just to
 * continue. Otherwise the next page comes only after saveBlock has reported success.
 */
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { fullBlockNiceName } from '#/data/blockNames'
import type { PlannedBlock } from '#/model/blockSources'
import type { ProgramWeek } from '#/model/types'
import { selectProgram } from '#/program/documents/programDocuments'
import { useWeeklyInfoContext } from '#/program/week/WeekExercisesProviders'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeadlineText } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Step } from '#/ui/headers/Step'
import { Circle } from '#/ui/layout/Circle'
import { useIndexContext } from '../../steps/IndexProvider'
import { NextButton } from '../../steps/NextButton'
import { createBlockSplit } from './blockSplit'
import { saveBlock } from './saveBlock'

/** Keeps the block's last week, with all that the lifter has changed in it, for their next block of that type. */
export function SummaryCard({ activeWeek }: { activeWeek: ProgramWeek }) {
  const details = useTypedSelector(state => selectProgram(state).programDetails)
  // The block is found by the week's own cycleID, not by the program's current position, so it is
  // the one that this week belongs to.
  const trained: PlannedBlock | undefined = useTypedSelector(
    ({ firestore }) => firestore.data.programBlocks?.[`Block${activeWeek.cycleID}`],
  )
  // The details the block was made from go before the program's present ones, which are only the
  // fallback when the block has no such record.
  const madeFrom = trained?.madeFrom?.details
  const days = useWeeklyInfoContext()?.weeklyProgramDays
  const { onNext } = useIndexContext()
  const [isSaving, setSaving] = useState(false)
  // Empty when there is nothing to save. The button's label, the message and the path through save
  // all depend on this one value, so they cannot disagree.
  const block = createBlockSplit(madeFrom ?? details, activeWeek, days)

  async function save() {
    // Goes on at once, without touching the saving state, so no spinner flashes up.
    if (!block) return onNext?.()
    setSaving(true)
    // Gets the original madeFrom, which may be undefined, and not the fallback used to create the
    // block.
    const isSaved = await saveBlock(block, madeFrom)
    setSaving(false)
    // On a false result the page stays with its button back at "Save", so the lifter can press it
    // again.
    if (isSaved) onNext?.()
  }
  const label = block ? 'Save' : 'Continue'
  return (
    <Step
      title="Summary"
      footer={
        <NextButton showLoading onPress={save}>
          {isSaving ? 'Saving...' : label}
        </NextButton>
      }
    >
      {block ? (
        <Message
          title={`We'll save the changes you made to ${fullBlockNiceName(block.blockType)} for next time.`}
          description={`Your training split and volume will be saved as "${block.split.programName}", you can review/edit this in your Settings and apply it to other blocks.`}
        />
      ) : (
        <Message
          title="No customization data available to save."
          description="Check your data and try again, or continue without saving."
        />
      )}
      {isSaving && <SavingCard />}
    </Step>
  )
}

const Message = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.message}>
    <Circle size={80} semanticColor="primaryContainer">
      <SvgIcon type="check" size={40} semanticColor="onPrimaryContainer" />
    </Circle>
    <HeadlineText textAlign="center">{title}</HeadlineText>
    <BodyText3 textAlign="center" semanticColor="onSurfaceVariant">
      {description}
    </BodyText3>
  </View>
)

/**
 * Appears below the message, which stays in place while the block is being saved.
 */
function SavingCard() {
  const { colors } = useAppTheme()
  return (
    <MaterialCard gap="m" alignItems="center">
      <ActivityIndicator size="large" color={colors.primary} />
      <BodyText3>Saving your customization...</BodyText3>
    </MaterialCard>
  )
}

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: spacing.m } })
