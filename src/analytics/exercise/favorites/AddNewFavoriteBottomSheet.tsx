/*
 * Lists the logged exercises in a sheet with search and filters, where a heart adds or removes a
 * favourite. Hearts follow a local copy of the favourites, which changes at once, while the store
 * is updated behind it and a failed write is undone. A snackbar counts the used slots and comes
 * back with each press. Search and snackbar state sit above the sheet's content, the local
 * favourites inside it.
 */
import { subDays } from 'date-fns/subDays'
import { useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Portal } from 'react-native-paper'
import { countDaysSince, describeAge } from '#/exercises/history/ages'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { Snackbar } from '#/ui/dialogs/Snackbar'
import { FullScreenBottomSheet, type FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { selectFavorites } from '../../state/profileAnalytics'
import { useAnalytics } from '../../state/useAnalytics'
import { ExerciseCode } from '../ExerciseCode'
import { selectExerciseGroups, type ExerciseSessionGroup } from '../exerciseGroups'
import { ExerciseSearch } from '../ExerciseSearch'
import { defaultFavoriteCardExercises, setFavorite, withFavorite } from './favoriteExercises'
import { useSearchAndFilter } from '../useSearchAndFilter'

/**
 * The default cards set the number of slots, so a longer or shorter default list also moves this
 * limit.
 */
const MOST = defaultFavoriteCardExercises.length

/** Every exercise that the lifter has ever logged, with a heart to give it a card or take it away. */
export function AddNewFavoriteBottomSheet({ ref }: { ref: Ref<FullScreenSheetHandle> }) {
  // Held outside Candidates, so the search survives if the sheet's content is mounted anew.
  const search = useSearchAndFilter()
  const [isCountShown, setCountShown] = useState(true)
  return (
    <FullScreenBottomSheet ref={ref} title="Add Favorite">
      <Candidates search={search} isCountShown={isCountShown} setCountShown={setCountShown} />
    </FullScreenBottomSheet>
  )
}

interface CandidatesProps {
  search: ReturnType<typeof useSearchAndFilter>
  isCountShown: boolean
  setCountShown: (isShown: boolean) => void
}

function Candidates({ search, isCountShown, setCountShown }: CandidatesProps) {
  const dispatch = useAppDispatch()
  const data = useAnalytics(selectExerciseGroups)
  // Only the starting value of the hearts; later changes in the store don't reach them while this
  // stays mounted. Empty slots are filtered out, so the length counts just the taken ones.
  const stored = useTypedSelector(selectFavorites)
  // A heart answers at once, however long the device takes to store it.
  const [favorites, setFavorites] = useState(() => stored.filter(Boolean))

  // Resolves the new state from the favourites as rendered, changes the hearts, then waits for the
  // store.
  async function toggle(exerciseShortcode: string) {
    const isFavorite = !favorites.includes(exerciseShortcode)
    // Comes before the limit check, so a press that is refused still shows the count that explains
    // it.
    setCountShown(true)
    // Only adding is limited; with all slots taken, a favourite can still be removed.
    if (isFavorite && favorites.length >= MOST) return
    setFavorites(withFavorite(favorites, exerciseShortcode, isFavorite))
    const isStored = await dispatch(setFavorite(exerciseShortcode, isFavorite))
    // Works on the latest list, not the one from before the wait, since other hearts may have been
    // pressed meanwhile. It reverses this exercise alone: a failed addition is removed, a failed
    // removal is added back.
    if (!isStored) setFavorites(chosen => withFavorite(chosen, exerciseShortcode, !isFavorite))
  }

  return (
    <>
      <ExerciseSearch search={search} data={data}>
        {found =>
          found.map(exercise => (
            <Candidate
              key={exercise.exerciseShortcode}
              exercise={exercise}
              isFavorite={favorites.includes(exercise.exerciseShortcode)}
              onToggle={() => void toggle(exercise.exerciseShortcode)}
            />
          ))
        }
      </ExerciseSearch>
      <Portal>
        <Snackbar visible={isCountShown} onDismiss={() => setCountShown(false)}>
          {`${favorites.length}/${MOST} exercise slots selected.`}
        </Snackbar>
      </Portal>
    </>
  )
}

/** "3 days ago" */
function describeDay(day: string): string {
  // Whole days since the exercise was last trained. Zero is falsy and reads "today"; otherwise the
  // count is turned back into a date for describeAge.
  const days = countDaysSince(day)
  return days ? describeAge(subDays(new Date(), days)) : 'today'
}

interface CandidateProps {
  exercise: ExerciseSessionGroup
  /**
   * Shown by a filled heart and also given as the selected state, so screen readers can tell it
   * too.
   */
  isFavorite: boolean
  onToggle: () => void
}

/**
 * Keeps no state of its own: the heart changes only when the parent's list does.
 */
function Candidate({ exercise, isFavorite, onToggle }: CandidateProps) {
  const { colors } = useAppTheme()
  const { exerciseName, exerciseMovement, day } = exercise
  return (
    <View style={[styles.candidate, { borderColor: colors.outlineVariant }]}>
      <ExerciseCode>{exerciseMovement}</ExerciseCode>
      <View style={styles.texts}>
        <BodyText1>{exerciseName}</BodyText1>
        <LabelMediumText semanticColor="onSurfaceVariant">{describeDay(day)}</LabelMediumText>
      </View>
      <IconButton
        variant="text"
        size="normal"
        icon="heart"
        iconVariant={isFavorite ? 'filled' : 'line'}
        semanticIconColor="primary"
        accessibilityLabel={`${exerciseName}, favorite`}
        accessibilityState={{ selected: isFavorite }}
        onPress={onToggle}
      />
    </View>
  )
}

/**
 * The texts take the free width, which keeps the hearts in line at the right edge whatever the
 * length of the name.
 */
const styles = StyleSheet.create({
  candidate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    borderWidth: 1,
    borderRadius: 12,
    padding: spacing.s,
  },
  texts: { flex: 1 },
})
