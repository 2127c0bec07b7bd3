/*
 * Lists the warm-ups that the provider has worked out, and joins each with its tick by position in
 * the list. A caller can swap the row component and keep the rest.
 */
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { useWarmupsState } from './useWarmupsState'
import { WarmupRow, type WarmupRowProps } from './WarmupRow'
import { useWarmupsContext } from './WarmupsProvider'

/** The warm-ups of the exercise around it, to be ticked off. */
export function WarmupList({ Row = WarmupRow }: { Row?: ComponentType<WarmupRowProps> }) {
  const { warmupData, units, weightPerCollar } = useWarmupsContext()
  const { warmupCompletion, onWarmupCompletePress } = useWarmupsState({ count: warmupData.length })
  // Has to come after both hooks, as React needs the same hooks in each render, with or without
  // warm-ups.
  if (!warmupData.length) return null
  return (
    <View style={{ gap: spacing.m }}>
      {warmupData.map((warmup, index) => (
        <Row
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
