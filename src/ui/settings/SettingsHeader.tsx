/*
 * Builds a header from a centred title, a back button and an optional element on the right. The
 * width of the right element is measured at layout and kept in state. The title is then padded
 * equally on both sides, which keeps it centred and clear of whichever side is wider.
 */
import { useState, type ReactElement } from 'react'
import { View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { BackButton } from '../buttons/BackButton'
import { Header } from '../headers/Header'

const BUTTON_WIDTH = 44
/** Where the paddings are small, on small phones, the button would otherwise reach the line below. */
const ROW_HEIGHT = Math.max(25, BUTTON_WIDTH + 2 * spacing.xs - 2 * spacing.m)

interface SettingsHeaderProps {
  title: string
  /** Goes back one screen by default. */
  onBackPress?: () => void
  rightComponent?: ReactElement
  safeAreaOnTop?: boolean
  bottomBorder?: boolean
}

export function SettingsHeader({
  title,
  onBackPress,
  rightComponent,
  safeAreaOnTop,
  bottomBorder = false,
}: SettingsHeaderProps) {
  const { colors } = useAppTheme()
  // Stays 0 until the right element is laid out, so the title starts with a padding of 44. An
  // element 60 wide raises that to 60 + `spacing.s` on both sides.
  const [rightWidth, setRightWidth] = useState(0)
  // `onPress` is passed to the back button only when the owner gave one, so the button's own
  // behaviour is otherwise left untouched.
  return (
    <Header
      title={
        <Text
          role="heading"
          variant="SettingsTitle"
          textAlign="center"
          style={{ paddingHorizontal: Math.max(BUTTON_WIDTH, rightWidth + spacing.s) }}
        >
          {title}
        </Text>
      }
      leftComponent={<BackButton position="relative" {...(onBackPress && { onPress: onBackPress })} />}
      rightComponent={
        rightComponent && (
          <View onLayout={event => setRightWidth(event.nativeEvent.layout.width)}>{rightComponent}</View>
        )
      }
      safeAreaOnTop={safeAreaOnTop}
      contentContainerStyle={{ minHeight: ROW_HEIGHT }}
      style={{
        backgroundColor: colors.bgSecondary,
        borderBottomWidth: bottomBorder ? 1 : 0,
        borderBottomColor: colors.outlineVariant,
      }}
    />
  )
}
