/*
 * Draws the top row of a dashboard card: an icon with a caption and, where the caller gives one,
 * an element at the other end. Icon and caption share one colour. The row wraps, so that element
 * moves below a title that leaves it no room.
 */
import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { CaptionText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'

interface CardHeaderProps {
  icon: IconName
  iconVariant?: IconVariant
  title: string
  semanticColor?: SemanticColor
  right?: ReactElement
}

/** Says what a card of the home is about. */
export const CardHeader = ({
  icon,
  iconVariant,
  title,
  semanticColor = 'onSurfaceVariant',
  right,
}: CardHeaderProps) => (
  <Row justifyContent="space-between" gap="xs" style={styles.wrapping}>
    <Row gap="xs">
      <SvgIcon type={icon} variant={iconVariant} size={16} semanticColor={semanticColor} />
      <CaptionText
        role="heading"
        semanticColor={semanticColor}
        maxFontSizeMultiplier={MOST_MAGNIFIED}
        style={styles.capitals}
      >
        {title}
      </CaptionText>
    </Row>
    {right}
  </Row>
)

/** The longest title of a card of half the width fits at this size. */
const MOST_MAGNIFIED = 1.6

/**
 * Read when the component renders, after the whole module has run, so it can stand below its use.
 */
const styles = StyleSheet.create({
  wrapping: { flexWrap: 'wrap' },
  capitals: { textTransform: 'uppercase' },
})
