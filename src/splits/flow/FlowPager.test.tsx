import { useReducer } from 'react'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { setNavigationFlow } from '#/state/slices/signUp'
import { Store, useTypedSelector, type RootState } from '#/state/store'
import { controls, draw, press } from '#/ui/testing/draw'
import { FlowPager } from './FlowPager'
import type { FlowPage } from './pages'

const selectFlow = ({ signUp }: RootState) => signUp.navigationFlow

/** Looks at the store, and is drawn anew when it is pressed. */
function Page() {
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  const flow = useTypedSelector(selectFlow)
  return (
    <button role="button" onClick={redraw}>
      {flow ?? 'None'}
    </button>
  )
}
const page = <Page />

const show = (activePage: FlowPage) => (
  <Provider store={Store}>
    <FlowPager
      pages={['Summary', 'Planning']}
      activePage={activePage}
      renderPage={each => each === 'Summary' && page}
    />
  </Provider>
)

test('a page shows what has changed in the store while it was hidden', async () => {
  const redraw = await draw(show('Summary'))
  await press('button', 'None')
  await redraw(show('Planning'))
  Store.dispatch(setNavigationFlow({ navigationFlow: 'Onboarding' }))
  await redraw(show('Summary'))
  expect(controls('button', 'Onboarding')).toHaveLength(1)
})
