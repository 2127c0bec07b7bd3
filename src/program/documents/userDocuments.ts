import { useEffect } from 'react'
import type { WhereFilterOp } from '#/state/firebase/client'
import { mirror, useTypedSelector } from '#/state/store'

type Filter = readonly [field: string, op: WhereFilterOp, value: string | number]

/**
 * Some documents of one of the signed-in user's collections, by id, while the caller is shown. Everyone who asks for the
 * same ones shares a listener. Undefined until they have arrived, and without a path.
 */
export function useUserDocuments<Document extends object>(
  path: string | undefined,
  [field, op, value]: Filter,
): Readonly<Record<string, Document>> | undefined {
  const uid = useTypedSelector(({ firebase }) => firebase.auth.uid)
  const collection = uid && path && `users/${uid}/${path}`
  // A range that moves with the days keeps its name: the device saves what an app that was killed had listened to.
  const name = collection && `${collection}?${field}${op === '==' ? value : ''}`
  useEffect(
    () =>
      collection && name
        ? mirror.listen({ path: collection, storeAs: name, where: [[field, op, value]] })
        : undefined,
    [collection, name, field, op, value],
  )
  const documents = useTypedSelector(({ firestore }) => (name ? firestore.data[name] : undefined))
  return (documents ?? undefined) as Readonly<Record<string, Document>> | undefined
}
