/** Apart from the client, so that restoring a document doesn't start it. */
export { Timestamp } from '@react-native-firebase/firestore'
