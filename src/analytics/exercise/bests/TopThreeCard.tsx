/*
 * Draws up to three records on a card, each with a numbered medal, its load, the set behind it and
 * its date. The position in the data decides the medal, so the caller must pass the best first;
 * nothing is sorted here. Entries past the number of medals are cut off, and a shorter list just
 * gives fewer rows. A line stands before each row but the first.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Gradient } from '#/theme/gradients'
import { BodyText1, LabelMediumText, LabelSmallText } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { LinearGradient } from '#/ui/layout/LinearGradient'
import { Row } from '#/ui/layout/Row'

/**
 * Holds finished texts, so units, rounding and date format are settled before the data gets here.
 */
interface MedalEntry {
  /** "142.5 kg" */
  value: string
  /** The set behind it. */
  description: string
  date: string
}

/** Gold, silver, bronze. */
const MEDALS: readonly Gradient[] = [
  { angle: 350, colors: ['#D4AF37', '#FFD700', '#FFF8DC'], locations: [0.0593, 0.612, 1.1325] },
  { angle: 353, colors: ['#BFC1C2', '#D1D3D4', '#F5F5F5'], locations: [0.056, 0.462, 0.9581] },
  { angle: 351, colors: ['#8B5A2B', '#CD7F32', '#D1A684'], locations: [0.047, 0.48, 0.9305] },
]

/** The best three, each with its medal. */
export const TopThreeCard = ({ data }: { data: readonly MedalEntry[] }) => (
  <MaterialCard gap="s">
    {data.slice(0, MEDALS.length).map(({ value, description, date }, index) => (
      <Fragment key={index}>
        {index > 0 && <HorizontalLine style={styles.subdued} />}
        <Row>
          <LinearGradient customGradient={MEDALS[index]} style={styles.medal}>
            <LabelSmallText maxFontSizeMultiplier={1} semanticColor="black100">
              {index + 1}
            </LabelSmallText>
          </LinearGradient>
          <View style={styles.entry}>
            <BodyText1>{value}</BodyText1>
            <LabelMediumText style={styles.subdued}>{description}</LabelMediumText>
          </View>
          <BodyText1>{date}</BodyText1>
        </Row>
      </Fragment>
    ))}
  </MaterialCard>
)

/**
 * Width and height are both 20 and the radius is half of that, 10, which makes a circle. The
 * number inside has its font scaling capped at 1 so that large system text doesn't outgrow it.
 */
const MEDAL_SIZE = 20

/**
 * The entry's flex takes the free width and so pushes the date to the far edge.
 */
const styles = StyleSheet.create({
  medal: {
    width: MEDAL_SIZE,
    height: MEDAL_SIZE,
    borderRadius: MEDAL_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  entry: { flex: 1 },
  subdued: { opacity: 0.65 },
})
