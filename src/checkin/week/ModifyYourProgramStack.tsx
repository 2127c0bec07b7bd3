import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useState, type ComponentType } from 'react'
import type { ModifyYourProgramRoutes } from '#/navigation/routes'
import { StaysClosed } from '#/navigation/StaysClosed'
import { Store } from '#/state/store'
import { getModifierScreens } from './modifierScreens'
import {
  LiftingStyleModScreen,
  LiftingWeaknessModScreen,
  PowerbuildingDetailMod1Screen,
  PowerbuildingDetailMod2Screen,
  PowerbuildingDetailMod3Screen,
  TrainingDaysModScreen,
} from './modScreens'

const Stack = createNativeStackNavigator<ModifyYourProgramRoutes>()

const screens: Record<keyof ModifyYourProgramRoutes, ComponentType> = {
  LiftingStyleModScreen,
  TrainingDaysModScreen,
  LiftingWeaknessModScreen,
  PowerbuildingDetailMod1Screen,
  PowerbuildingDetailMod2Screen,
  PowerbuildingDetailMod3Screen,
}

/** The questions about the program that the lifter wants to answer anew; the last one ends their check-in. */
export default function ModifyYourProgramStack() {
  // The end of the check-in clears the choice while the questions are still on the screen.
  const [chosen] = useState(() => getModifierScreens(Store.getState().endOfWeekSheet.programModifiers))
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <StaysClosed>{children}</StaysClosed>}
    >
      {chosen.map(name => (
        <Stack.Screen key={name} name={name} component={screens[name]} />
      ))}
    </Stack.Navigator>
  )
}
