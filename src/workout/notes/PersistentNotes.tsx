/*
 * Shows the notes from the lifter's profile on a card and opens the shared notes screen when it is
 * tapped. The card keeps no copy of its own: a save goes to the profile, and the new text comes
 * back through useProfile. Long notes scroll inside the card's room.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { firebaseTimestampToDate, formatMonthAndDay, getCalendarDay } from '#/model/dates'
import { openScreen } from '#/navigation/openScreen'
import { useProfile } from '#/state/profile'
import { useAppDispatch } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { BlurLayer } from '#/ui/platform/BlurLayer'
import { savePersistentNotes } from './savePersistentNotes'

function describeUpdate(timestamp: unknown): string {
  // The year is taken from the same date as the month and day, so the parts of the label agree.
  const date = firebaseTimestampToDate(timestamp)
  return `Updated ${formatMonthAndDay(getCalendarDay(date))}, ${date.getFullYear()}`
}

/** What the lifter wants to have at hand in every workout. */
export function PersistentNotes() {
  const dispatch = useAppDispatch()
  const { cornerRadius } = useAppTheme()
  // A profile without notes leaves both undefined. The card then shows the invitation to write
  // some, and no date.
  const { text, timestamp } = useProfile().persistentNotes ?? {}
  const edit = () =>
    openScreen('GenericNotesScreen', {
      title: 'Persistent Notes',
      text,
      // The promise is returned, because the editor closes or stays by its result.
      onSave: changed => dispatch(savePersistentNotes(changed)),
    })
  return (
    <View style={styles.notes}>
      <LabelMediumText semanticColor="white">PERSISTENT NOTES</LabelMediumText>
      <ScrollView style={styles.room}>
        <Pressable role="button" onPress={edit}>
          <BlurLayer style={[styles.card, { borderRadius: cornerRadius.L }]}>
            <BodyText1>{text || 'No notes yet! Please tap to create persistent notes.'}</BodyText1>
            {timestamp && <LabelMediumText>{describeUpdate(timestamp)}</LabelMediumText>}
          </BlurLayer>
        </Pressable>
      </ScrollView>
    </View>
  )
}

/**
 * Both the block and its scroll area may shrink, so long notes give way to their surroundings and
 * scroll.
 */
const styles = StyleSheet.create({
  // Else the label shows beside the round corners of the sheet over it.
  notes: { flexShrink: 1, gap: spacing.s, marginTop: spacing.s },
  room: { flexGrow: 0, flexShrink: 1 },
  card: { gap: spacing.s, padding: spacing.m, overflow: 'hidden' },
})
