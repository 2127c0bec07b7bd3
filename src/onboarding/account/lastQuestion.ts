import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { navigationRef } from '#/navigation/openScreen'
import { logError } from '#/state/errors'
import { deviceStorage } from '#/state/platform/deviceStorage'
import { persistor, Store } from '#/state/store'

const KEY = 'openQuestions'

interface OpenQuestions {
  uid: string | undefined
  /** From the first one to the one that shows. */
  screens: string[]
}

/** As the device remembers them: right after the start the sign-in service has yet to name them. */
const findLifter = () => Store.getState().firebase.auth.uid

/** Nobody may find themselves behind an answer that the device hasn't kept, so the answers come first. */
async function keep(screens: string[]): Promise<void> {
  await persistor.flush()
  if (screens.at(-1)?.startsWith('Summary')) await deviceStorage.removeItem(KEY)
  else
    await deviceStorage.setItem(KEY, JSON.stringify({ uid: findLifter(), screens } satisfies OpenQuestions))
}

async function reopen(): Promise<boolean> {
  const { uid, screens } = JSON.parse((await deviceStorage.getItem(KEY)) ?? '{}') as Partial<OpenQuestions>
  if (!screens || uid !== findLifter()) return false
  // From the root, which a browser's history takes for the same page and not for a further one.
  const routes = screens.map(name => ({ name }))
  navigationRef.resetRoot({ routes: [{ name: 'QuestionnaireStack', state: { routes } }] })
  return true
}

const hasAnswers = () => Store.getState().signUp.userBioData.genderIndex !== null // the first question of all

/**
 * For the first screen of the questions, which lies under all others: after a restart of the app the lifter goes on
 * where they were. Returns whether that is still being looked up.
 */
export function useLastQuestion(): boolean {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const [isLookedUp, setLookedUp] = useState(() => hasAnswers() && navigation.getState().routes.length === 1)

  useEffect(() => {
    if (!isLookedUp) return
    void reopen()
      .catch(logError)
      .then(isOpen => isOpen || setLookedUp(false))
  }, [isLookedUp])
  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        if (state.routes.length > 1) keep(state.routes.map(({ name }) => name)).catch(logError)
      }),
    [navigation],
  )
  return isLookedUp
}
