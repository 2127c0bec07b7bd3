/*
 * Stacks a heading, a rounded block of rows and a note, coloured by the app's theme. The heading
 * appears if there is a title or a subtitle and the note if there is a description, while the
 * block of rows is drawn in any case. Each part has its own style prop, applied after the built-in
 * style.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelMediumText, SubtitleText } from '#/theme/Text'

interface MenuProps {
  /**
   * A string gets the label style. Anything else is placed as it is and brings its own.
   */
  title?: ReactNode
  subtitle?: string
  /** The text below the rows. */
  description?: string
  containerStyle?: StyleProp<ViewStyle>
  titleContainerStyle?: StyleProp<ViewStyle>
  /**
   * Comes after the background colour, so it can replace that as well.
   */
  menuItemsContainerStyle?: StyleProp<ViewStyle>
  descriptionContainerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A titled block of rows. */
export function Menu({
  title,
  subtitle,
  description,
  containerStyle,
  titleContainerStyle,
  menuItemsContainerStyle,
  descriptionContainerStyle,
  children,
}: MenuProps) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.block, containerStyle]}>
      {(title || subtitle) && (
        <View style={[styles.title, titleContainerStyle]}>
          {typeof title === 'string' ? (
            <LabelMediumText semanticColor="onSurfaceVariant">{title}</LabelMediumText>
          ) : (
            title
          )}
          {subtitle && <SubtitleText semanticColor="onSurfaceVariant">{subtitle}</SubtitleText>}
        </View>
      )}
      <View
        style={[styles.items, { backgroundColor: colors.surfaceContainerHighest }, menuItemsContainerStyle]}
      >
        {children}
      </View>
      {description && (
        <View style={[styles.description, descriptionContainerStyle]}>
          <LabelMediumText semanticColor="onSurfaceVariant">{description}</LabelMediumText>
        </View>
      )}
    </View>
  )
}

/**
 * The gap lies only between parts that are drawn, so a missing heading leaves no space. All three
 * parts have the same side padding, which lines their texts up.
 */
const styles = StyleSheet.create({
  block: { gap: spacing.s },
  title: { paddingVertical: spacing.xs, paddingHorizontal: spacing.m },
  items: { borderRadius: 12, paddingHorizontal: spacing.m },
  description: { paddingHorizontal: spacing.m },
})
