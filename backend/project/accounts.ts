import type { Firestore } from 'firebase-admin/firestore'
import { getFunctions } from 'firebase-admin/functions'
import { runWith } from 'firebase-functions/v1'

// A deleted account takes its documents along, also when it is deleted in the project's console.

const LATE_WRITES_END = 65 * 60 // seconds: another phone's login is good for up to an hour after the deletion

export function createDeletions(firestore: Firestore, region: string) {
  const deleteTree = (uid: string) => firestore.recursiveDelete(firestore.doc(`users/${uid}`))
  // Tried again until it has worked: nobody else would notice.
  const { auth } = runWith({ failurePolicy: true, timeoutSeconds: 540 }).region(region)
  const { tasks } = runWith({ timeoutSeconds: 540 }).region(region)
  return {
    deleteDocuments: auth.user().onDelete(async ({ uid }) => {
      await deleteTree(uid)
      await getFunctions()
        .taskQueue(`locations/${region}/functions/accounts-deleteLateDocuments`)
        .enqueue({ uid }, { scheduleDelaySeconds: LATE_WRITES_END })
    }),

    /** Sets that were still waiting on another phone. */
    deleteLateDocuments: tasks
      .taskQueue({
        retryConfig: { maxAttempts: 100, minBackoffSeconds: 60 },
        invoker: `${process.env.GCLOUD_PROJECT}@appspot.gserviceaccount.com`, // what the function above runs as
      })
      .onDispatch(({ uid }: { uid: string }) => deleteTree(uid)),
  }
}
