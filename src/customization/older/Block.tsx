import { View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { Footer } from '#/ui/layout/Footer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { AccessoriesSection } from './accessories/AccessoriesSection'
import { BottomSection } from './BottomSection'
import { LiftTypeButtonGroup } from './graphs/LiftTypeButtonGroup'
import { MainLiftsGraphSection } from './graphs/MainLiftsGraphSection'
import { useLiftTypeContext } from './LiftTypeProvider'

/** Shapes one kind of block. The week stays in sight while the lift's settings below it scroll. */
export function Block() {
  const { colors } = useAppTheme()
  const { isMainLiftExpanded } = useLiftTypeContext()
  return (
    <MaterialScrollContainer padding="none" stickyHeaderIndices={isMainLiftExpanded ? [1] : []}>
      <View style={{ padding: spacing.m, paddingBottom: 0 }}>
        <LiftTypeButtonGroup />
      </View>
      <View style={{ padding: spacing.m, backgroundColor: colors.bgSecondary }}>
        <MainLiftsGraphSection />
      </View>
      <View style={{ paddingHorizontal: spacing.m }}>
        {isMainLiftExpanded ? <BottomSection /> : <AccessoriesSection />}
      </View>
      <Footer />
    </MaterialScrollContainer>
  )
}
