/*
 * Lists exercises that could replace the one being swapped, with a way to the full index below
 * them. What is being swapped comes from the `exerciseSwap` state, which has to be filled before
 * this screen opens, because the route brings only the kind of swap. Choosing a row opens a dialog
 * that asks how long the swap should last. In the 'PreferenceOnly' mode the choice is handed on at
 * once, without the dialog.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { isNewerEngine } from '#/model/engines'
import { getOrvaneSwaps, getSwaps, isUserExercise, type SwapCandidate } from '#/data/exercises/swaps'
import type { MainRoutes } from '#/navigation/routes'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MainContainer } from '#/ui/layout/MainContainer'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { ExerciseSwapRow } from './ExerciseSwapRow'
import { SwapExerciseDialog } from './SwapExerciseDialog'
import { useExerciseChange } from './useExerciseChange'

/**
 * Picks the source of the candidates by the program's engine. The newer engine needs only the
 * movement and the present code, while the other search also takes the category, the program and
 * the lifter's own exercises.
 */
function useSwaps(): readonly SwapCandidate[] {
  const { lift, oldCode, swapCategory, exerciseCode, isAccessory } = useTypedSelector(
    state => state.exerciseSwap,
  )
  const program = useTypedSelector(selectProgramData)
  // This may still be undefined, in which case the `?? {}` below lets the search run without the
  // lifter's own exercises.
  const exercises = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  if (isNewerEngine(program)) return getOrvaneSwaps(lift.exercise?.movement, oldCode)
  return getSwaps({
    swapCategory,
    exercise: exerciseCode,
    currentShortcode: oldCode,
    isAccessory,
    program,
    userExercises: Object.values(exercises ?? {}).filter(isUserExercise),
  })
}

/** What the lifter can do in place of an exercise, say because its machine is taken. */
export default function ExerciseSwapScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'ExerciseSwap'>) {
  // Opened without params, the screen takes 'Select' and is titled "Select Exercise".
  const { swapType = 'Select' } = route.params ?? {}
  // Besides the title and the way a choice is handled, this also takes the settings away from the
  // rows, whose names are then plain text.
  const isPreference = swapType === 'PreferenceOnly'
  const swaps = useSwaps()
  const { swapExercisePreferenceOnly } = useExerciseChange()
  // Holds the chosen code and also decides whether the dialog is visible, so clearing it is what
  // closes the dialog.
  const [chosen, setChosen] = useState<string>()

  // With no candidates the heading is dropped, but the footer still offers all exercises. The
  // codes serve as list keys, so each may occur only once among the swaps.
  return (
    <MainContainer>
      <ModalScreenHeader title={isPreference ? 'Update Slot Preference' : `${swapType} Exercise`} />
      <FlatList
        data={swaps}
        keyExtractor={({ exerciseShortcode }) => exerciseShortcode}
        ListHeaderComponent={
          swaps.length ? (
            <LabelMediumText semanticColor="onSurfaceVariant" style={styles.heading}>
              RECOMMENDED
            </LabelMediumText>
          ) : undefined
        }
        ItemSeparatorComponent={Divider}
        ListFooterComponent={
          <>
            <Button
              variant="text"
              size="large"
              onPress={() => navigation.navigate('ExerciseIndex', { swapType })}
            >
              Show all exercises
            </Button>
            <BottomSafeArea />
          </>
        }
        initialNumToRender={swaps.length} // rows that come later would push the button away from under a finger
        renderItem={({ item: { exerciseShortcode, exerciseName } }) => (
          <ExerciseSwapRow
            exerciseName={exerciseName}
            onShowSettings={
              isPreference
                ? undefined
                : () =>
                    navigation.navigate('ExerciseSettingsScreen', {
                      exerciseID: exerciseShortcode,
                      isExerciseSwap: true,
                    })
            }
            onChoose={() =>
              isPreference ? void swapExercisePreferenceOnly(exerciseShortcode) : setChosen(exerciseShortcode)
            }
          />
        )}
      />
      <SwapExerciseDialog
        exerciseShortcode={chosen ?? ''}
        isVisible={!!chosen}
        onClose={() => setChosen(undefined)}
      />
    </MainContainer>
  )
}

/**
 * Defined outside the screen so that the list gets the same component on each render and needn't
 * mount its dividers anew.
 */
const Divider = () => <HorizontalLine thickness={1} semanticColor="outlineVariant" />

const styles = StyleSheet.create({
  heading: { paddingHorizontal: spacing.m, paddingVertical: spacing.s },
})
