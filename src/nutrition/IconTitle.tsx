import { StyleSheet } from 'react-native'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { HeadlineText } from '#/theme/Text'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { Row } from '#/ui/layout/Row'

interface IconTitleProps {
  icon: IconName
  /** Goes back one screen by default. */
  onClose?: () => void
  children: string
}

/** A title between what it is about and a cross. */
export const IconTitle = ({ icon, onClose, children }: IconTitleProps) => (
  <Row alignSelf="stretch">
    <SvgIcon type={icon} semanticColor="onSurface" />
    <HeadlineText role="heading" style={styles.text}>
      {children}
    </HeadlineText>
    <CloseButton onPress={onClose} />
  </Row>
)

const styles = StyleSheet.create({ text: { flex: 1 } })
