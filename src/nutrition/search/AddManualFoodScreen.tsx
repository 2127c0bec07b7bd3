/*
 * Takes a name and three macros, keeps them as a custom food and, if wanted, logs them at the
 * chosen meal time. The typed texts in `food` are the one source: the calories shown, the custom
 * food and the logged food are all derived from them. Saving comes before logging, and "Save and
 * Log" moves on to today only when both have worked.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextInput } from 'react-native-paper'
import type { MainRoutes } from '#/navigation/routes'
import { addFoodLogItems } from '#/program/food/foodLog'
import { cleanQuantity } from '#/program/food/servings'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { Footer } from '#/ui/layout/Footer'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { askToEndFast, openToday } from '../logging'
import { MealTimeButtons } from '../time/MealTimeButtons'
import { getMealTime } from '../time/mealTime'
import { createCustomFoodId, saveCustomFoodItem } from './customFoods'
import { canSave, createCustomFood, createLoggedFood, readMacros, type ManualFood } from './manualFood'

/**
 * Field of the food and its label, in the order in which they are drawn. `as const` keeps the
 * field names literal, so that `food[macro]` passes the type check.
 */
const MACROS = [
  ['proteins', 'Protein'],
  ['fats', 'Fat'],
  ['carbs', 'Carbs'],
] as const

/** A food that no search finds, typed in by the lifter. It becomes one of their own foods. */
export default function AddManualFoodScreen({
  route: { params },
}: NativeStackScreenProps<MainRoutes, 'Add manual Food Entry'>) {
  const dispatch = useAppDispatch()
  const { colors } = useAppTheme()
  // The amounts stay text, since they are bound straight to the input fields. The name starts as
  // whatever was passed along as the search text.
  const [food, setFood] = useState<ManualFood>({
    name: params.searchString,
    proteins: '0',
    fats: '0',
    carbs: '0',
  })
  // The function runs at the first render alone, so later renders keep a time that was picked.
  const [timestamp, setTimestamp] = useState(() => getMealTime(params.currentDate))
  // Disables both buttons while a save is running, so that a second press cannot start another
  // one.
  const [isBusy, setBusy] = useState(false)
  // A ref rather than state: the id has to outlast renders, but nothing drawn depends on it.
  const customFoodId = useRef<string>(undefined)

  /** However often they try, it is one food. */
  async function saveFood(): Promise<boolean> {
    // The id is made at the first try and kept for later ones. If the food is saved but the
    // logging fails, the next press saves under the same id again, with any edits made in between.
    customFoodId.current ??= createCustomFoodId()
    const isSaved = await dispatch(saveCustomFoodItem(customFoodId.current, createCustomFood(food)))
    // The alert is not awaited, so the caller gets its answer while the alert is still open.
    if (!isSaved) void showAlert('Unable to save data.')
    return isSaved
  }
  async function logFood(): Promise<boolean> {
    // Refusing to end the fast counts as not logged. The custom food has been saved by then and
    // stays.
    if (params.isFasting && !(await askToEndFast())) return false
    return dispatch(addFoodLogItems([createLoggedFood(food)], timestamp))
  }
  async function save() {
    setBusy(true)
    await saveFood()
    openToday()
  }
  // `&&` keeps a food that could not be saved from being logged. After a failure the buttons work
  // again for another try; after success they stay disabled, so nothing can be pressed while today
  // opens.
  async function saveAndLog() {
    setBusy(true)
    if ((await saveFood()) && (await logFood())) openToday()
    else setBusy(false)
  }

  // The food must pass `canSave` and no save may be running; both buttons share this condition.
  const isReady = canSave(food) && !isBusy
  return (
    <MainContainer>
      <ModalScreenHeader singleRow title="Manual Entry" />
      <MaterialScrollContainer gap="m" bottomOffset={spacing.m}>
        <MaterialInput
          mode="outlined"
          label="Name"
          placeholder="Enter food name or description"
          autoCorrect={false}
          textColor={colors.onSurface}
          value={food.name}
          onChangeText={name => setFood({ ...food, name })}
        />
        <MaterialInput
          mode="outlined"
          label="Total Calories"
          editable={false}
          value={String(readMacros(food).calories)}
          right={<TextInput.Affix text="cal" />}
        />
        {MACROS.map(([macro, label]) => (
          <MaterialInput
            key={macro}
            mode="outlined"
            label={label}
            keyboardType="decimal-pad"
            selectTextOnFocus={!!food[macro]} // as in `Input`
            textColor={colors.onSurface}
            value={food[macro]}
            onChangeText={text => setFood({ ...food, [macro]: cleanQuantity(text) })}
            right={<TextInput.Affix text="g" />}
          />
        ))}
        <MealTimeButtons hasLabels timestamp={timestamp} onChange={setTimestamp} />
      </MaterialScrollContainer>
      <Footer>
        <View style={styles.buttons}>
          <Button
            variant="primary"
            size="large"
            disabled={!isReady}
            containerStyle={styles.button}
            style={styles.surface}
            textStyle={styles.label}
            onPress={() => void save()}
          >
            Save
          </Button>
          <Button
            variant="primary"
            size="large"
            disabled={!isReady}
            containerStyle={styles.button}
            style={styles.surface}
            textStyle={styles.label}
            onPress={() => void saveAndLog()}
          >
            Save and Log
          </Button>
        </View>
      </Footer>
    </MainContainer>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: spacing.s },
  button: { flex: 1 },
  // The longer name fits a narrow phone.
  surface: { flex: 1, paddingLeft: spacing.xs, paddingRight: spacing.xs },
  label: { textAlign: 'center' },
})
