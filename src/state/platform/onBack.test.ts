/*
 * Presses a fake Android back button, whose handlers sit in one array, and checks that layers
 * close from the top down whether the navigation registers before or after `onBack` is loaded.
 */
import { beforeEach, expect, test, vi } from 'vitest'

type Handler = () => boolean
/**
 * Vitest moves `vi.mock` above the imports, so the array its factory uses must be hoisted too.
 */
const handlers = vi.hoisted((): Handler[] => [])

vi.mock('react-native', () => ({
  Platform: { OS: 'android' },
  BackHandler: {
    addEventListener(_event: string, handler: Handler) {
      handlers.push(handler)
      return { remove: () => handlers.splice(handlers.indexOf(handler), 1) }
    },
  },
}))

/** Android asks the latest handler first, and goes on until one has answered. */
const pressBack = () => handlers.findLast(handler => handler())

beforeEach(() => {
  handlers.length = 0
  // Makes the import below evaluate `./onBack` anew for the second case.
  vi.resetModules()
})

test.each(['before', 'after'])(
  'Back closes one layer after the other, and then the screen, when the navigation has started %s them',
  async start => {
    const closed: string[] = []
    const close = (name: string) => () => void closed.push(name)
    // `push` returns the new length, so the comparison is true and the press counts as answered.
    const startNavigation = () => handlers.push(() => closed.push('screen') > 0)

    if (start === 'before') startNavigation()
    const { onBack } = await import('./onBack')
    if (start === 'after') startNavigation()
    const removeSheet = onBack(close('sheet'))
    const removeDialog = onBack(close('dialog'))

    pressBack()
    removeDialog()
    pressBack()
    removeSheet()
    pressBack()
    expect(closed).toEqual(['dialog', 'sheet', 'screen'])
  },
)
