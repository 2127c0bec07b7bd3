/*
 * Puts the development tools on one scrolling page and picks them by the store's user id: the
 * sign-up form without one, the profile and program tools with one. Signing up or out therefore
 * needs no navigation; the page follows the store. The hidden screens can replace the whole page
 * by the app itself, with an element of theirs after it.
 */
import { useState, type ReactElement } from 'react'
import { createUser } from '#/program/account/accounts'
import { useSignOut } from '#/program/account/signOut'
import { isErrorMessage } from '#/state/errors'
import { setDoc } from '#/state/firebase/client'
import { currentUserDocRef, useProfile } from '#/state/profile'
import { settleWrite } from '#/state/settleWrite'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { BodyText1, HeaderText2 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Input } from '#/ui/inputs/Input'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { Barcodes } from './Barcodes'
import { HiddenScreens } from './HiddenScreens'
import { OpenDay } from './OpenDay'
import { WeekList } from './WeekList'

/**
 * For development, at /development: drives accounts, the profile, the open training day and a week by hand, opens what no
 * button of the app does, and shows codes to scan.
 */
export default function DevelopmentScreen({ app }: { app: ReactElement }) {
  const uid = useTypedSelector(state => state.firebase.auth.uid)
  // Once an element is set, nothing here clears it: the tools come back when this screen is
  // mounted anew. The app is rendered from that moment on, not behind the tools.
  const [overApp, leaveFor] = useState<ReactElement>()
  if (overApp)
    return (
      <>
        {app}
        {overApp}
      </>
    )
  return (
    <MainContainer>
      <MaterialScrollContainer gap="m">
        {uid ? (
          <>
            <Profile />
            <HiddenScreens leaveFor={leaveFor} />
            <OpenDay />
            <WeekList />
          </>
        ) : (
          <SignUp />
        )}
        <Barcodes />
      </MaterialScrollContainer>
    </MainContainer>
  )
}

function SignUp() {
  const dispatch = useAppDispatch()
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [problem, setProblem] = useState('')
  // Only a failure is handled here. Success shows itself through the user id in the store, which
  // swaps this form for the profile.
  async function signUp() {
    const result = await dispatch(createUser({ email, password }))
    if (isErrorMessage(result)) setProblem(result.message)
  }
  return (
    <>
      <HeaderText2>Tovrin</HeaderText2>
      <Input title="Email" value={email} onChangeText={setEmail} />
      <Input title="Password" value={password} onChangeText={setPassword} secureTextEntry />
      <Button variant="primary" size="medium" onPress={() => void signUp()}>
        Sign up
      </Button>
      <BodyText1>{problem}</BodyText1>
    </>
  )
}

function Profile() {
  const signOut = useSignOut()
  const { name } = useProfile()
  const isLoaded = useTypedSelector(state => state.firebase.profile.isLoaded)
  const email = useTypedSelector(state => state.firebase.auth.email)
  const [text, setText] = useState('')
  const [state, setState] = useState('')
  // Merging leaves the document's other fields as they are. The same handler goes to `settleWrite`
  // and to `then`, so an error that is reported through the callback and one that rejects the
  // promise both end up as text under the button.
  async function save() {
    const ref = currentUserDocRef()
    const failed = (error: unknown) => setState(String(error))
    await settleWrite(setDoc(ref, { name: text }, { merge: true }), ref, failed).then(
      () => setState('Saved on this device'),
      failed,
    )
  }
  // The heading falls back only for a missing name; an empty string would be shown as it is. The
  // input starts empty and isn't filled with the current name.
  return (
    <>
      <HeaderText2>{isLoaded ? (name ?? 'No name yet') : 'Loading...'}</HeaderText2>
      <BodyText1>{email}</BodyText1>
      <Input title="Name" value={text} onChangeText={setText} />
      <Button variant="primary" size="medium" onPress={() => void save()}>
        Save
      </Button>
      <BodyText1>{state}</BodyText1>
      <Button variant="secondary" size="medium" onPress={() => void signOut()}>
        Sign out
      </Button>
    </>
  )
}
