/*
 * Provides the three views that the slot page switches between: the block's set progression, the
 * protocols with the current week's sets, and the settings of the exercise. Each takes the same
 * slot and passes on what its parts need. They share a fading, evenly spaced container, and the
 * first two group their content in titled cards.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { findExercise, isCustomExercise } from '#/data/exercises/catalogue'
import { isWarmup } from '#/engine/warmups/firstWorkingSet'
import { ExerciseDescription, ExerciseNotes } from '#/exercises/settings/ExerciseNotes'
import { isKnown } from '#/exercises/settings/exerciseRecord'
import { ExerciseSettingsBlocks } from '#/exercises/settings/ExerciseSettingsBlocks'
import { useExerciseSettings, useUpdateFirebaseExercise } from '#/program/exercises/exerciseSettings'
import { BlockPreferencesProvider } from '#/program/slots/BlockPreferencesProvider'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { MaterialCard, type MaterialCardProps } from '#/ui/cards/MaterialCard'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Protocols } from '../protocols/Protocols'
import { BaselineVolume } from './BaselineVolume'
import { ExpandedList } from './ExpandedList'
import { OverviewTable } from './OverviewTable'
import type { EditedSlot } from './useEditedSlot'

interface TabProps {
  slot: EditedSlot
}

/**
 * The card has no side padding because OverviewTable works out its columns from the screen's width
 * and allows just for spacing.m and its own row padding. More padding here would make the table
 * too wide.
 */
export const OverviewTabView = ({ slot }: TabProps) => (
  <Tab>
    <TitledCard title="Set Progression" paddingHorizontal="none" gap="m">
      <OverviewTable slot={slot} />
      <BaselineVolume slot={slot} />
    </TitledCard>
  </Tab>
)

/**
 * Protocols takes no props and has to stay inside the provider, which is given the slot's lift.
 * The block goes in twice: by name, and as the week code stored on the day. ExpandedList gets the
 * slot directly and can stand outside.
 */
export const ProtocolsTabView = ({ slot }: TabProps) => (
  <Tab>
    <TitledCard title="Progression">
      <BlockPreferencesProvider
        blockType={slot.blockType}
        blockTypeShortCode={slot.programDay.blockType}
        unalteredLift={slot.unalteredLift}
      >
        <Protocols />
      </BlockPreferencesProvider>
    </TitledCard>
    <TitledCard title="Current Week">
      <ExpandedList slot={slot} />
    </TitledCard>
  </Tab>
)

/** The settings of the exercise that fills the slot. Mobility drills have none. */
export function ExerciseTabView({ slot: { shortcode, unalteredLift } }: TabProps) {
  // Called ahead of the early return below, since React needs the same hooks in the same order at
  // every render.
  useUpdateFirebaseExercise(shortcode)
  const exercise = useExerciseSettings(shortcode)
  const localExercise = findExercise(shortcode)
  // Covers settings that aren't known as well as mobility drills; the notes are left out with the
  // rest.
  if (!isKnown(exercise) || localExercise?.primaryCategory === 'MO') return null
  return (
    <Tab>
      <ExerciseSettingsBlocks exercise={exercise} isWarmup={isWarmup(unalteredLift)} />
      {localExercise?.description && !isCustomExercise(shortcode) && (
        <ExerciseDescription localExercise={localExercise} />
      )}
      <HorizontalLine semanticColor="outlineVariant" />
      <ExerciseNotes exercise={exercise} />
    </Tab>
  )
}

const Tab = ({ children }: { children: ReactNode }) => (
  <FadeTransitionView style={styles.tab}>{children}</FadeTransitionView>
)

/**
 * A fragment, so that the title and the card are separate children of Tab and its gap falls
 * between them too. Other card props, children included, pass through and can replace the
 * background.
 */
const TitledCard = ({ title, ...card }: MaterialCardProps & { title: string }) => (
  <>
    <LabelMediumText role="heading" semanticColor="onSurfaceVariant">
      {title}
    </LabelMediumText>
    <MaterialCard backgroundColor="bgElevatedSecondary" {...card} />
  </>
)

const styles = StyleSheet.create({ tab: { gap: spacing.m } })
