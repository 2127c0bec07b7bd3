import { NavigationContext } from '@react-navigation/native'
import { act, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import type { StatusBarProps } from 'react-native'
import { beforeEach, expect, test, vi } from 'vitest'
import { setSafeAreaInsets } from '#/state/slices/layout'
import { Store } from '#/state/store'
import { Header } from '../headers/Header'
import { ModalScreenHeader } from '../headers/ModalScreenHeader'
import { draw } from '../testing/draw'
import { MaterialLoadingOverlay } from '../layout/MaterialLoadingOverlay'
import { ModalLayer } from './ModalLayer'
import { ModalCard, StatusBarText } from './statusBar'
import { useBackButton } from './useBackButton'

const phone = vi.hoisted(() => ({ OS: 'web', backHandlers: [] as (() => boolean)[] }))

vi.mock('react-native', async importOriginal => {
  const web = await importOriginal<typeof import('react-native')>()
  return {
    ...web,
    Platform: Object.defineProperty({ ...web.Platform }, 'OS', { get: () => phone.OS }),
    BackHandler: {
      addEventListener(_event: string, handler: () => boolean) {
        phone.backHandlers.push(handler)
        return { remove: () => phone.backHandlers.splice(phone.backHandlers.indexOf(handler), 1) }
      },
    },
    StatusBar: ({ barStyle }: StatusBarProps) => <i data-status-bar={barStyle} />,
  }
})

beforeEach(() => void (phone.backHandlers.length = 0))

/** A screen that others can cover. */
function createScreen() {
  const listeners = new Set<() => void>()
  let isFocused = true
  const navigation = {
    isFocused: () => isFocused,
    addListener(_event: string, listener: () => void) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
  }
  return {
    Screen: ({ children }: { children: ReactNode }) => (
      <NavigationContext value={navigation as never}>{children}</NavigationContext>
    ),
    show: (isShown: boolean) =>
      act(async () => {
        isFocused = isShown
        listeners.forEach(listener => listener())
      }),
  }
}

test("Android's back button closes a sheet, then the step under it, and leaves alone what another screen covers", async () => {
  phone.OS = 'android'
  const answers: string[] = []
  const answer = (name: string) => () => void answers.push(name)
  const pressBack = () => phone.backHandlers.findLast(handler => handler()) ?? answers.push('screen')
  const Step = () => {
    useBackButton(true, answer('step'))
    return null
  }
  const { Screen, show } = createScreen()
  const page = (sheet?: ReactNode) => (
    <Screen>
      <Step />
      {sheet}
    </Screen>
  )
  const redraw = await draw(page())
  await redraw(page(<ModalLayer onClose={answer('sheet')} />))
  pressBack()
  await redraw(page())
  pressBack()
  await show(false)
  pressBack()
  await show(true)
  pressBack()
  expect(answers).toEqual(['sheet', 'step', 'screen', 'step'])
})

test("Android's back button leaves no screen while a loading overlay covers it", async () => {
  phone.OS = 'android'
  let left = 0
  phone.backHandlers.push(() => ++left > 0)
  const pressBack = () => phone.backHandlers.findLast(handler => handler())
  const redraw = await draw(<MaterialLoadingOverlay />)
  pressBack()
  expect(left).toBe(0)
  await redraw(<i />)
  pressBack()
  expect(left).toBe(1)
})

test.each([
  ['android', 'dark-content'],
  ['ios', 'light-content'],
])(
  'on %s clock and battery stand out from the page that shows, or from what is above its card',
  async (system, inCard) => {
    phone.OS = system
    const text = () => document.querySelector<HTMLElement>('[data-status-bar]')?.dataset.statusBar
    const { Screen, show } = createScreen()
    const page = <StatusBarText isLight={false} />
    const redraw = await draw(<Screen>{page}</Screen>)
    expect(text()).toBe('dark-content')
    await show(false)
    expect(text()).toBeUndefined()
    await show(true)
    await redraw(
      <Screen>
        <ModalCard>{page}</ModalCard>
      </Screen>,
    )
    expect(text()).toBe(inCard)
  },
)

test.each([
  ['android', 50],
  ['ios', 0],
])(
  'headers of a modal screen on %s leave %i for the status bar, and the whole of it elsewhere',
  async (system, room) => {
    phone.OS = system
    Store.dispatch(setSafeAreaInsets({ top: 50, bottom: 0, left: 0, right: 0 }))
    const heightOf = () => document.querySelector<HTMLElement>('main [style*="height:"]')?.style.height
    const { Screen } = createScreen()
    const page = (header: ReactNode) => (
      <Provider store={Store}>
        <Screen>{header}</Screen>
      </Provider>
    )
    const redraw = await draw(null)
    for (const AnyHeader of [Header, ModalScreenHeader]) {
      const header = <AnyHeader title="Manual Entry" />
      await redraw(page(header))
      expect(heightOf()).toBe('50px')
      await redraw(page(<ModalCard>{header}</ModalCard>))
      expect(heightOf()).toBe(`${room}px`)
    }
  },
)
