/*
 * Decides which cards about maxes a set gets, from the route's parameters and from what `info` has
 * worked out. The one-rep and ten-rep cards have their conditions here, whereas the increase card
 * is rendered each time and gets `max10Update` to go by.
 */
import type { PerformanceRouteParams } from '#/navigation/routes'
import { EstimatedMaxCard } from './EstimatedMaxCard'
import { EstimatedTenRepMaxCard } from './EstimatedTenRepMaxCard'
import { isLastSetAmrap, TEST_SET } from './setRecord'
import { TenRepMaxIncreaseCard } from './TenRepMaxIncreaseCard'
import type { PerformanceInfo } from './usePerformanceInfo'

interface MaxCardsProps {
  info: PerformanceInfo
  params: PerformanceRouteParams
  onMaxUpdate: (isOn: boolean) => void
}

/** What the set says about the exercise's maxes, where it can say something. */
export function MaxCards({ info, params, onMaxUpdate }: MaxCardsProps) {
  const { units, usingBodyweight, usesBands } = info.performance
  return (
    <>
      {info.canSetMax && (params.setIndex === 1 || isLastSetAmrap(params)) && (
        <EstimatedMaxCard
          max={info.max}
          units={units}
          maxUpdate={info.maxUpdate}
          onMaxUpdate={isOn => {
            // The switch has two listeners: `info` keeps the value, which the screen reads when
            // "Done" is pressed, and the callback lets the screen open or close the choice of a
            // new max at once.
            info.setMaxUpdate(isOn)
            onMaxUpdate(isOn)
          }}
        />
      )}
      {params.is10RMTest && params.setIndex === TEST_SET && (
        <EstimatedTenRepMaxCard max={info.max10} {...{ units, usingBodyweight, usesBands }} />
      )}
      <TenRepMaxIncreaseCard
        max10Update={info.max10Update}
        setMax10Update={info.setMax10Update}
        weightIncrement={info.weightIncrement}
        units={units}
      />
    </>
  )
}
