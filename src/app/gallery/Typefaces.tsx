/*
 * Draws one line of text for each typography variant and one for each font face, both read from
 * the theme, so new entries appear by themselves.
 */
import * as fonts from '#/theme/fonts'
import { Text } from '#/theme/Text'
import { typography, type TypographyKey } from '#/theme/typography'
import { Sample } from './Sample'

const variants = Object.keys(typography) as TypographyKey[]

/**
 * Flattens family and weight into one list. Every export of the fonts module must therefore be an
 * object from weight to font family.
 */
const faces = Object.entries(fonts).flatMap(([family, weights]) =>
  Object.entries(weights).map(([weight, fontFamily]) => ({ name: `${family} ${weight}`, fontFamily })),
)

export const Typefaces = () => (
  <>
    <Sample of="Text, variants">
      {variants.map(variant => (
        <Text key={variant} variant={variant} numberOfLines={1}>
          {variant}
        </Text>
      ))}
    </Sample>
    <Sample of="Faces">
      {faces.map(({ name, fontFamily }) => (
        <Text key={name} style={{ fontFamily }}>
          {name}, 82.5 kg
        </Text>
      ))}
    </Sample>
  </>
)
