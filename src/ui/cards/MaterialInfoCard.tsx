/*
 * Builds a message on a MaterialCard from optional parts: a centred title, a large icon, body text
 * and a button. The parts that explain are grouped in an inner View, and a spacer separates them
 * from the button. A part whose prop is missing is not drawn, except the body text, which is
 * always there.
 */
import type { ReactNode } from 'react'
import { View, type TextStyle } from 'react-native'
import type { IconVariant } from '#/theme/icons/icons'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText4 } from '#/theme/Text'
import { Button } from '../buttons/Button'
import { IconOrElement, type IconSource } from '../IconOrElement'
import { Spacer } from '../layout/Spacer'
import { MaterialCard } from './MaterialCard'

interface MaterialInfoCardProps {
  /**
   * On, the card takes `flex: 1` and the spacer gets no fixed height; off, the card is as high as
   * its content and the spacer measures `l`.
   */
  fullHeight?: boolean
  title?: string
  icon?: IconSource
  iconVariant?: IconVariant
  textAlign?: TextStyle['textAlign']
  buttonText?: string
  /**
   * Has no effect without `buttonText`, since the button is drawn only when there is a text for
   * it.
   */
  onButtonPress?: () => void
  children?: ReactNode
}

/** Says that there is nothing to show yet, and may offer a way on. */
export const MaterialInfoCard = ({
  fullHeight = true,
  title,
  icon,
  iconVariant,
  textAlign,
  buttonText,
  onButtonPress,
  children,
}: MaterialInfoCardProps) => (
  <MaterialCard
    paddingVertical="l"
    paddingHorizontal="m"
    gap="m"
    borderRadius={18}
    style={[{ margin: spacing.m }, fullHeight && { flex: 1 }]}
  >
    <View style={{ gap: spacing.m }}>
      {title && <HeaderText4 textAlign="center">{title}</HeaderText4>}
      {icon && (
        <View style={{ alignItems: 'center' }}>
          <IconOrElement icon={icon} variant={iconVariant} size={128} />
        </View>
      )}
      <BodyText3 semanticColor="onBackground" textAlign={textAlign}>
        {children}
      </BodyText3>
    </View>
    <Spacer height={fullHeight ? undefined : 'l'} />
    {buttonText && (
      <Button variant="primary" size="medium" onPress={onButtonPress}>
        {buttonText}
      </Button>
    )}
  </MaterialCard>
)
