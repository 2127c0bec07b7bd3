import { StyleSheet } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { HeadlineText } from '#/theme/Text'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { Row } from '#/ui/layout/Row'

interface WeightTitleProps {
  /** Goes back one screen by default. */
  onClose?: () => void
  children: string
}

/** A scale, a title and a cross. */
export const WeightTitle = ({ onClose, children }: WeightTitleProps) => (
  <Row alignSelf="stretch">
    <SvgIcon type="scale-1" />
    <HeadlineText role="heading" style={styles.text}>
      {children}
    </HeadlineText>
    <CloseButton onPress={onClose} />
  </Row>
)

const styles = StyleSheet.create({ text: { flex: 1 } })
