/*
 * Turns the graph data and the stored training days into bars, and hands the same bars to the
 * totals above and to the graph below, so both show the same figures. Whether the main lifts are
 * expanded decides between the movement buttons and a line of totals, and collapses the graph
 * along with them. A press on a day runs the toggle under a loading overlay, and a refusal brings
 * up a snackbar.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Portal } from 'react-native-paper'
import Animated, { LinearTransition } from 'react-native-reanimated'
import type { Weekday } from '#/model/types'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Snackbar } from '#/ui/dialogs/Snackbar'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import { useBlockContext } from '../BlockProvider'
import { useGraphData } from '../graphData/useGraphData'
import { useLiftTypeContext } from '../LiftTypeProvider'
import { useMovementContext } from '../MovementProvider'
import { transformData } from './mainLifts'
import { CollapsedMovements, MovementsButtonGroup } from './MovementsButtonGroup'
import { SplitSelector } from './SplitSelector'
import { toggleTrainingDay } from './toggleTrainingDay'
import { WeekBars } from './WeekBars'

/** The next block's week, and the lift that is being shaped. */
export function MainLiftsGraphSection() {
  const { blockType } = useBlockContext()
  const { isMainLiftExpanded } = useLiftTypeContext()
  const { movementCode } = useMovementContext()
  const { updatedDays } = useGraphData(blockType)
  // Undefined while there is no program data, and passed on as such.
  const trainingDays = useTypedSelector(state => selectProgramData(state)?.trainingDays)
  const [isRefused, setRefused] = useState(false)
  const [isLoading, setLoading] = useState(false)
  const bars = transformData(updatedDays, trainingDays)

  // The graph isn't changed here: the bars are derived on render, from what the selectors read.
  const changeDay = async (day: Weekday) => {
    setLoading(true)
    // Clearing the flag in `finally` removes the overlay even when the toggle rejects. In that
    // case the error goes on, and the next line isn't reached.
    const isChanged = await toggleTrainingDay(day).finally(() => setLoading(false))
    // The message covers just a toggle that finished with a falsy answer.
    if (!isChanged) setRefused(true)
  }
  return (
    <View style={{ gap: spacing.s }}>
      {isMainLiftExpanded ? (
        <FadeTransitionView key="buttons">
          <MovementsButtonGroup bars={bars} />
        </FadeTransitionView>
      ) : (
        <FadeTransitionView key="totals">
          <CollapsedMovements bars={bars} />
        </FadeTransitionView>
      )}
      <Animated.View layout={LinearTransition.duration(350)} style={{ gap: spacing.s }}>
        <SplitSelector />
        <WeekBars
          bars={bars}
          movementCode={movementCode}
          isCollapsed={!isMainLiftExpanded}
          onDayPress={day => void changeDay(day)}
        />
      </Animated.View>
      {isLoading && <MaterialLoadingOverlay />}
      <Portal>
        <Snackbar visible={isRefused} duration={3000} onDismiss={() => setRefused(false)}>
          You must select 3-6 days.
        </Snackbar>
      </Portal>
    </View>
  )
}
