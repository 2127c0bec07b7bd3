/*
 * Draws the head of the profile: the picture with a level pill laid over its lower right, then the
 * name and the month of joining. The pill works out its own content, from the DOTS score through
 * selectBadgeAndTitle, so the outer component passes it nothing but the style that places it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useProfile } from '#/state/profile'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText2, HeaderText4, LabelSmallText } from '#/theme/Text'
import { Column } from '#/ui/layout/Column'
import { Badge } from './Badge'
import { PROFILE_IMAGE_SIZE, ProfileImage } from './ProfileImage'
import { selectBadgeAndTitle } from './strengthLevel'
import { useDotsScore } from './useDotsScore'
import { useJoinMonth } from './useJoinMonth'

/** Who the lifter is, and how strong. */
export function ProfileDetails() {
  const { name } = useProfile()
  const joined = useJoinMonth()
  return (
    <Column alignItems="center" gap="xs">
      <View>
        <ProfileImage />
        <Level style={styles.level} />
      </View>
      <HeaderText4 role="heading" textAlign="center" style={{ alignSelf: 'stretch' }}>
        {name}
      </HeaderText4>
      <BodyText2 semanticColor="onSurfaceVariant">Joined {joined}</BodyText2>
    </Column>
  )
}

/** The badge of their strength level. */
function Level({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useAppTheme()
  // Score and sex must come from the same call, because the level bounds differ by sex: 300 is
  // Level 3 for a man (up to 316) but Level 4 for a woman (274.3 to 300.4).
  const { DOTSScore, sex } = useDotsScore()
  const { badgeColor, badgeTitle } = selectBadgeAndTitle(DOTSScore, sex)
  return (
    <View style={[styles.pill, { backgroundColor: colors.surfaceContainerHighest }, style]}>
      <Badge color={badgeColor} />
      <LabelSmallText numberOfLines={1} style={styles.title}>
        {badgeTitle}
      </LabelSmallText>
    </View>
  )
}

/**
 * The pill is out of the layout flow and starts at 132 / 2 + 10 = 76, just right of the picture's
 * middle, so a longer title grows to the right without moving the name below.
 */
const styles = StyleSheet.create({
  level: { position: 'absolute', bottom: 0, left: PROFILE_IMAGE_SIZE / 2 + 10 },
  title: { flexShrink: 0 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: 100,
  },
})
