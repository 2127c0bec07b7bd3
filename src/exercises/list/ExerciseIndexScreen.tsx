/*
 * Lets the lifter browse or search the exercises and either open one or, during a swap, choose it.
 * The screen owns the state: the view, whether a search is on, its text and the chosen shortcode.
 * listExercises builds the lists from the lifter's records, and either SearchResults or Browser
 * shows them, both with the same row actions. Opening navigates to the settings screen, while
 * choosing sets the shortcode that makes the swap dialog visible.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useDeferredValue, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { MainRoutes } from '#/navigation/routes'
import { useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { MaterialInfoCard } from '#/ui/cards/MaterialInfoCard'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { Searchbar } from '#/ui/inputs/Searchbar'
import { MainContainer } from '#/ui/layout/MainContainer'
import { Row } from '#/ui/layout/Row'
import { Spacer } from '#/ui/layout/Spacer'
import { ClearOfKeyboard } from '#/ui/platform/ClearOfKeyboard'
import { SegmentedButtons } from '#/ui/selection/SegmentedButtons'
import { SwapExerciseDialog } from '../swap/SwapExerciseDialog'
import { AlphabeticalExerciseList } from './AlphabeticalExerciseList'
import { ExerciseList, type RowActions } from './ExerciseList'
import { listExercises, searchExercises, type ExerciseLists } from './exerciseSections'
import { MovementExerciseList } from './MovementExerciseList'

/**
 * Labels and order of the segmented buttons. The selected index is looked up here and a pressed
 * index is read back from here, so the two can't drift apart. Browser compares against these same
 * texts.
 */
const VIEWS = ['Alphabetical', 'Movements', 'My Exercises'] as const
type Order = (typeof VIEWS)[number]

/** Every exercise there is, the lifter's own included: to choose one in place of another, or to look at it. */
export default function ExerciseIndexScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'ExerciseIndex'>) {
  const swapType = route.params?.swapType
  // Comes from the store, whereas swapType comes with the route. Without a swap under way the rows
  // get no choose button, and the dialog has no way to open.
  const isExerciseSwap = useTypedSelector(state => state.exerciseSwap.isExerciseSwap)
  const records = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  const lists = listExercises(records)
  const [view, setView] = useState<Order>('Alphabetical')
  // Kept apart from the view, so that closing the search returns to the view that was open before
  // it.
  const [isSearching, setSearching] = useState(false)
  // Not cleared when the search closes: opening it again shows the former text and its results.
  const [text, setText] = useState('')
  // Doubles as the dialog's visibility. Closing the dialog must reset it to undefined, or the same
  // exercise couldn't be chosen again, since setting an equal state changes nothing.
  const [chosen, setChosen] = useState<string>()

  function createExercise() {
    navigation.navigate('Create Exercise', {
      // Runs only after a successful save; leaving the form with its Back button keeps the search
      // and view as they were.
      handleGoBack: () => {
        // Both are needed to bring the new exercise into sight: while a search is on, its results
        // stand in place of the Browser, whatever the view is.
        setSearching(false)
        setView('My Exercises')
      },
    })
  }
  const actions: RowActions = {
    // Passes the swap on to the settings screen, so that it knows of a swap even when the lifter
    // looks at an exercise first.
    onOpen: exerciseID =>
      navigation.navigate('ExerciseSettingsScreen', { exerciseID, isExerciseSwap, swapType }),
    onChoose: isExerciseSwap ? setChosen : undefined,
  }
  return (
    <MainContainer>
      <ModalScreenHeader
        title={isSearching ? 'Search' : 'Exercise Database'}
        icon={
          <>
            <IconButton
              variant="text"
              size="medium"
              icon="plus"
              semanticIconColor="labelSecondary"
              accessibilityLabel="Create exercise"
              onPress={createExercise}
            />
            <IconButton
              variant={isSearching ? 'primary' : 'text'}
              size="medium"
              icon="search"
              semanticIconColor={isSearching ? undefined : 'labelSecondary'}
              accessibilityLabel="Search"
              aria-pressed={isSearching}
              onPress={() => setSearching(!isSearching)}
            />
          </>
        }
        style={styles.header}
      />
      <View style={styles.choice}>
        {isSearching ? (
          <Searchbar
            variant="surface"
            cornerType="roundedRectangle"
            placeholder="Look for a specific movement"
            returnKeyType="done"
            autoFocus
            autoCorrect={false}
            value={text}
            onChangeText={setText}
          />
        ) : (
          <SegmentedButtons
            accessibilityLabel="Exercises"
            data={VIEWS}
            selectedIndex={VIEWS.indexOf(view)}
            onSelectedIndexChange={index => setView(VIEWS[index]!)}
            buttonStyle={{ paddingHorizontal: 0 }} // in a style sheet it would lose to the button's own padding
            renderItem={({ item, isSelected }) => (
              <Row gap="none">
                {isSelected && <SvgIcon type="check" size={18} semanticColor="labelPrimary" />}
                <LabelMediumText
                  semanticColor={isSelected ? 'labelPrimary' : 'labelSecondary'}
                  style={styles.label}
                >
                  {item}
                </LabelMediumText>
              </Row>
            )}
          />
        )}
      </View>
      {isSearching ? (
        <SearchResults byName={lists.byName} text={text} {...actions} />
      ) : (
        <Browser view={view} lists={lists} onCreate={createExercise} {...actions} />
      )}
      <SwapExerciseDialog
        exerciseShortcode={chosen ?? ''}
        swapType={swapType}
        isVisible={!!chosen}
        onClose={() => setChosen(undefined)}
      />
    </MainContainer>
  )
}

