/*
 * Shows the picked foods with their servings and logs them together at one meal time. The picks
 * are read from the store and measured once; from then on the screen works on its own copy.
 * Changed servings and removed rows touch that copy alone, and saving logs what is left in it.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { Fragment, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { MeasuredFood } from '#/model/food'
import type { MainRoutes } from '#/navigation/routes'
import { addFoodLogItems } from '#/program/food/foodLog'
import { injectMeasurements } from '#/program/food/foodService'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { Footer } from '#/ui/layout/Footer'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { askToEndFast, openTodaySoon } from '../logging'
import { SelectedFoodItem } from '../servings/SelectedFoodItem'
import { MealTimeButtons } from '../time/MealTimeButtons'
import { getMealTime } from '../time/mealTime'
import { isSameFood } from './slice'

/** The Added List: the picked foods with their servings, logged together. */
export default function MultiFoodScreen({ route }: NativeStackScreenProps<MainRoutes, 'MultiFoodScreen'>) {
  // The params can be absent; then there is no given day and no question about a fast.
  const { currentDate, isFasting } = route.params ?? {}
  const dispatch = useAppDispatch()
  const chosen = useTypedSelector(state => state.foodSelection)
  // Undefined until the measures are there, which shows the indicator. An empty list is something
  // else: all rows were removed, and Save is disabled.
  const [foods, setFoods] = useState<readonly MeasuredFood[]>()
  const [timestamp, setTimestamp] = useState(() => getMealTime(currentDate))
  // Key of the row whose serving is being edited. As there is one value for the whole list,
  // opening a row closes the one that was open.
  const [edited, setEdited] = useState<string>()
  const [isSaving, setSaving] = useState(false)

  // A changed selection is measured again and replaces the copy, edits included. `void` is needed
  // because an effect may return nothing but a clean-up function, and this would return a promise.
  useEffect(() => void injectMeasurements(chosen).then(setFoods), [chosen])

  // Swaps the row in place, so the order stays. The changed food must still count as the same by
  // `isSameFood`, or no row is replaced.
  const update = (changed: MeasuredFood) =>
    setFoods(rows => rows?.map(row => (isSameFood(row, changed) ? changed : row)))
  const remove = ({ tagId }: MeasuredFood) => setFoods(rows => rows?.filter(row => row.tagId !== tagId))
  async function save(foods: readonly MeasuredFood[]) {
    // Asked before `isSaving` is set, so that a refusal leaves the button ready for another press.
    if (isFasting && !(await askToEndFast())) return
    setSaving(true)
    // After success `isSaving` stays true, so the same foods cannot be logged twice while the
    // screen is still closing.
    if (await dispatch(addFoodLogItems(foods, timestamp))) await openTodaySoon()
    else {
      // The foods are still in the copy, so the user can simply try again.
      setSaving(false)
      void showAlert('Error saving')
    }
  }

  return (
    <MainContainer>
      <ModalScreenHeader singleRow title="Added List" />
      {foods ? (
        <MaterialScrollContainer padding="none">
          <View style={styles.time}>
            <MealTimeButtons timestamp={timestamp} onChange={setTimestamp} />
          </View>
          {foods.map((food, index) => {
            // Identifies the row to React and to `edited`. It holds nothing of the serving, so a
            // new quantity leaves the key alone and the editor stays open.
            const key = `${food.tagId} ${food.name}`
            return (
              <Fragment key={key}>
                {index > 0 && <HorizontalLine thickness={1} semanticColor="outlineVariant" />}
                <SelectedFoodItem
                  item={food}
                  isActive={edited === key}
                  onEditServing={isOpen => setEdited(isOpen ? key : undefined)}
                  updateItemOnParent={update}
                  onDeleteItem={() => remove(food)}
                />
              </Fragment>
            )
          })}
        </MaterialScrollContainer>
      ) : (
        <View style={styles.measuring}>
          <MaterialActivityIndicator />
        </View>
      )}
      <Footer>
        <Button
          variant="primary"
          size="large"
          disabled={isSaving || !foods?.length}
          onPress={() => foods && void save(foods)}
        >
          Save
        </Button>
      </Footer>
    </MainContainer>
  )
}

const styles = StyleSheet.create({
  time: { paddingHorizontal: spacing.m, paddingBottom: spacing.s },
  measuring: { flex: 1 },
})
