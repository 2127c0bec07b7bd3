/*
 * Lists the history of one exercise in sections by day and lets the lifter delete an entry. The
 * shortcode from the route picks the entries, and their state decides between a spinner, a card
 * that leads back and the list. A press on a row stores its id, which alone opens the dialog, and
 * confirming there dispatches the deletion.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { SectionList, StyleSheet, View } from 'react-native'
import type { MainRoutes } from '#/navigation/routes'
import { useAppDispatch } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { SubtitleText } from '#/theme/Text'
import { MaterialInfoCard } from '#/ui/cards/MaterialInfoCard'
import { Dialog } from '#/ui/dialogs/Dialog'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { MaterialSettingsSection } from '#/ui/settings/MaterialSettingsSection'
import { deleteHistoryEntry, useExerciseHistory, type StoredEntry } from './exerciseHistory'
import { ExerciseHistoryRow } from './ExerciseHistoryRow'
import { groupByDay } from './historyEntries'

/** Every workout with an exercise and all its maxes, by day. */
export default function ExerciseHistoryScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'ExerciseHistoryScreen'>) {
  const { shortcode } = route.params
  const dispatch = useAppDispatch()
  const entries = useExerciseHistory(shortcode)
  // The entry that the dialog asks about. Undefined means that the dialog is closed, so no second
  // flag has to be kept in step.
  const [chosenId, setChosenId] = useState<string>()
  // The dialog closes without waiting for the deletion. Clearing the state first does no harm, as
  // chosenId is a constant of this render and still holds the id on the next line.
  function deleteChosen() {
    setChosenId(undefined)
    if (chosenId) void dispatch(deleteHistoryEntry(shortcode, chosenId))
  }
  // Undefined entries are still loading, while a length of 0 is a known empty history. The `!!`
  // matters: a bare 0 would be drawn as text, which React Native allows only inside a Text.
  return (
    <MainContainer backgroundColor="surfaceContainerHigh">
      <ModalScreenHeader title="Exercise History" backgroundColor="surfaceContainerHigh" />
      {!entries && <MaterialActivityIndicator />}
      {entries?.length === 0 && (
        <MaterialInfoCard
          fullHeight={false}
          textAlign="center"
          icon="no-history"
          buttonText="Back to Exercise Settings"
          onButtonPress={navigation.goBack}
        >
          No training sets have been recorded for this movement.
        </MaterialInfoCard>
      )}
      {!!entries?.length && <Days entries={entries} onPress={setChosenId} />}
      <Dialog isVisible={!!chosenId} onClose={() => setChosenId(undefined)}>
        <Dialog.Title>Delete</Dialog.Title>
        <Dialog.Content>Are you sure you want to delete this?</Dialog.Content>
        <Dialog.Actions>
          <Dialog.PrimaryAction onPress={deleteChosen}>Delete</Dialog.PrimaryAction>
        </Dialog.Actions>
      </Dialog>
    </MainContainer>
  )
}

interface DaysProps {
  entries: readonly StoredEntry[]
  onPress: (id: string) => void
}

/**
 * The id is the key, so the other rows keep their identity when one is deleted. A row hands up
 * only its id, which is what the deletion needs.
 */
const Days = ({ entries, onPress }: DaysProps) => (
  <SectionList
    sections={groupByDay(entries)}
    keyExtractor={({ id }) => id}
    showsVerticalScrollIndicator={false}
    ListHeaderComponent={
      <MaterialSettingsSection
        title="FULL HISTORY"
        subtitle="Browse your past training estimated maxes."
        padding="m"
      />
    }
    renderSectionHeader={({ section }) => <DayHeading>{section.title}</DayHeading>}
    renderItem={({ item }) => <ExerciseHistoryRow entry={item} onPress={() => onPress(item.id)} />}
    ItemSeparatorComponent={Divider}
    ListFooterComponent={BottomSafeArea}
  />
)

/**
 * It has the screen's own background because section headings stick to the top by default on iOS,
 * and the rows scrolling beneath would show through.
 */
function DayHeading({ children }: { children: string }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.heading, { backgroundColor: colors.surfaceContainerHigh }]}>
      <SubtitleText role="heading" semanticColor="onSurfaceVariant">
        {children}
      </SubtitleText>
    </View>
  )
}

/**
 * Defined outside Days so that it stays the same component between renders and isn't mounted anew.
 * The list puts it between the rows of a day, not before the first or after the last.
 */
const Divider = () => <HorizontalLine thickness={1} semanticColor="outlineVariant" />

const styles = StyleSheet.create({
  heading: { paddingHorizontal: spacing.m, paddingVertical: spacing.s },
})
