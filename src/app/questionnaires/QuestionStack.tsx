import type { ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { QuestionnaireStep } from '#/onboarding/flows'
import { ScreenLayout } from '#/navigation/ScreenLayout'
import { StaysClosed } from '#/navigation/StaysClosed'
import { questionScreens } from './questionScreens'

const Stack = createNativeStackNavigator<ParamListBase>()

/** A questionnaire: its steps one after the other, each with a header of its own. */
export const QuestionStack = ({ steps }: { steps: readonly QuestionnaireStep[] }) => (
  <Stack.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => (
      <ScreenLayout>
        <StaysClosed>{children}</StaysClosed>
      </ScreenLayout>
    )}
  >
    {steps.map(step => (
      <Stack.Screen
        key={step}
        name={step}
        component={questionScreens[step]}
        // Replacing a later step with the first one looks like going back.
        options={step === 'IntentionScreen' ? { animationTypeForReplace: 'pop' } : undefined}
      />
    ))}
  </Stack.Navigator>
)
