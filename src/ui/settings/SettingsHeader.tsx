import type { ReactElement } from 'react'
import { useAppTheme } from '#/theme/appTheme'
import { Text } from '#/theme/Text'
import { BackButton } from '../buttons/BackButton'
import { Header } from '../headers/Header'

const BUTTON_WIDTH = 44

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
  return (
    <Header
      title={
        <Text
          role="heading"
          variant="SettingsTitle"
          textAlign="center"
          style={{ paddingHorizontal: BUTTON_WIDTH }}
        >
          {title}
        </Text>
      }
      leftComponent={<BackButton position="relative" {...(onBackPress && { onPress: onBackPress })} />}
      rightComponent={rightComponent}
      safeAreaOnTop={safeAreaOnTop}
      style={{
        backgroundColor: colors.bgSecondary,
        borderBottomWidth: bottomBorder ? 1 : 0,
        borderBottomColor: colors.outlineVariant,
      }}
    />
  )
}
