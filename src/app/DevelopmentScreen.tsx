/*
 * Offers a bare sign-up form to a signed-out user, and to a signed-in one a form that shows and
 * saves the profile's name. The uid in the store decides between the two, so neither form
 * navigates: signing up or out changes the authentication, and the screen follows once the store
 * does. Buttons run their work through `Action`, which logs whatever a handler doesn't catch.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native'
import { logError } from '#/state/errors'
import { auth, createUserWithEmailAndPassword, setDoc, signOut } from '#/state/firebase/client'
import { currentUserDocRef, useProfile } from '#/state/profile'
import { settleWrite } from '#/state/settleWrite'
import { useTypedSelector } from '#/state/store'

/** For development: drives sign-in, the profile's document and its live copy by hand. */
export function DevelopmentScreen() {
  // Swapping the forms unmounts the old one, and its typed text and messages go with it.
  const uid = useTypedSelector(state => state.firebase.auth.uid)
  return <View style={styles.screen}>{uid ? <Profile /> : <SignUp />}</View>
}

function SignUp() {
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [problem, setProblem] = useState('')
  async function signUp() {
    try {
      await createUserWithEmailAndPassword(auth, email, password)
    } catch (error) {
      // Caught here to be shown under the form, so a failed sign-up doesn't reach the logging in
      // `Action`.
      setProblem(String(error))
    }
  }
  return (
    <>
      <Text style={styles.title}>Tovrin</Text>
      <TextInput style={styles.field} placeholder="Email" value={email} onChangeText={setEmail} />
      <TextInput
        style={styles.field}
        placeholder="Password"
        value={password}
        onChangeText={setPassword}
        secureTextEntry
      />
      <Action label="Sign up" onPress={signUp} />
      <Text>{problem}</Text>
    </>
  )
}

function Profile() {
  // The cast adds a flag that the hook's type lacks. Left undefined it counts as not loaded, which
  // keeps 'Loading...' apart from a loaded profile without a name.
  const { name, isLoaded } = useProfile() as ReturnType<typeof useProfile> & { isLoaded?: boolean }
  const email = useTypedSelector(state => state.firebase.auth.email)
  const [text, setText] = useState('')
  const [state, setState] = useState('')
  async function save() {
    const ref = currentUserDocRef()
    // Merging changes the name alone; without it `setDoc` would replace the whole document.
    await settleWrite(setDoc(ref, { name: text }, { merge: true }), ref, error => setState(String(error)))
    setState('Saved on this device')
  }
  return (
    <>
      <Text style={styles.title}>{isLoaded ? (name ?? 'No name yet') : 'Loading...'}</Text>
      <Text>{email}</Text>
      <TextInput style={styles.field} placeholder="Name" value={text} onChangeText={setText} />
      <Action label="Save" onPress={save} />
      <Action label="Sign out" onPress={() => signOut(auth)} />
      <Text>{state}</Text>
    </>
  )
}

/**
 * `onPress` has to return a promise, as the rejection is caught on it. An async handler also turns
 * a throw of its own into such a rejection.
 */
function Action({ label, onPress }: { label: string; onPress: () => Promise<void> }) {
  return (
    <Pressable role="button" style={styles.button} onPress={() => void onPress().catch(logError)}>
      <Text style={styles.buttonText}>{label}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', gap: 12, padding: 24, backgroundColor: '#fff' },
  title: { fontSize: 28, fontWeight: '600' },
  field: { borderWidth: 1, borderColor: '#999', borderRadius: 8, padding: 12, fontSize: 16 },
  button: { backgroundColor: '#23303d', borderRadius: 8, padding: 14, alignItems: 'center' },
  buttonText: { color: '#fff', fontSize: 16, fontWeight: '600' },
})
