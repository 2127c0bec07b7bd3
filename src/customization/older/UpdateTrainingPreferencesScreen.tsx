/*
 * Puts the three kinds of block into tabs, each holding the same page under its own BlockProvider.
 * The providers for lift type, movement and current volume lie around the tabs, so switching
 * between main lifts and accessories or choosing a lift in one tab holds for the others.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TabBar, TabView } from 'react-native-tab-view'
import type { VolumeBlockType } from '#/model/types'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactText } from '#/theme/fonts'
import { clipped } from '#/ui/layout/clipped'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { outOfReach } from '#/ui/platform/outOfReach'
import { Block } from './Block'
import { BLOCK_NAMES, BlockProvider } from './BlockProvider'
import { LiftTypeProvider, useLiftTypeContext } from './LiftTypeProvider'
import { MovementProvider } from './MovementProvider'
import { CurrentVolumeProvider } from './volume/CurrentVolumeProvider'

const BLOCK_TYPES: VolumeBlockType[] = ['hypertrophy', 'strength', 'peaking']
/**
 * Built once, outside the component, so the route objects keep their identity. The scenes rely on
 * that: a page knows whether it is in front by comparing its route with ROUTES[index] by
 * reference.
 */
const ROUTES = BLOCK_TYPES.map(key => ({ key, title: BLOCK_NAMES[key] }))

/** How a lifter of the older engine shapes the blocks to come. */
export default function UpdateTrainingPreferencesScreen() {
  return (
    <MainContainer>
      <LiftTypeProvider>
        <MovementProvider>
          <CurrentVolumeProvider>
            <CustomizeTrainingTabView />
          </CurrentVolumeProvider>
        </MovementProvider>
      </LiftTypeProvider>
    </MainContainer>
  )
}

function CustomizeTrainingTabView() {
  const { colors } = useAppTheme()
  // Read here as well as in the pages, since it also decides whether the tabs can be swiped. This
  // is why LiftTypeProvider must lie above the tab view.
  const { isMainLiftExpanded } = useLiftTypeContext()
  const [index, setIndex] = useState(0)
  // A page is rendered when its tab is first needed and shows the spinner until then. It stays
  // mounted afterwards, so pages that aren't in front get the outOfReach props.
  return (
    <TabView
      lazy
      style={clipped}
      renderLazyPlaceholder={() => <MaterialActivityIndicator />}
      navigationState={{ index, routes: ROUTES }}
      onIndexChange={setIndex}
      // An accessory is dragged sideways, too.
      swipeEnabled={isMainLiftExpanded}
      renderScene={({ route }) => (
        <View {...(route !== ROUTES[index] && outOfReach)} style={styles.page}>
          <BlockProvider blockType={route.key}>
            <Block />
          </BlockProvider>
        </View>
      )}
      commonOptions={{ labelStyle: styles.label }}
      renderTabBar={props => (
        <TabBar
          {...props}
          activeColor={colors.primary}
          inactiveColor={colors.onSurfaceVariant}
          style={[styles.bar, { borderBottomColor: colors.outlineVariant }]}
          indicatorStyle={{ height: 2, backgroundColor: colors.primary }}
        />
      )}
    />
  )
}

/**
 * Elevation and shadow opacity are zeroed to remove the shadow that the tab bar has by default on
 * Android and iOS; the bottom border marks the edge instead.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { backgroundColor: 'transparent', borderBottomWidth: 1, elevation: 0, shadowOpacity: 0 },
  label: { fontSize: 14, fontFamily: SFCompactText.Semibold600, textAlign: 'center' },
})
