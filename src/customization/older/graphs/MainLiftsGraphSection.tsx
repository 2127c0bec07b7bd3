import { useState } from 'react'
import { View } from 'react-native'
import { Portal } from 'react-native-paper'
import type { Weekday } from '#/model/types'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Snackbar } from '#/ui/dialogs/Snackbar'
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
  const trainingDays = useTypedSelector(state => selectProgramData(state)?.trainingDays)
  const [isRefused, setRefused] = useState(false)
  const bars = transformData(updatedDays, trainingDays)

  const changeDay = async (day: Weekday) => setRefused(!(await toggleTrainingDay(day)))
  return (
    <View style={{ gap: spacing.s }}>
      {isMainLiftExpanded ? <MovementsButtonGroup bars={bars} /> : <CollapsedMovements bars={bars} />}
      <SplitSelector />
      <WeekBars
        bars={bars}
        movementCode={movementCode}
        isCollapsed={!isMainLiftExpanded}
        onDayPress={day => void changeDay(day)}
      />
      <Portal>
        <Snackbar visible={isRefused} duration={3000} onDismiss={() => setRefused(false)}>
          You must select 3-6 days.
        </Snackbar>
      </Portal>
    </View>
  )
}
