import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Bars in one track, the later over the earlier: give the shortest last. */
export const StackedHorizontalBars = ({ children }: { children?: ReactNode }) => (
  <View style={styles.track}>
    {Children.map(children, bar => (
      <View style={StyleSheet.absoluteFill}>{bar}</View>
    ))}
  </View>
)

const styles = StyleSheet.create({ track: { width: '100%', height: 5 } })
