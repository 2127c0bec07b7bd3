import { indexOfStyle } from '#/ui/menus/indexOfStyle'
import type { Option } from '#/ui/menus/OptionSheet'

/** How the main lifts are spread over a powerlifter's week. Programs store the position. */
export const frequencyPreferencePowerliftingTypes: readonly Option[] = [
  {
    title: 'Traditional',
    description: 'Consolidate stressors for optimal recovery - some days may be more intense than others.',
  },
  {
    title: 'Single Lift Focus',
    description: 'Focus on a single lift each day - never squat and deadlift on the same day.',
  },
  {
    title: 'SBD Days',
    description: 'Prepare for a meet by combining squat, bench, and deadlift on the same day when possible.',
  },
]

/** No screen uses it. */
export const frequencyPreferencePowerliftingTypeIndexFromStyle = (style: string): number =>
  indexOfStyle(frequencyPreferencePowerliftingTypes, style)

/** The same for a powerbuilder. */
export const frequencyPreferencePowerbuildingTypes: readonly Option[] = [
  { title: 'Traditional', description: 'Upper and lower body lifts may share a day' },
  { title: 'Upper Lower Split', description: 'Keep Upper and Lower body days separate' },
]

/** No screen uses it. */
export const frequencyPreferencePowerbuildingTypeIndexFromStyle = (style: string): number =>
  indexOfStyle(frequencyPreferencePowerbuildingTypes, style)
