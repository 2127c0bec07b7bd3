/*
 * Draws a bordered card with a title row, a line and a body, in a blurred or a plain look. One
 * flag, `isBlurred`, switches the blur, the fill, the text colour and the line together. The
 * layers follow the order of the children: the fill comes first and so lies beneath title and
 * body. The light theme is given to everything inside through a provider.
 */
import { BlurView, type BlurTint } from 'expo-blur'
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { ThemeProvider } from 'react-native-paper'
import { lightTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { Touchable } from '../buttons/Touchable'
import { HorizontalLine } from '../layout/HorizontalLine'

interface PreferenceCardProps {
  title: string
  onTitlePress?: () => void
  /**
   * Off, the title row takes no presses and loses its chevron; the body is not affected.
   */
  isEditable?: boolean
  isBlurred?: boolean
  tint?: BlurTint
  /**
   * Applied last, so it can replace even the border colour and the radius.
   */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Lies on pictures, so it and all that it holds look the same in both schemes. */
export function PreferenceCard({
  title,
  onTitlePress,
  isEditable = true,
  isBlurred = false,
  tint,
  style,
  children,
}: PreferenceCardProps) {
  // Read straight from the light theme: a hook called here would see the provider above this card,
  // not the one rendered below.
  const { tintLight, tintMedium, white70 } = lightTheme.colors
  const contentColor = isBlurred ? 'tintSolid' : 'labelPrimary'
  return (
    <ThemeProvider theme={lightTheme}>
      <BlurView
        intensity={isBlurred ? 20 : 0}
        tint={tint}
        style={[styles.card, { borderColor: tintMedium, borderRadius: lightTheme.cornerRadius.L }, style]}
      >
        {/* The blur paints its own background, so the fill is a layer of its own. */}
        <View style={[styles.fill, { backgroundColor: isBlurred ? tintLight : white70 }]} />
        <Touchable disabled={!isEditable} onPress={onTitlePress} style={styles.titleRow}>
          <LabelLargeText semanticColor={contentColor}>{title}</LabelLargeText>
          {isEditable && <SvgIcon type="chevron-right" strokeWidth={2} semanticColor={contentColor} />}
        </Touchable>
        <HorizontalLine semanticColor={isBlurred ? 'tintLight' : 'labelQuaternary'} />
        <View style={styles.body}>{children}</View>
      </BlurView>
    </ThemeProvider>
  )
}

/**
 * Clipping keeps the blur and the fill inside the rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.s,
    minHeight: 40,
  },
  body: { padding: spacing.s, paddingBottom: spacing.sm, gap: spacing.s },
})
