/*
 * Chooses the nutrition tab's only screen from the program documents in the store: the day's food
 * if there are nutrition targets, otherwise the screen for having none.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { NutritionRoutes } from '#/navigation/routes'
import { useTypedSelector } from '#/state/store'
import { MainContainer } from '#/ui/layout/MainContainer'
import { lazyScreen } from '../lazyScreen'

const Stack = createNativeStackNavigator<NutritionRoutes>()

const NutritionMainScreen = lazyScreen(() => import('#/nutrition/day/NutritionMainScreen'))
const NoActiveNutritionScreen = lazyScreen(() => import('#/nutrition/day/NoActiveNutritionScreen'))

/** The nutrition tab: the day's food, once the lifter has targets for it. */
export function NutritionTabStack() {
  const program = useTypedSelector(({ firestore }) => firestore.data.userProgram)
  // Until the documents have arrived, missing targets prove nothing, so an empty container is
  // shown instead of the "No Active" screen.
  if (!program) return <MainContainer />
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {program.programDetails2?.userNutritionData ? (
        <Stack.Screen name="NutritionMain" component={NutritionMainScreen} />
      ) : (
        <Stack.Screen name="No Active" component={NoActiveNutritionScreen} />
      )}
    </Stack.Navigator>
  )
}
