/*
 * Lays out a card with a dimmed icon and title above its content, and a variant with a spinner for
 * the time before data arrives. The loading variant is built from the same card, so the title
 * stays in place when the content comes in.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { LabelLargeText } from '#/theme/Text'
import { Center } from '#/ui/layout/Center'
import { Row } from '#/ui/layout/Row'
import { Card } from '../kit/Card'

interface CardTitleProps {
  icon: IconName
  title: string
}

/**
 * The opacity is on the row, so icon and title fade as one. The title may shrink, which lets a
 * long one wrap instead of pushing out of the row.
 */
export const CardTitle = ({ icon, title }: CardTitleProps) => (
  <Row gap="xss" style={{ opacity: 0.65 }}>
    <SvgIcon type={icon} size={16} semanticColor="onSurfaceVariant" />
    <LabelLargeText semanticColor="onSurfaceVariant" style={{ flexShrink: 1 }}>
      {title}
    </LabelLargeText>
  </Row>
)

interface WellnessCardProps extends CardTitleProps {
  onPress?: () => void
  children?: ReactNode
}

export const WellnessCard = ({ icon, title, onPress, children }: WellnessCardProps) => (
  <Card onPress={onPress}>
    <CardTitle icon={icon} title={title} />
    {children}
  </Card>
)

/** Until the check-ins have arrived. */
export function LoadingCard(title: CardTitleProps) {
  // No press handler is passed on, so there is nothing to open yet. The minimum height keeps the
  // card from collapsing around the spinner.
  const { colors } = useAppTheme()
  return (
    <WellnessCard {...title}>
      <Center style={{ flexGrow: 1, minHeight: 120 }}>
        <ActivityIndicator accessibilityLabel="Loading" color={colors.primary} />
      </Center>
    </WellnessCard>
  )
}