interface SearchResultsProps extends RowActions, Pick<ExerciseLists, 'byName'> {
  text: string
}

/** The list may come a moment after a letter, the letter itself never waits for it. */
function SearchResults({ byName, text, ...actions }: SearchResultsProps) {
  // On a new letter React first renders with the former text, then again with the new one at a
  // lower priority, and drops that second render if another letter comes in between. Blank text
  // matches every name, so an opened search starts with the whole list.
  const results = searchExercises(byName, useDeferredValue(text))
  return (
    <ClearOfKeyboard style={styles.results}>
      <Spacer height="l" />
      <ExerciseList rows={results} {...actions} />
    </ClearOfKeyboard>
  )
}

interface BrowserProps extends RowActions {
  view: Order
  lists: ExerciseLists
  onCreate: () => void
}

/**
 * Chooses the list for a view. Whatever is neither Movements nor Alphabetical is My Exercises, so
 * a fourth entry in VIEWS would end up there unless it gets a branch of its own.
 */
function Browser({ view, lists, onCreate, ...actions }: BrowserProps) {
  if (view === 'Movements') return <MovementExerciseList sections={lists.movements} {...actions} />
  // The key matters because My Exercises uses the same component in the same place. Without it
  // React would keep the instance, and the other list would open at the scroll position of this
  // one.
  if (view === 'Alphabetical')
    return <AlphabeticalExerciseList key={view} sections={lists.alphabetical} hasJumpBar {...actions} />
  // The lifter's own list goes without a jump bar. When it has no rows, the card below offers to
  // create an exercise instead.
  if (lists.own.rows.length) return <AlphabeticalExerciseList key={view} sections={lists.own} {...actions} />
  return (
    <MaterialInfoCard
      fullHeight={false}
      textAlign="center"
      icon="dumbbell-off"
      buttonText="Create Custom Exercise"
      onButtonPress={onCreate}
    >
      You haven’t created any custom exercises yet.
    </MaterialInfoCard>
  )
}

const styles = StyleSheet.create({
  results: { flex: 1 },
  header: { paddingBottom: spacing.s },
  label: { letterSpacing: 0 },
  choice: { paddingHorizontal: spacing.m, paddingBottom: spacing.s },
})
