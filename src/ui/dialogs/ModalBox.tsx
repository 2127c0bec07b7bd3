import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { ClearOfKeyboard } from '../platform/ClearOfKeyboard'

interface ModalBoxProps {
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A box in the middle of a modal window, above the keyboard. With large text on a small phone it scrolls. */
export const ModalBox = ({ style, contentStyle, children }: ModalBoxProps) => (
  <ClearOfKeyboard style={styles.centre}>
    <View style={[styles.box, style]}>
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
        contentContainerStyle={contentStyle}
      >
        {children}
      </ScrollView>
    </View>
  </ClearOfKeyboard>
)

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  box: { flexShrink: 1 },
  scroller: { flexGrow: 0 },
})
