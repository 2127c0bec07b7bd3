import type { ViewStyle } from 'react-native'
import type { SpacingType } from '#/theme/deviceMetrics'
import { spacing } from '#/theme/spacing'

type PaddingSide =
  | 'padding'
  | 'paddingHorizontal'
  | 'paddingVertical'
  | 'paddingLeft'
  | 'paddingRight'
  | 'paddingTop'
  | 'paddingBottom'

/** Paddings as keys of the spacing scale. The narrower side wins over the wider one. */
export type Paddings<Side extends PaddingSide = PaddingSide> = { [side in Side]?: SpacingType }

const toPoints = (key: SpacingType | undefined) => key && spacing[key]

export const paddingStyle = (paddings: Paddings): ViewStyle => ({
  padding: toPoints(paddings.padding),
  paddingHorizontal: toPoints(paddings.paddingHorizontal),
  paddingVertical: toPoints(paddings.paddingVertical),
  paddingLeft: toPoints(paddings.paddingLeft),
  paddingRight: toPoints(paddings.paddingRight),
  paddingTop: toPoints(paddings.paddingTop),
  paddingBottom: toPoints(paddings.paddingBottom),
})

/** A distance that may be given in points as well as by a key of the spacing scale. */
export type Distance = SpacingType | number

export const distance = (value: Distance) => (typeof value === 'number' ? value : spacing[value])
