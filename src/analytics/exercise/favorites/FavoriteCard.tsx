/*
 * Draws one tappable card for an exercise, with its title, main weight and estimated max stacked
 * above each other. The card gets finished figures and holds no data of its own. Undefined figures
 * mean loading: spreading them passes no fields on, so both figure rows still render with
 * placeholders, and a small spinner is added below them.
 */
import { StyleSheet, View } from 'react-native'
import { SFCompactRounded } from '#/theme/fonts'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelMediumText, LabelSmallText, Text } from '#/theme/Text'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { useFittingText } from '#/ui/text/useFittingText'
import { Card } from '../../kit/Card'
import { formatWeight, type FavoriteFigures } from './favoriteFigures'

/**
 * The title and figures arrive separately, so a card can show its name before its numbers are
 * there.
 */
interface FavoriteCardProps {
  title: string
  /** Absent while they are loading. */
  figures: FavoriteFigures | undefined
  /** It can't be taken away. */
  isFixed?: boolean
  onPress: () => void
}

/** How strong the lifter is in one exercise. */
export const FavoriteCard = ({ title, figures, isFixed, onPress }: FavoriteCardProps) => (
  <Card padding="s" gap="xs" onPress={onPress}>
    <View style={styles.header}>
      <LabelMediumText numberOfLines={1} style={styles.title}>
        {title.toUpperCase()}
      </LabelMediumText>
      {isFixed && <SvgIcon type="lock2" size={16} semanticColor="onSurface" opacity={0.25} />}
    </View>
    <Value {...figures} isKnown={!!figures} />
    <EstimatedMax {...figures} />
    {!figures && <MaterialActivityIndicator size="small" />}
  </Card>
)

/**
 * Prints a single space until the figures are known, because "-" already means that there is no
 * weight. The number (27) and its unit (20) are multiplied by the same scale, so they shrink in
 * proportion. The hook gets two measurements: the outer row is the room there is, the inner view
 * the text's own size.
 */
function Value({ value, unit, isKnown }: Partial<FavoriteFigures> & { isKnown: boolean }) {
  const { scale, watchRoom, watchText } = useFittingText()
  return (
    <View onLayout={watchRoom} style={styles.line}>
      <View onLayout={watchText} style={styles.whole}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { fontSize: 27 * scale }]}>
          {isKnown ? formatWeight(value, unit) : ' '}
          {unit && <Text style={[styles.value, { fontSize: 20 * scale }]}>{` ${unit}`}</Text>}
        </Text>
      </View>
    </View>
  )
}

/**
 * An undefined or zero `e1RM` reads "pending" and gets no arrow; 150 with "kg" reads "e1RM:
 * 150kg". Any trend but "higher" points down.
 */
const EstimatedMax = ({ e1RM, unit, trend }: Partial<FavoriteFigures>) => (
  <View style={styles.estimate}>
    <LabelSmallText>
      {e1RM ? `e1RM: ${formatWeight(e1RM, unit)}${unit ?? ''}` : 'e1RM: pending'}
    </LabelSmallText>
    {!!e1RM && (
      <SvgIcon
        type={trend === 'higher' ? 'arrow-top-right' : 'arrow-bottom-right'}
        size={11}
        semanticColor="onSurface"
        strokeWidth={2}
      />
    )}
  </View>
)

/**
 * The header's minimum height equals the size of the lock, and `flexShrink: 0` keeps the measured
 * text from being squeezed by its row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 16 },
  title: { flex: 1, opacity: 0.65 },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 34 },
  value: { fontFamily: SFCompactRounded.Regular400, fontVariant: ['tabular-nums'] },
  whole: { flexShrink: 0 },
  estimate: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, opacity: 0.65 },
})
