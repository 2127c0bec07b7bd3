import { keepLastSession } from '#/state/lastSession'
import { onAction, Store, type RootState } from '#/state/store'
import { selectRootRoute } from '../gate'

const keep = (state: RootState) =>
  keepLastSession(selectRootRoute(state) === 'AfterAuthStack' ? state.firebase : null)

/** Whoever has their tabs now gets them at once when the app starts again. */
export function followSession() {
  keep(Store.getState())
  return onAction({
    predicate: (_, now, before) => now.firebase !== before.firebase,
    effect: (_, { getState }) => keep(getState()),
  })
}
