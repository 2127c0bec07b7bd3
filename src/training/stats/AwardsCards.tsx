/*
 * Shows the awards stored for the active day as two cards. Both read the same record through
 * `useAwardHistory`, turn it into a list with `getAwards` and give `AwardList` their own title and
 * choice of icon. `AwardList` formats each award and passes it to `AchievementRow`. A card without
 * awards takes no space at all, heading included.
 */
import { StyleSheet, View } from 'react-native'
import { getAwards } from '#/engine/awards'
import type { AwardRecord } from '#/model/exerciseTypes'
import { dayNumberOf } from '#/program/day/openDay'
import { useExercises } from '#/program/exercises/useExercises'
import { useFirestoreConnect, useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { mix } from '#/theme/color'
import type { Gradient } from '#/theme/gradients'
import { isIconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2, LabelLargeText, LabelMediumText } from '#/theme/Text'
import { LinearGradient } from '#/ui/layout/LinearGradient'
import { useActiveDay } from '../day/activeDay'
import { Divider, ExerciseCard } from '../plan/cardPieces'
import { formatAwardValue } from './awardValue'

/**
 * Compared for equality with an award's `rankPoints`; no other number of points brings the
 * gradient border.
 */
const ALL_TIME_RECORD = 1000
const RECORD_GRADIENT: Gradient = {
  angle: 77,
  colors: ['#A67DE9', '#767BE7', '#E776C0'],
  locations: [0, 0.54, 1],
}

/** The awards of the shown day, by exercise. */
function useAwardHistory() {
  const uid = useTypedSelector(state => state.firebase.auth.uid)
  const { currentMacrocycleNumber = 0 } = useProfile()
  const day = useActiveDay()
  // Cycle, week and day make up the document's key: cycle 2, week 3, day 4 is "2_3_4". Without an
  // active day there is no key.
  const id = day && `${currentMacrocycleNumber}_${day.week}_${dayNumberOf(day)}`
  // The hook runs on every render, as React requires; a missing user or day changes only its
  // argument to null.
  return { awardHistory: useFirestoreConnect(id && uid ? `users/${uid}/awardHistory/${id}` : null) }
}

/**
 * Keeps only awards with a milestone name. `AchievementsCard` lists the same awards unfiltered, so
 * these appear there too.
 */
export function AwardsCard() {
  const awards = getAwards(useAwardHistory().awardHistory).filter(({ milestoneName }) => milestoneName)
  return <AwardList title="Awards" awards={awards} getIcon={({ rankAwardIcon }) => rankAwardIcon} />
}

export const AchievementsCard = () => (
  <AwardList
    title="Achievements"
    awards={getAwards(useAwardHistory().awardHistory)}
    getIcon={() => 'align-middle'}
  />
)

interface AwardListProps {
  title: string
  awards: readonly AwardRecord[]
  /**
   * May return any string, since `AchievementRow` checks the name before drawing it.
   */
  getIcon: (award: AwardRecord) => string
}

function AwardList({ title, awards, getIcon }: AwardListProps) {
  const { exercises } = useExercises()
  // Has to stay below the hook, which must run whether or not there are awards.
  if (!awards.length) return null
  return (
    <ExerciseCard>
      <BodyText2 textAlign="center">{title}</BodyText2>
      <Divider />
      {awards.map((award, index) => (
        <AchievementRow
          key={index}
          icon={getIcon(award)}
          caption={award.rankAward}
          value={formatAwardValue(award, exercises)}
          gradientBorder={award.rankPoints === ALL_TIME_RECORD}
        />
      ))}
    </ExerciseCard>
  )
}

interface AchievementRowProps {
  icon: string
  caption: string
  value: string
  gradientBorder: boolean
}

/** Stored awards name a few icons by older names. */
const ICON_NAMES: Readonly<Record<string, string>> = {
  'lightning-filled': 'lightning',
  'fire-two-tone': 'fire',
}

/**
 * The border is the outer gradient showing through 1.5 units of padding around the inner row. All
 * rows have that padding, so records line up with the rest.
 */
function AchievementRow({ icon, caption, value, gradientBorder }: AchievementRowProps) {
  const { colors, cornerRadius } = useAppTheme()
  // Older names are translated before the check. A name that is still unknown leaves out the icon
  // but keeps both texts.
  const type = ICON_NAMES[icon] ?? icon
  // A record's row needs a fill of its own, or the gradient would show behind the texts and not
  // just at the edge.
  const backgroundColor = gradientBorder
    ? mix(0.08, '#CFB5FC', colors.surfaceContainerHighest)
    : 'transparent'
  return (
    <LinearGradient
      customGradient={gradientBorder ? RECORD_GRADIENT : undefined}
      style={{ padding: 1.5, borderRadius: cornerRadius.L }}
    >
      <View style={[styles.row, { backgroundColor, borderRadius: cornerRadius.M }]}>
        {isIconName(type) && (
          <SvgIcon type={type} variant={type === 'lightning' ? 'filled' : 'line'} semanticColor="onSurface" />
        )}
        <View style={styles.texts}>
          <LabelLargeText>{caption}</LabelLargeText>
          <LabelMediumText semanticColor="onSurfaceVariant">{value}</LabelMediumText>
        </View>
      </View>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.s },
  texts: { flex: 1 },
})
