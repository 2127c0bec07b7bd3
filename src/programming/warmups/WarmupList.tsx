import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { useWarmupsState } from './useWarmupsState'
import { WarmupRow } from './WarmupRow'
import { useWarmupsContext } from './WarmupsProvider'

/** The warm-ups of the exercise around it, to be ticked off. */
export function WarmupList() {
  const { warmupData, units, weightPerCollar } = useWarmupsContext()
  const { warmupCompletion, onWarmupCompletePress } = useWarmupsState({ count: warmupData.length })
  if (!warmupData.length) return null
  return (
    <View style={{ gap: spacing.m }}>
      {warmupData.map((warmup, index) => (
        <WarmupRow
          key={index}
          {...warmup}
          setCount={index + 1}
          unit={units}
          weightPerCollar={weightPerCollar}
          isComplete={!!warmupCompletion[index]}
          setComplete={() => onWarmupCompletePress(index)}
        />
      ))}
    </View>
  )
}
