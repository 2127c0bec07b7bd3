import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { BodyText2 } from '#/theme/Text'
import { Row } from '../layout/Row'

interface MaterialSettingsRowProps {
  left?: ReactElement
  right?: ReactElement
  style?: StyleProp<ViewStyle>
  /** The label, which gives way to what stands on the right. */
  children?: ReactNode
}

export const MaterialSettingsRow = ({ left, right, style, children }: MaterialSettingsRowProps) => (
  <Row justifyContent="space-between" style={style}>
    <Row style={styles.shrinking}>
      {left}
      <BodyText2 numberOfLines={1} style={styles.shrinking}>
        {children}
      </BodyText2>
    </Row>
    <View style={styles.right}>{right}</View>
  </Row>
)

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  right: { maxWidth: '75%' }, // or a long value would leave no room for the label
})
