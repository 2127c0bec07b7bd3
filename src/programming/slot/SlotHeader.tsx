/*
 * Heads the page with the exercise's video if the catalogue has one, and below it the exercise's
 * name and the slot's purpose. The name follows the exercise that fills the slot now, while the
 * line beneath comes from the programmed lift and so stays the same after a swap.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { findExercise } from '#/data/exercises/catalogue'
import { describeExercise } from '#/engine/exerciseNames'
import { Video } from '#/exercises/settings/Video'
import { isMovementCode, orvaneFullNames } from '#/model/orvaneMovements'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeaderText3, LabelLargeText } from '#/theme/Text'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { AndroidStatusBarOffset } from '#/ui/headers/AndroidStatusBarOffset'
import { Row } from '#/ui/layout/Row'
import { toCategory } from '../settingsRow/slotTexts'
import type { EditedSlot } from './useEditedSlot'

/** A long name would leave no room for the tabs. */
const LARGEST_SCALE = 1.25

/** The exercise that fills the slot, and what the slot is for. */
export function SlotHeader({ slot }: { slot: EditedSlot }) {
  const { colors } = useAppTheme()
  const navigation = useNavigation()
  // Decides between two layouts. With a video, the player gets the handler that closes the page;
  // without one, a status bar offset, a taller row and a separate close button stand in. An
  // exercise that isn't in the catalogue takes the second path.
  const videoId = findExercise(slot.shortcode)?.videoID
  return (
    <View style={{ backgroundColor: colors.surfaceContainer }}>
      {videoId ? <Video videoId={videoId} onClose={navigation.goBack} /> : <AndroidStatusBarOffset />}
      <Row padding="m" alignItems="flex-start" style={!videoId && styles.plain}>
        <ExerciseNameSection slot={slot} />
        {!videoId && <CloseButton />}
      </Row>
    </View>
  )
}

function ExerciseNameSection({ slot }: { slot: EditedSlot }) {
  const { shortcode, unalteredLift } = slot
  const name = useTypedSelector(({ firestore }) => describeExercise(shortcode, firestore.data.allExercises))
  const { movement = '', type } = unalteredLift.exercise
  // The check narrows the movement to a key of the names. A missing or unknown code gives an empty
  // name, and the trim below then removes the space that would precede the category.
  const movementName = isMovementCode(movement) ? orvaneFullNames[movement] : ''
  return (
    <View style={styles.name}>
      <HeaderText3 role="heading" maxFontSizeMultiplier={LARGEST_SCALE}>
        {name}
      </HeaderText3>
      <LabelLargeText semanticColor="labelSecondary">
        {`${movementName} ${toCategory(String(type))}`.trim()}
      </LabelLargeText>
    </View>
  )
}

/**
 * The name sits at the bottom of its row, which shows in the 100 high row without a video, while
 * the close button stays at the top.
 */
const styles = StyleSheet.create({
  plain: { minHeight: 100 },
  name: {
    flex: 1,
    alignSelf: 'flex-end',
    gap: spacing.xs,
    paddingLeft: spacing.s,
    borderLeftWidth: 4,
    borderColor: '#00D2E0',
  },
})
