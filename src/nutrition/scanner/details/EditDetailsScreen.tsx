/*
 * Draws the page on which scanned foods are corrected before they are logged. All state lives in
 * the hook: rows, button and time selector report to it, and its new values flow back into the
 * cards and the list. The macro cards therefore follow each change of a serving, and a change of
 * the day replaces what they count as already eaten. The time selector stands in the footer,
 * outside the scrolled list, and stays in view.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import { openScreen } from '#/navigation/openScreen'
import type { MainRoutes } from '#/navigation/routes'
import { spacing } from '#/theme/spacing'
import { OverlineText, Text } from '#/theme/Text'
import { CheckMarkButton } from '#/ui/buttons/CheckMarkButton'
import { Header } from '#/ui/headers/Header'
import { Footer } from '#/ui/layout/Footer'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { OldCloseButton } from '#/ui/legacy/OldCloseButton'
import { DateTimeSelector } from './DateTimeSelector'
import { FoodListItem } from './FoodListItem'
import { MacroCardsRow } from './MacroCardsRow'
import { useEditDetailsScreen } from './useEditDetailsScreen'

/**
 * Width and height of the round button. Its radius and the free space below the list are derived
 * from it, so a new size needs a change here only.
 */
const SAVE_BUTTON = 70

/** The scanned foods with their servings, logged together at one time. */
export default function EditDetailsScreen({
  route,
}: NativeStackScreenProps<MainRoutes, 'EditDetailsScreen'>) {
  // The route's foods are only the starting point. Edits and deletions stay in the hook and don't
  // alter the route's parameters.
  const { timestamp, setTimestamp, logged, foods, changeFood, deleteFood, isSaving, save } =
    useEditDetailsScreen(route.params.foodItems)
  // Rows are keyed by the place they keep, not by their position in the list. When place 0 is
  // deleted, the row of place 1 remains the same component, with its focus and open sheet; with
  // positions as keys it would take over the state of the deleted row.
  return (
    <MainContainer isLoading={isSaving}>
      <Header
        title={
          <Text role="heading" variant="ScreenTitle">
            Edit Details
          </Text>
        }
        titleAlign="left"
        rightComponent={<OldCloseButton onPress={() => openScreen('NutritionTab')} />}
      />
      <View style={styles.list}>
        <MaterialScrollContainer gap="s" bottomOffset={60} contentContainerStyle={styles.content}>
          <MacroCardsRow logged={logged} foods={foods.map(({ food }) => food)} />
          <OverlineText role="heading" style={styles.heading}>
            Scanned foods
          </OverlineText>
          {foods.map(({ place, food }) => (
            <FoodListItem
              key={place}
              food={food}
              onChange={changed => changeFood(place, changed)}
              onDelete={() => deleteFood(place)}
            />
          ))}
        </MaterialScrollContainer>
        <CheckMarkButton
          variant="primary"
          noMargin
          accessibilityLabel="Save"
          onPress={() => void save()}
          outerContainerStyle={styles.save}
          containerStyle={styles.round}
          style={styles.saveSurface}
        />
      </View>
      <Footer>
        <DateTimeSelector timestamp={timestamp} onChangeTimestamp={setTimestamp} />
      </Footer>
    </MainContainer>
  )
}

/**
 * The save button is placed absolutely within `list`, so it floats over the foods and takes no
 * room from them.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  // The last food can be scrolled clear of the button.
  content: { paddingBottom: SAVE_BUTTON + spacing.l },
  heading: { marginTop: spacing.s },
  save: { position: 'absolute', right: spacing.m, bottom: spacing.s },
  round: { borderRadius: SAVE_BUTTON / 2 },
  saveSurface: {
    width: SAVE_BUTTON,
    height: SAVE_BUTTON,
    borderRadius: SAVE_BUTTON / 2,
    alignItems: 'center',
  },
})
