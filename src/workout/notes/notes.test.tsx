/*
 * Draws the editor with a fake navigation and a fake save, then presses Save three times to check
 * that only success closes it.
 */
import { NavigationContext } from '@react-navigation/native'
import { Provider } from 'react-redux'
import { expect, test, vi } from 'vitest'
import { Store } from '#/state/store'
import { draw, press } from '#/ui/testing/draw'
import { NotesEditor } from './NotesEditor'

test('notes that could not be saved stay on the screen, which closes once they are', async () => {
  const onSave = vi.fn<(text: string) => Promise<boolean>>()
  // One answer for each press: an error, a plain refusal, then success. The first two must have
  // the same effect.
  onSave.mockRejectedValueOnce(new Error('no room')).mockResolvedValueOnce(false).mockResolvedValueOnce(true)
  const navigation = { goBack: vi.fn(), isFocused: () => true }
  await draw(
    <Provider store={Store}>
      <NavigationContext value={navigation as never}>
        <NotesEditor title="Notes" placeholder="" text="Feet wide" onSave={onSave} />
      </NavigationContext>
    </Provider>,
  )
  await press('button', 'Save')
  await press('button', 'Save')
  expect(navigation.goBack).not.toHaveBeenCalled()
  expect(document.querySelector('textarea')?.value).toBe('Feet wide')
  await press('button', 'Save')
  expect(navigation.goBack).toHaveBeenCalledOnce()
  // Each try sends the full text again, so nothing was lost after a failure.
  expect(onSave.mock.calls).toEqual([['Feet wide'], ['Feet wide'], ['Feet wide']])
})
