import { useEffect } from 'react'
import type { WhereFilterOp } from '#/state/firebase/client'
import type { MirroredData, PartialCollections, PartName } from '#/state/mirror/documents'
import { mirror, useTypedSelector } from '#/state/store'

type Filter = readonly [field: string, op: WhereFilterOp, value: string | number]

/**
 * Some documents of one of the signed-in user's collections, by id, while the caller is shown. Everyone who asks for the
 * same ones shares a listener. Undefined until they have arrived, and without a path.
 */
export function useUserDocuments<Path extends string & keyof PartialCollections>(
  path: Path | undefined,
  [field, op, value]: Filter,
): MirroredData[PartName<Path>] {
  const uid = useTypedSelector(({ firebase }) => firebase.auth.uid)
  const collection = uid && path && (`users/${uid}/${path}` as const)
  // A range that moves with the days keeps its name: the device saves what an app that was killed had listened to.
  const name = collection && (`${collection}?${field}${op === '==' ? value : ''}` as const)
  useEffect(
    () =>
      collection && name
        ? mirror.listen({ path: collection, storeAs: name, where: [[field, op, value]] })
        : undefined,
    [collection, name, field, op, value],
  )
  return useTypedSelector(({ firestore }) => (name ? firestore.data[name] : undefined))
}
