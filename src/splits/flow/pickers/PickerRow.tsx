/*
 * Lays out one pressable line of a picker: a short code in a circle, a name over its description,
 * and whatever the caller adds at the right. It keeps no state and leaves the meaning of a press
 * to its caller.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1, ButtonMediumText, CaptionText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { Circle } from '#/ui/layout/Circle'

interface PickerRowProps {
  code: string
  name: string
  description: string
  onPress: () => void
  /** At the right. */
  children?: ReactNode
}

/**
 * The code may grow by no more than a fifth with the system's font size, since its circle keeps a
 * fixed size of 40.
 */
export const PickerRow = ({ code, name, description, onPress, children }: PickerRowProps) => (
  <Touchable accessibilityLabel={name} onPress={onPress} style={styles.row}>
    <Circle size={40} semanticColor="primary">
      <ButtonMediumText semanticColor="onPrimary" maxFontSizeMultiplier={1.2}>
        {code}
      </ButtonMediumText>
    </Circle>
    <View style={styles.texts}>
      <BodyText1>{name}</BodyText1>
      <CaptionText semanticColor="onSurfaceVariant">{description}</CaptionText>
    </View>
    {children}
  </Touchable>
)

/**
 * The texts take up the free width, which pushes the children to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.s },
  texts: { flex: 1 },
})
