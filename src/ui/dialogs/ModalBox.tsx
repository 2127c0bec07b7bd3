import type { ReactNode } from 'react'
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

interface ModalBoxProps {
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A box in the middle of a modal window, above the keyboard. With large text on a small phone it scrolls. */
export const ModalBox = ({ style, contentStyle, children }: ModalBoxProps) => (
  // Android makes the window itself smaller.
  <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : undefined} style={styles.centre}>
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
  </KeyboardAvoidingView>
)

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  box: { flexShrink: 1 },
  scroller: { flexGrow: 0 },
})
