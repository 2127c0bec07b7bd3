/*
 * Lets the user search for foods and pick several before going on. What is typed passes through
 * `useSettled`; the text that comes out is searched, and while it is empty the recent foods show
 * instead. Picks gather in the store, where the row at the bottom counts them and the next screen
 * reads them. They are cleared when this screen is unmounted, not when the next one opens.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useEffect, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import type { MainRoutes } from '#/navigation/routes'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { MainContainer } from '#/ui/layout/MainContainer'
import { AboveKeyboard } from '#/ui/platform/AboveKeyboard'
import { useScreen } from '#/ui/platform/screen'
import { useIsKeyboardShown } from '#/ui/platform/useIsKeyboardShown'
import { BottomInfoRow } from './BottomInfoRow'
import { FoodList } from './FoodList'
import { ManualEntryLink } from './ManualEntryLink'
import { NutritionTabHeader } from './NutritionTabHeader'
import { addToRecentFoods, readRecentFoods } from './recentFoods'
import { SearchResults } from './SearchResults'
import { clearFoods } from './slice'
import { useSettled } from './useSettled'

const TYPING_PAUSE = 300

/** Finds foods by name. Several can be picked; the next screen logs them together. */
export default function FoodScreen({
  navigation,
  route: { params: day },
}: NativeStackScreenProps<MainRoutes, 'Food you consumed'>) {
  const dispatch = useAppDispatch()
  const chosen = useTypedSelector(state => state.foodSelection)
  // The function itself is passed, so the recent foods are read at the first render and not at
  // each one.
  const [recentFoods, setRecentFoods] = useState(readRecentFoods)
  const [typed, setTyped] = useState('')
  // Kept here rather than in the results, which are unmounted when the field is emptied; the
  // chosen tab is still there for the next search.
  const [tab, setTab] = useState(0)
  const text = useSettled(typed, TYPING_PAUSE)
  // The next visit starts with nothing picked.
  useEffect(() => () => void dispatch(clearFoods()), [dispatch])

  const addManually = () =>
    navigation.navigate('Add manual Food Entry', { ...day, searchString: text, manualEntry: true })
  // The picks join the recent foods before the screen changes, so they are listed on the way back.
  // This screen stays mounted beneath the next one, so the clearing above does not run yet and the
  // picks are still in the store.
  function goOn() {
    Keyboard.dismiss()
    setRecentFoods(addToRecentFoods(chosen))
    navigation.navigate('MultiFoodScreen', day)
  }
  return (
    <MainContainer>
      <NutritionTabHeader {...day} overrideOnSearch={setTyped} />
      <View style={styles.list}>
        {text ? (
          <SearchResults text={text} tab={tab} onTabChange={setTab} />
        ) : (
          <FoodList
            sections={recentFoods.length ? [{ title: 'Recent', data: recentFoods }] : []}
            header={<ManualEntryLink onPress={addManually} />}
          />
        )}
      </View>
      <ChosenFoods count={chosen.length} onNext={goOn} />
    </MainContainer>
  )
}

/**
 * A component of its own, so that a keyboard that comes or goes redraws this row and not the whole
 * food list.
 */
function ChosenFoods(row: { count: number; onNext: () => void }) {
  // An inset of 34 is used as it is while the keyboard is hidden. With the keyboard shown, or an
  // inset of 0, undefined is passed and the row falls back to its default space.
  const { bottom } = useScreen().insets
  const isKeyboardShown = useIsKeyboardShown()
  return (
    <AboveKeyboard>
      <BottomInfoRow {...row} bottomInset={isKeyboardShown || !bottom ? undefined : bottom} />
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({ list: { flex: 1 } })
