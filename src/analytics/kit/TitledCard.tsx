/*
 * Builds cards under a shared heading of icon and title. TitledCard puts CardTitle above its
 * children in a Card, and LoadingCard reuses it with a spinner, so the heading is already there
 * while the data loads.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { LabelSmallText } from '#/theme/Text'
import { Center } from '#/ui/layout/Center'
import { Row } from '#/ui/layout/Row'
import { Card } from './Card'

interface CardTitleProps {
  icon: IconName
  title: string
}

/**
 * Shrinking lets a long title wrap inside the row instead of running out of the card.
 */
export const CardTitle = ({ icon, title }: CardTitleProps) => (
  <Row gap="xs" style={{ opacity: 0.65 }}>
    <SvgIcon type={icon} size={16} semanticColor="onSurfaceVariant" />
    <LabelSmallText semanticColor="onSurfaceVariant" style={{ flexShrink: 1 }}>
      {title}
    </LabelSmallText>
  </Row>
)

interface TitledCardProps extends CardTitleProps {
  onPress?: () => void
  children?: ReactNode
}

/** A card that says what it is about. */
export const TitledCard = ({ icon, title, onPress, children }: TitledCardProps) => (
  <Card onPress={onPress}>
    <CardTitle icon={icon} title={title} />
    {children}
  </Card>
)

/** Until the lifter's documents have arrived. */
export function LoadingCard(title: CardTitleProps) {
  // It takes the title's props alone and passes no onPress, so a card can't be pressed while it
  // loads.
  const { colors } = useAppTheme()
  return (
    <TitledCard {...title}>
      <Center style={{ flexGrow: 1, minHeight: 120 }}>
        <ActivityIndicator accessibilityLabel="Loading" color={colors.primary} />
      </Center>
    </TitledCard>
  )
}
