/*
 * Hosts the app's lasting subscriptions and start-up work in components that return null, so
 * React's effects start and stop them. The safe area is followed from the first render, while the
 * rest mounts only after the store is restored. Several wait further for a confirmed user and run
 * again when that user changes. Results go to the store, not to children.
 */
import { useEffect, useLayoutEffect } from 'react'
import { AppState } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { shallowEqual } from 'react-redux'
import { storeKeptSets } from '#/program/day/logSet'
import { createBlockPreferencesIfNotExists } from '#/program/slots/blockPreferences'
import { logError } from '#/state/errors'
import { services } from '#/state/services'
import { addInitializer, removeInitializer } from '#/state/slices/initializers'
import { setSafeAreaInsets } from '#/state/slices/layout'
import { startSessionLater } from '#/state/startSession'
import { mirror, Store, useAppDispatch, useIsRestored, useTypedSelector } from '#/state/store'
import { followTimer } from '#/workout/timer/followTimer'
import { followCheckIns } from './followCheckIns'
import { followInitializers } from './followInitializers'
import { followSession } from './followSession'
import { useConfirmedUid } from '#/state/useConfirmedUid'
import { useUserInit } from './useUserInit'
import { useWaitingCheckin } from './useWaitingCheckin'
import { useWorkoutSetup } from './useWorkoutSetup'

/** Work that goes on as long as the app runs. Nothing here draws anything. */
export const Initializers = () => (
  <>
    <SafeAreaInitializer />
    {useIsRestored() && <RestoredInitializers />}
  </>
)

const RestoredInitializers = () => (
  <>
    <SessionInitializer />
    <AppStateInitializer />
    <UserInitializer />
    <WorkoutInitializer />
    <AllExercisesInitializer />
    <BlockPreferencesInitializer />
  </>
)

function SessionInitializer() {
  // The effects start in the order in which they stand, and what a function returns serves as its
  // cleanup on unmount. The empty lists keep a new render from starting them again.
  useEffect(startSessionLater, [])
  useEffect(followCheckIns, [])
  useEffect(followInitializers, [])
  useEffect(followSession, [])
  useEffect(followTimer, [])
  return null
}

/** A message of the support chat may have brought the user back. */
function AppStateInitializer() {
  useEffect(() => {
    // Keeps the previous state, so that only a change into 'active' counts: 'background' to
    // 'active' does, but an app that starts out active has not come back. It is updated before the
    // early return, or the next change would be compared with an outdated state.
    let last = AppState.currentState
    const subscription = AppState.addEventListener('change', next => {
      const isBack = last !== 'active' && next === 'active'
      last = next
      if (!isBack || !Store.getState().firebase.auth.uid) return
      services.supportChat
        .handlePushMessage()
        .catch((error: unknown) => logError(error, 'support chat message'))
    })
    return () => subscription.remove()
  }, [])
  return null
}

function UserInitializer() {
  useUserInit()
  useWaitingCheckin()
  return null
}

function SafeAreaInitializer() {
  const dispatch = useAppDispatch()
  const { left, right, top, bottom } = useSafeAreaInsets()
  const known = useTypedSelector(state => state.safeAreaInsets)
  // Before the first picture, so that no header jumps.
  useLayoutEffect(() => {
    // A new object on each run, hence the comparison by content. The dispatch changes `known`,
    // which runs the effect again; the insets are equal then, and it stops.
    const insets = { left, right, top, bottom }
    if (!shallowEqual(insets, known)) dispatch(setSafeAreaInsets(insets))
  }, [dispatch, left, right, top, bottom, known])
  return null
}

function WorkoutInitializer() {
  useWorkoutSetup()
  const uid = useConfirmedUid()
  // `void` discards the result of the dispatch, since an effect may return only a cleanup
  // function. Without a uid nothing is stored, and another uid runs it again.
  useEffect(() => void (uid && Store.dispatch(storeKeptSets())), [uid])
  return null
}

function AllExercisesInitializer() {
  const uid = useConfirmedUid()
  // What `listen` returns is the cleanup: when the uid changes or goes away, React ends the old
  // listener before it starts one on the new user's path.
  useEffect(
    () => (uid ? mirror.listen({ path: `users/${uid}/exercises`, storeAs: 'allExercises' }) : undefined),
    [uid],
  )
  return null
}

function BlockPreferencesInitializer() {
  const dispatch = useAppDispatch()
  const isConfirmed = useTypedSelector(state => state.firebase.isConfirmed)
  useEffect(() => {
    if (!isConfirmed) return
    // Announced before the work starts and withdrawn in `finally`, so a failure does not leave the
    // entry behind either.
    dispatch(addInitializer('BlockPreferencesInitializer'))
    void createBlockPreferencesIfNotExists().finally(() =>
      dispatch(removeInitializer('BlockPreferencesInitializer')),
    )
  }, [dispatch, isConfirmed])
  return null
}
