/*
 * Lays out the scrolling page of one block kind, with the switch between main lifts and
 * accessories at the top and the graph of the main lifts below it. The graph stays in both views;
 * the switch, read from the lift type context, just decides which section follows.
 */
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Footer } from '#/ui/layout/Footer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { AccessoriesSection } from './accessories/AccessoriesSection'
import { BottomSection } from './BottomSection'
import { LiftTypeButtonGroup } from './graphs/LiftTypeButtonGroup'
import { MainLiftsGraphSection } from './graphs/MainLiftsGraphSection'
import { useLiftTypeContext } from './LiftTypeProvider'

/** Shapes one kind of block: its week, and under it the settings of a lift. */
export function Block() {
  const { isMainLiftExpanded } = useLiftTypeContext()
  return (
    <MaterialScrollContainer>
      <View style={{ gap: spacing.m }}>
        <LiftTypeButtonGroup />
        <MainLiftsGraphSection />
        {isMainLiftExpanded ? <BottomSection /> : <AccessoriesSection />}
      </View>
      <Footer />
    </MaterialScrollContainer>
  )
}
