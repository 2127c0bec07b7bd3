import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { Store } from '#/state/store'
import { draw, press, write } from '#/ui/testing/draw'
import { FreshStartDialog } from './resetDialogs'

test('the questions of a fresh start end in a new program', async () => {
  await draw(
    <Provider store={Store}>
      <FreshStartDialog isVisible onClose={() => {}} />
    </Provider>,
  )
  await press('button', 'New Program')
  await write('Confirmation', 'Overwrite')
  await press('button', 'New Program')
  expect(Store.getState().signUp.navigationFlow).toBe('Fresh Start') // by which the last question knows
})
