/*
 * Shows the name, serving and macros of one food on a card over the camera's picture. It fades in
 * when mounted and slides out to the right when removed, towards the button that counts the foods.
 * How long it stays is decided by whoever mounts it.
 */
import { StyleSheet } from 'react-native'
import Animated, { FadeInDown, SlideOutRight } from 'react-native-reanimated'
import type { MeasuredFood } from '#/model/food'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeadlineText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { overCamera } from './overCamera'

/** The food that was found last, for as long as it takes to read it. */
export function ScannedItem({ food }: { food: MeasuredFood }) {
  const { cornerRadius } = useAppTheme()
  // Quantities and grams are printed unrounded; the name is cut to one line, so a long one cannot
  // make the card taller.
  const { name, servingQty, servingUnit, fats, carbs, proteins } = food
  return (
    <Animated.View
      entering={FadeInDown}
      exiting={SlideOutRight}
      style={[styles.card, overCamera, { borderRadius: cornerRadius.L }]}
    >
      <HeadlineText numberOfLines={1}>{capitalizeFirstLetter(name)}</HeadlineText>
      <HorizontalLine thickness={1} semanticColor="outline" />
      <BodyText3>{`Serving Size: ${servingQty} ${servingUnit}`}</BodyText3>
      <BodyText3>{`Nutrition: ${fats}F ${carbs}C ${proteins}P`}</BodyText3>
    </Animated.View>
  )
}

/**
 * The corner radius is missing here because it comes from the theme and is added at render time.
 */
const styles = StyleSheet.create({ card: { gap: spacing.xs, padding: spacing.sm } })
