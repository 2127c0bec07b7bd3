import { StyleSheet, View, type DimensionValue } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { Header } from '#/ui/headers/Header'
import { FlowProgress } from './FlowProgress'

interface EndOfWeekHeaderProps {
  onBackPress: () => void
  /** The filled part of the bar, such as "40%". */
  progress: DimensionValue
}

/** The way back from a page of a flow, and how far the lifter has come. */
export const EndOfWeekHeader = ({ onBackPress, progress }: EndOfWeekHeaderProps) => (
  <View>
    <Header
      leftContentPadding={false}
      leftComponent={<BackButtonWithText leftIconSemanticColor="onSurface" onPress={onBackPress} />}
    />
    <View style={styles.bar}>
      <FlowProgress progress={progress} />
    </View>
  </View>
)

const styles = StyleSheet.create({ bar: { paddingHorizontal: spacing.m } })
