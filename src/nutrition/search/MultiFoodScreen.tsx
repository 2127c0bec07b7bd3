import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { Fragment, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { MainRoutes } from '#/navigation/routes'
import { addFoodLogItems } from '#/program/food/foodLog'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch } from '#/state/store'
import { wait } from '#/state/wait'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { Footer } from '#/ui/layout/Footer'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { askToEndFast, leaveList } from '../logging'
import { SelectedFoodItem } from '../servings/SelectedFoodItem'
import { MealTimeButtons } from '../time/MealTimeButtons'
import { getMealTime } from '../time/mealTime'
import { addToRecentFoods } from './recentFoods'
import { useAddedFoods } from './useAddedFoods'

/** How long the list stays after it was saved. */
const GOODBYE = 500

/** The Added List: the picked foods with their servings, logged together. */
export default function MultiFoodScreen({ route }: NativeStackScreenProps<MainRoutes, 'MultiFoodScreen'>) {
  const { currentDate, isFasting } = route.params ?? {}
  const dispatch = useAppDispatch()
  const { foods, update, remove } = useAddedFoods()
  const [timestamp, setTimestamp] = useState(() => getMealTime(currentDate))
  const [edited, setEdited] = useState<string>()
  const [isSaving, setSaving] = useState(false)

  async function save() {
    if (isFasting && !(await askToEndFast())) return
    setSaving(true)
    if (await dispatch(addFoodLogItems(foods, timestamp))) {
      addToRecentFoods(foods)
      await wait(GOODBYE)
      dispatch(leaveList(timestamp))
    } else {
      setSaving(false)
      void showAlert('Error saving')
    }
  }

  return (
    <MainContainer>
      <ModalScreenHeader singleRow title="Added List" />
      <MaterialScrollContainer padding="none">
        <View style={styles.time}>
          <MealTimeButtons timestamp={timestamp} onChange={setTimestamp} />
        </View>
        {foods.map((food, index) => {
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
      <Footer>
        <Button
          variant="primary"
          size="large"
          disabled={isSaving || foods.length === 0}
          onPress={() => void save()}
        >
          Save
        </Button>
      </Footer>
    </MainContainer>
  )
}

const styles = StyleSheet.create({ time: { paddingHorizontal: spacing.m, paddingBottom: spacing.s } })
