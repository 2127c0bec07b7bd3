import type { ParamListBase } from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack'
import { useEffect, useState, type ComponentType, type ReactElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { ThemeProvider } from 'react-native-paper'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenLayout } from '#/navigation/ScreenLayout'
import { masterScreens, type MasterScreen, type MasterScreenName } from '#/onboarding/masterScreens'
import { useStoredAnswers } from '#/program/making/useStoredAnswers'
import type { FlowState } from '#/state/slices/flowState'
import { updateFlow } from '#/state/slices/signUp'
import { Store, useAppDispatch, useTypedSelector } from '#/state/store'
import { appTheme } from '#/theme/formTheme'
import { LoadingView } from '#/ui/LoadingView'
import { StatusBarText } from '#/ui/platform/statusBar'
import { LogoHeader } from '../kit/LogoHeader'
import { legacyTheme } from './legacyTheme'

const Stack = createNativeStackNavigator<ParamListBase>()

export interface StepProps extends NativeStackScreenProps<ParamListBase> {
  /** Drawn first, with the way back and the progress. */
  header: ReactElement
  /** Drawn last. */
  footer: ReactElement
}

export type StepScreens = { readonly [name in MasterScreenName]?: ComponentType<StepProps> }

const legacyGround = appTheme['background-basic-color-1']

/** The legacy screens write in white, whatever the appearance. */
export const LegacyTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={legacyTheme}>
    <StatusBarText isLight />
    <View style={{ flex: 1, backgroundColor: legacyGround }}>{children}</View>
  </ThemeProvider>
)

const BottomInset = () => <View style={{ height: useSafeAreaInsets().bottom }} />

interface LegacyStackProps {
  steps: readonly MasterScreen[]
  /** Steps without one are left out. */
  screens: StepScreens
}

/** One of the legacy questionnaires: its steps one after the other. */
export function LegacyStack({ steps, screens }: LegacyStackProps) {
  const shown = steps.filter(({ name }) => screens[name])
  return (
    <LegacyTheme>
      <Stack.Navigator
        initialRouteName={shown[0]?.name}
        screenOptions={{ headerShown: false, contentStyle: { backgroundColor: legacyGround } }}
        screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
      >
        {shown.map(({ name }, index) => {
          const Screen = screens[name]!
          return (
            <Stack.Screen key={name} name={name} initialParams={{ endOfFlow: index === shown.length - 1 }}>
              {props => (
                <Screen
                  {...props}
                  header={
                    <LogoHeader
                      previousScreenName={shown[index - 1]?.name ?? 'ProfileTab'}
                      progress={(index + 1) / shown.length}
                      safeArea
                    />
                  }
                  footer={<BottomInset />}
                />
              )}
            </Stack.Screen>
          )
        })}
      </Stack.Navigator>
    </LegacyTheme>
  )
}

/** Begins a legacy questionnaire with the stored answers, in its own flow. The former flow comes back when it closes. */
export function LegacyQuestionnaire({ flow, children }: { flow: FlowState; children: ReactNode }) {
  const isFilled = useStoredAnswers({ isAlwaysFilled: true })
  const dispatch = useAppDispatch()
  const [former] = useState(() => Store.getState().signUp.flow)
  const isInFlow = useTypedSelector(({ signUp }) => signUp.flow === flow)
  const [hasBegun, setBegun] = useState(isInFlow)
  if (isInFlow && !hasBegun) setBegun(true) // for good: an answer may lead into another flow, the former one, too
  useEffect(() => {
    if (!isFilled) return
    dispatch(updateFlow(flow))
    return () => void dispatch(updateFlow(former)) // or the next new program would count as a change of targets
  }, [dispatch, flow, former, isFilled])
  return <LegacyTheme>{isFilled && hasBegun ? children : <LoadingView text="" />}</LegacyTheme>
}

/** The steps of the flow that the questionnaire is in. */
export const useFlowSteps = (): readonly MasterScreen[] =>
  useTypedSelector(({ signUp }) => masterScreens[signUp.flow]) ?? []

/** Opens the step after this one in the questionnaire's flow. */
export function useNextStep({ navigation, route }: Pick<StepProps, 'navigation' | 'route'>): () => void {
  const steps = useFlowSteps()
  const next = steps[steps.findIndex(({ name }) => name === route.name) + 1]?.name
  return () => openStep(navigation, next)
}

function openStep(navigation: NativeStackNavigationProp<ParamListBase>, next: string | undefined) {
  if (next && navigation.getState().routeNames.includes(next)) navigation.navigate(next)
}
