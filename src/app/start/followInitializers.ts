import { hideLoading } from '#/state/slices/globalUI'
import { resetInitializers } from '#/state/slices/initializers'
import { onAction } from '#/state/store'

/**
 * Takes the loading overlay away when the last initializer has finished. Not when the user already has their screens:
 * then the overlay belongs to something that they have started there.
 */
export const followInitializers = () =>
  onAction({
    predicate: (_, { initializerLoadingHandler: { initializationStarted, initializers } }) =>
      initializationStarted && initializers.size === 0,
    effect: (_, { dispatch, getState }) => {
      dispatch(resetInitializers())
      if (!getState().firebase.isSetUp) dispatch(hideLoading())
    },
  })
