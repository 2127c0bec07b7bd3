/*
 * Ties the tabs' labels to their icons. The labels form a union type, so one without an icon
 * doesn't compile.
 */
import type { IconName } from '#/theme/icons/icons'

/** In the order of the tabs. */
export const tabBarLabels = ['Dashboard', 'Train', 'Nutrition', 'Profile'] as const

type TabLabel = (typeof tabBarLabels)[number]

const icons: Record<TabLabel, IconName> = {
  Dashboard: 'equalizer-new',
  Train: 'bolt-new',
  Nutrition: 'nutrition-new',
  Profile: 'user-circle-new',
}

export const tabBarIcon = (label: TabLabel): IconName => icons[label]
