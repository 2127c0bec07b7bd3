import { lazy, Suspense, useState, type ComponentType } from 'react'
import { Platform, StyleSheet } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useClosedForGood } from '#/navigation/useClosedForGood'
import { logError } from '#/state/errors'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { firstPage } from './firstPage'

/** A screen's file exports it by default. */
export type LoadScreen<Props> = () => Promise<{ default: ComponentType<Props> }>

const RETRIES = 20
const pause = () => new Promise(resolve => setTimeout(resolve, 3000))

/** In a browser the code comes over the network, which may be gone for a while. */
async function loadPatiently<Module>(load: () => Promise<Module>, retries = RETRIES): Promise<Module> {
  try {
    return await load()
  } catch (error) {
    if (!retries) throw error
    logError(error, 'load screen')
    await pause()
    return loadPatiently(load, retries - 1)
  }
}

/** In a browser the code of all screens comes behind the first page, one after the other, so that they open without connection. */
let screensBefore: Promise<unknown> = firstPage

/** Most screens are there before anybody could read a sign of loading. */
const EmptyScreen = () => (
  <MainContainer>
    <Animated.View entering={FadeIn.delay(400)} style={StyleSheet.absoluteFill}>
      <MaterialActivityIndicator />
    </Animated.View>
  </MainContainer>
)

/**
 * A screen whose code isn't part of the start.
 * @param loading shows until the code is there
 */
export function lazyScreen<Props extends object>(load: LoadScreen<Props>, loading = <EmptyScreen />) {
  let loaded: ComponentType<Props> | undefined
  const keep = async () => {
    const screen = await load()
    loaded = screen.default
    return screen
  }
  // Phones have all of it.
  if (Platform.OS === 'web') screensBefore = screensBefore.then(() => loadPatiently(keep)).catch(logError)
  const Lazy = lazy(() => loadPatiently(keep))

  function Screen(props: Props) {
    // What was loaded ahead shows at once: a lazy component would begin with the loading page all the same.
    const [Loaded] = useState<ComponentType<Props>>(() => loaded ?? Lazy)
    if (useClosedForGood()) return null
    // It waits alone: a page that was hidden with it, and came back at once, would break reanimated's list of animations.
    return (
      <Suspense fallback={loading}>
        <Loaded {...props} />
      </Suspense>
    )
  }
  return Object.assign(Screen, {
    load: () => loadPatiently(keep),
    /** For a screen that comes next: loads its code as soon as the first page is there. */
    loadAhead: () => void firstPage.then(() => loadPatiently(keep)).catch(logError),
  })
}
