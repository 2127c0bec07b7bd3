import { View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { StatusBarText } from '#/ui/platform/statusBar'
import { useSelectedTrainingDayStatus } from './activeDay'
import { AnimatedFab } from './AnimatedFab'
import { Background } from './Background'
import { Header } from './Header'
import { TrainingDayTabView } from './TrainingDayTabView'

/** The open training day: what is planned, what was done, and the way into its workout. */
export default function TrainingDayScreen() {
  const { colors } = useAppTheme()
  const { status } = useSelectedTrainingDayStatus()
  return (
    <View style={{ flex: 1, backgroundColor: colors.surfaceContainerLowest }}>
      <StatusBarText isLight />
      <Background />
      <Header />
      {status !== 'disabled' && <TrainingDayTabView />}
      <AnimatedFab />
    </View>
  )
}
