/*
 * Draws one quote as a card in a frame as wide as the screen, with an optional title above the
 * stars and the reviewer's name below the text.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText2, BodyText3 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Row } from '#/ui/layout/Row'
import { useScreen } from '#/ui/platform/screen'

const GOLD = '#F4D75A'

export interface ReviewProps {
  title?: string
  /**
   * Sets both the number of icons and the label of the group, so a screen reader can say "5 stars"
   * for the row as one image. 0 draws none.
   */
  stars: number
  body: string
  reviewer: string
  /**
   * Applied to the outer frame after its width and padding, so it can override both; `style` goes
   * to the card inside.
   */
  containerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** What a lifter says about the app: a page of a carousel. */
export function Review({ title, stars, body, reviewer, containerStyle, style }: ReviewProps) {
  const { width } = useScreen()
  return (
    <View style={[{ width, padding: spacing.m }, containerStyle]}>
      <MaterialCard gap="m" style={style}>
        {title && <BodyText2>{title}</BodyText2>}
        <View role="img" aria-label={`${stars} stars`}>
          <Row gap="xs">
            {Array.from({ length: stars }, (_, index) => (
              <SvgIcon key={index} type="favorite" variant="filled" size={12} color={GOLD} />
            ))}
          </Row>
        </View>
        <BodyText1>{`"${body}"`}</BodyText1>
        <BodyText3 textAlign="right">{reviewer}</BodyText3>
      </MaterialCard>
    </View>
  )
}
