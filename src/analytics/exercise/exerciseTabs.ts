/*
 * Lists the tabs of the exercise analytics, each with its texts, icon and content component. The
 * position is the tab's identity in the store, so a reordering changes what a held index shows.
 */
import type { ComponentType } from 'react'
import type { IconName } from '#/theme/icons/icons'
import { BestsContent } from './bests/BestsContent'
import { IntensityContent } from './tabs/IntensityContent'
import type { TabContentProps } from './tabs/TabContentProps'
import { TrendsContent } from './tabs/TrendsContent'
import { VolumeContent } from './tabs/VolumeContent'

interface ExerciseTab {
  /**
   * May differ from the title: "Rep Maxes" opens under "Bests".
   */
  label: string
  /** In the sheet's title. */
  title: string
  icon: IconName
  /**
   * All contents take the same props, so one caller can render whichever is chosen.
   */
  Content: ComponentType<TabContentProps>
}

/** By the index that the store holds. */
export const EXERCISE_TABS: readonly ExerciseTab[] = [
  { label: 'Trends', title: 'Trends', icon: 'trend-up', Content: TrendsContent },
  { label: 'Volume', title: 'Volume', icon: 'soundwave', Content: VolumeContent },
  { label: 'Intensity', title: 'Intensity', icon: 'fire', Content: IntensityContent },
  { label: 'Rep Maxes', title: 'Bests', icon: 'podium-2', Content: BestsContent },
]
