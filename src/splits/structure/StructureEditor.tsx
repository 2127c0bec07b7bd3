import { StyleSheet, View } from 'react-native'
import { MovementIndexProvider } from '#/programming/volume/MovementIndexProvider'
import { spacing } from '#/theme/spacing'
import { HeaderText4 } from '#/theme/Text'
import { Footer } from '#/ui/layout/Footer'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { ExerciseSlots } from './ExerciseSlots'
import { MicrocycleProvider } from './MicrocycleProvider'
import { MovementTabbar } from './MovementTabbar'
import { StackedBarGraph } from './StackedBarGraph'

interface StructureEditorProps {
  programName: string
  /** As the legacy screen shows it. */
  isOlder?: boolean
}

/** The week of a stored training split, which changes with every touch. Fills the rest of a page. */
export const StructureEditor = ({ programName, isOlder = false }: StructureEditorProps) => (
  <MovementIndexProvider>
    <View style={styles.tabs}>
      <MovementTabbar />
    </View>
    <MicrocycleProvider key={programName} programName={programName}>
      <ScrollContainer style={styles.page} contentContainerStyle={styles.content}>
        {!isOlder && <HeaderText4 role="heading">Sample Week</HeaderText4>}
        <StackedBarGraph withNewButtons={isOlder} />
        <ExerciseSlots />
        <Footer />
      </ScrollContainer>
    </MicrocycleProvider>
  </MovementIndexProvider>
)

const styles = StyleSheet.create({
  // Keeps what scrolls clear of the tabs.
  tabs: { paddingBottom: spacing.s },
  page: { flex: 1 },
  content: { gap: spacing.m },
})
