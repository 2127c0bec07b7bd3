import { createNativeStackNavigator } from '@react-navigation/native-stack'
import FineTuneMacrosResults from './FineTuneMacrosResults'

const Stack = createNativeStackNavigator<{ FineTuneMacrosResults: undefined }>()

/** The legacy questionnaire about the targets, whose one step this is. */
export default function FineTuneMacrosStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="FineTuneMacrosResults" component={FineTuneMacrosResults} />
    </Stack.Navigator>
  )
}
