/*
 * Draws the label and the error of a text field, each only where the variant has a place for it.
 * The label chooses its look by variant, while the error compares the spot it stands at with the
 * variant's entry in a table. A field can therefore put an error at each spot, and at most one of
 * them draws.
 */
import { StyleSheet, View } from 'react-native'
import type { TextFieldVariant } from '#/theme/components/fields'
import { BodyText1, Text, type TextProps } from '#/theme/Text'

interface LabelProps {
  of: TextFieldVariant
  isFilled: boolean
  hasError: boolean
  children?: string
}

export function TextFieldLabel({ of, isFilled, hasError, children }: LabelProps) {
  switch (of) {
    case 'inlineLeft':
      return <BodyText1 semanticColor={hasError ? 'error' : 'labelPrimary'}>{children}</BodyText1>
    case 'inlineSpaced':
      return <BodyText1 semanticColor="labelPrimary">{children}</BodyText1>
    // Lies over the input like a placeholder and lets presses through to it. With text in the
    // field it shrinks to `Body3` and moves up by 20, clear of what is typed.
    case 'singleRowStacked':
      return (
        <View style={styles.stackedLabel}>
          <Text
            variant={isFilled ? 'Body3' : 'Body1'}
            semanticColor="labelSecondary"
            style={isFilled && { transform: [{ translateY: -20 }] }}
          >
            {children}
          </Text>
        </View>
      )
    // A label passed for these variants isn't drawn, but `TextField` still gives it to the input
    // as its accessibility label.
    default:
      return null
  }
}

type ErrorPlace = 'underBox' | 'underText' | 'afterText'

/** The variants that aren't here only mark their error. */
const errorPlaces: Partial<Record<TextFieldVariant, ErrorPlace>> = {
  singleRow: 'underBox',
  singleRowStacked: 'underBox',
  fullWidth: 'underText',
  singleRowTwoLine: 'afterText',
  inlineLeft: 'afterText',
}

/**
 * `underText` is positioned absolutely, so the error adds no height to the row; the text moves up
 * to make room for it.
 */
const errorLooks: Record<ErrorPlace, TextProps> = {
  underBox: { variant: 'Body3', accessibilityLiveRegion: 'polite' },
  underText: { variant: 'Subtitle', style: { position: 'absolute', top: 12 } },
  afterText: {
    variant: 'LabelSmall',
    numberOfLines: 1,
    style: { flexGrow: 0.15, flexShrink: 1, textAlign: 'right' },
  },
}

/** Drawn only at the variant's place for it. */
export const TextFieldError = ({
  of,
  at,
  children,
}: {
  of: TextFieldVariant
  at: ErrorPlace
  children?: string
}) =>
  children && errorPlaces[of] === at ? (
    <Text semanticColor="error" {...errorLooks[at]}>
      {children}
    </Text>
  ) : null

const styles = StyleSheet.create({
  stackedLabel: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
})
