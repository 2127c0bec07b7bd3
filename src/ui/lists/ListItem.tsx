/*
 * Pads its content by the theme and makes it pressable. Only a single string gets the text style;
 * other content is placed as it is. `{count} items` arrives as an array, so it needs a text
 * element of its own.
 */
import type { ReactNode } from 'react'
import { useAppTheme } from '#/theme/appTheme'
import { BodyText1 } from '#/theme/Text'
import { Touchable } from '../buttons/Touchable'

/** A plain row of text that can be pressed. */
export function ListItem({ onPress, children }: { onPress?: () => void; children?: ReactNode }) {
  const { paddingHorizontal, paddingVertical } = useAppTheme()
  return (
    <Touchable
      onPress={onPress}
      style={{ paddingVertical: paddingVertical.M, paddingHorizontal: paddingHorizontal.XXL }}
    >
      {typeof children === 'string' ? (
        <BodyText1 semanticColor="labelElevatedPrimary">{children}</BodyText1>
      ) : (
        children
      )}
    </Touchable>
  )
}
