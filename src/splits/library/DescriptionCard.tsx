/*
 * Introduces training splits with a short text, a link to an article and a drawn example week. The
 * drawing is built from the constants below: columns for the days, with coloured chips stacked
 * from the bottom. If the link can't be opened, the error is logged and the card stays as it is.
 */
import { Linking, StyleSheet } from 'react-native'
import { Rect, Svg } from 'react-native-svg'
import { logError } from '#/state/errors'
import { WEBSITE } from '#/state/settings'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText5 } from '#/theme/Text'
import { Link } from '#/ui/buttons/Link'
import { MaterialCard } from '#/ui/cards/MaterialCard'

/** What training splits are. */
export function DescriptionCard() {
  const { cornerRadius } = useAppTheme()
  return (
    <MaterialCard borderRadius={cornerRadius.L} gap="s" alignItems="center" style={styles.card}>
      <HeaderText5 role="heading">Training Splits</HeaderText5>
      <BodyText3 textAlign="center">
        All of your training splits in one place. Create your own by starting with one of our preset
        frequencies and then making it your own.
      </BodyText3>
      <Link onPress={() => void Linking.openURL(`${WEBSITE}/post/what-are-training-splits`).catch(logError)}>
        Learn More
      </Link>
      <Illustration />
    </MaterialCard>
  )
}

/**
 * Chips for each of seven days; 0 leaves the column empty.
 */
const DAYS = [3, 0, 4, 2, 0, 3, 0]
const COLUMN = { width: 28, gap: 12 }
const CHIP = { height: 12, gap: 4 }
/**
 * The last column needs no gap after it: 7 * (28 + 12) - 12 = 268. The height has room for four
 * chips of 12 + 4, so a day with five would be cut off at the top.
 */
const SIZE = { width: DAYS.length * (COLUMN.width + COLUMN.gap) - COLUMN.gap, height: 64 }

/** A week of training days, as the graphs below draw them. */
function Illustration() {
  const { colors } = useAppTheme()
  // Chip and day together pick the colour, so neighbouring stacks start differently: the third day
  // begins at (0 + 2) % 4 = 2, the deadlift colour. Its lowest chip lies at y = 64 - 16 = 48 and
  // its fourth at 0.
  const chipColors = [colors.squatData, colors.benchData, colors.deadliftData, colors.onSurfaceVariant]
  return (
    <Svg width="100%" height={SIZE.height} viewBox={`0 0 ${SIZE.width} ${SIZE.height}`}>
      {DAYS.flatMap((chips, day) =>
        Array.from({ length: chips }, (_, chip) => (
          <Rect
            key={`${day} ${chip}`}
            x={day * (COLUMN.width + COLUMN.gap)}
            y={SIZE.height - (chip + 1) * (CHIP.height + CHIP.gap)}
            width={COLUMN.width}
            height={CHIP.height}
            rx={4}
            fill={chipColors[(chip + day) % chipColors.length]}
          />
        )),
      )}
    </Svg>
  )
}

const styles = StyleSheet.create({ card: { marginBottom: spacing.xs } })
