/*
 * Draws the dial of the program's progress and the chip that names its kind. The dial lays a
 * coloured arc over a full grey one, both made by Arc from a share between 0 and 1, with the
 * week's number in the middle. Chip and dial read the profile and the program documents separately
 * and share no state.
 */
import { StyleSheet, View } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { isNewerEngine } from '#/model/engines'
import { toRadian } from '#/model/numbers'
import { selectProgramData, selectWeekCount } from '#/program/documents/programDocuments'
import { useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { SFProRounded } from '#/theme/fonts'
import { spacing } from '#/theme/spacing'
import { LabelMediumText, Text } from '#/theme/Text'
import { SCREEN_WIDTH } from '#/ui/screenSize'
import { f_svg_ellipse_arc } from '../kit/dial/ellipseArc'

const SIZE = 0.52 * SCREEN_WIDTH
const STROKE = 9
/** Degrees of the dial, open at the bottom, and where it begins, clockwise from the right. */
const TRAVEL = 270
/**
 * At 135 degrees the dial begins at the lower left. Another 270 bring it to 405, which is 45, the
 * lower right, so the gap of 90 is centred at the bottom.
 */
const START = 135

function Arc({ share, color }: { share: number; color: string }) {
  // The line is drawn half to each side of the radius, so taking off its whole width keeps it and
  // its round ends inside the drawing.
  const [centre, radius] = [SIZE / 2, SIZE / 2 - STROKE]
  const path = f_svg_ellipse_arc(
    [centre, centre],
    [radius, radius],
    [0, toRadian(TRAVEL * share)],
    toRadian(START),
  )
  return <Path d={path} fill="none" stroke={color} strokeWidth={STROKE} strokeLinecap="round" />
}

/** How far the lifter is in their program. */
export function TrainingChart() {
  const { colors } = useAppTheme()
  const { currentWeek = 1 } = useProfile()
  const weeks = useTypedSelector(selectWeekCount)
  // Rounded to whole percents and held at 1 when the week runs past the program. Week 5 of 12 is
  // 41.67, so 0.42 and an arc of 113.4 degrees. Without any weeks it is 0, which avoids a division
  // by zero and leaves the coloured arc out.
  const share = weeks ? Math.min(1, Math.round((100 * currentWeek) / weeks) / 100) : 0
  return (
    <View
      accessible
      accessibilityLabel={`Week ${currentWeek} of ${weeks}`}
      style={{ width: SIZE, height: SIZE - STROKE }}
    >
      <Svg width={SIZE} height={SIZE}>
        <Arc share={1} color={colors.surfaceContainerHighest} />
        {share > 0 && <Arc share={share} color={colors.primary} />}
      </Svg>
      <View style={styles.centre}>
        <LabelMediumText semanticColor="onSurfaceVariant">WEEK</LabelMediumText>
        <Text style={styles.week}>
          {currentWeek}
          <Text semanticColor="onSurfaceVariant" style={styles.weeks}>
            /{weeks}
          </Text>
        </Text>
      </View>
    </View>
  )
}

export const CURRENT_PROGRAM_CHIP_HEIGHT = 26

/**
 * Holds the names used by both sources of the kind. A kind that is missing or not listed reads
 * "Powerlifting".
 */
const PROGRAMS: Record<string, string> = {
  powerbuilding: 'Powerbuilding',
  powerbuildingOrvane: 'Powerbuilding',
  equipped: 'Equipped',
  equippedOrvane: 'Equipped',
}

/** The kind of program. */
export function CurrentProgramChip() {
  const { colors } = useAppTheme()
  const { currentProgram } = useProfile()
  const data = useTypedSelector(selectProgramData)
  // Programs of the newer engine carry their kind in their own data; for the others it stands in
  // the profile.
  const kind = isNewerEngine(data) ? data?.programOrvane : currentProgram
  return (
    <View style={[styles.chip, { backgroundColor: colors.surfaceContainerHighest }]}>
      <LabelMediumText>{PROGRAMS[kind ?? ''] ?? 'Powerlifting'}</LabelMediumText>
    </View>
  )
}

/**
 * `centre` fills the outer box, which is STROKE shorter than the drawing, so the text sits 4.5
 * above the dial's own middle.
 */
const styles = StyleSheet.create({
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  week: { fontFamily: SFProRounded.Semibold600, fontSize: 48, lineHeight: 56, fontVariant: ['tabular-nums'] },
  weeks: { fontFamily: SFProRounded.Semibold600, fontSize: 24 },
  chip: {
    minHeight: CURRENT_PROGRAM_CHIP_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spacing.s,
    borderRadius: 10,
  },
})
