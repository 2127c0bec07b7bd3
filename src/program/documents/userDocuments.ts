import { useEffect } from 'react'
import type { WhereFilterOp } from '#/state/firebase/client'
import type { MirroredData, PartialCollections, PartName } from '#/state/mirror/documents'
import type { MirrorQuery } from '#/state/mirror/listeners'
import { mirror, useTypedSelector, type RootState } from '#/state/store'

type Filter = readonly [field: string, op: WhereFilterOp, value: string | number]

// A range that moves with the days keeps its name: the device saves what an app that was killed had listened to.
const nameOf = <Path extends string>(uid: string, path: Path, [field, op, value]: Filter) =>
  `users/${uid}/${path}?${field}${op === '==' ? value : ''}` as const

/** What a screen that shows `useUserDocuments` has brought into the store. */
export function selectUserDocuments<Path extends string & keyof PartialCollections>(
  { firebase, firestore }: RootState,
  path: Path,
  filter: Filter,
): MirroredData[PartName<Path>] {
  return firestore.data[nameOf(firebase.auth.uid ?? '', path, filter)]
}

/**
 * Some documents of one of the signed-in user's collections, by id, while the caller is shown. Everyone who asks for the
 * same ones shares a listener. Undefined until they have arrived, and without a path.
 */
export function useUserDocuments<Path extends string & keyof PartialCollections>(
  path: Path | undefined,
  filter: Filter,
): MirroredData[PartName<Path>] {
  const [field, op, value] = filter
  const uid = useTypedSelector(({ firebase }) => firebase.auth.uid)
  const collection = uid && path && (`users/${uid}/${path}` as const)
  const name = uid && path && nameOf(uid, path, filter)
  useEffect(
    () =>
      collection && name
        ? mirror.listen({ path: collection, storeAs: name, where: [[field, op, value]] })
        : undefined,
    [collection, name, field, op, value],
  )
  return useTypedSelector(({ firestore }) => (name ? firestore.data[name] : undefined))
}

/** Which of a collection's documents are asked for. A constant, so that the listener stays. */
export interface UserQuery extends Pick<MirrorQuery, 'where' | 'orderBy' | 'limit'> {
  /** Different for every query of a collection. */
  name: string
}

const nameOfQuery = <Path extends string>(uid: string | undefined, path: Path, { name }: UserQuery) =>
  `users/${uid}/${path}?${name}` as const

/** What a screen that shows `useUserQuery` has brought into the store. */
export function selectUserQuery<Path extends string & keyof PartialCollections>(
  { firebase, firestore }: RootState,
  path: Path,
  query: UserQuery,
): MirroredData[PartName<Path>] {
  return firestore.data[nameOfQuery(firebase.auth.uid, path, query)]
}

/** Like `useUserDocuments`, for questions that one condition can't ask. */
export function useUserQuery<Path extends string & keyof PartialCollections>(
  path: Path,
  query: UserQuery,
): {
  documents: MirroredData[PartName<Path>]
  /** False while only the device has answered, which may lack documents. */
  isConfirmed: boolean
} {
  const uid = useTypedSelector(({ firebase }) => firebase.auth.uid)
  const name = nameOfQuery(uid, path, query)
  useEffect(() => {
    const { name: _name, ...question } = query
    return uid ? mirror.listen({ path: `users/${uid}/${path}`, storeAs: name, ...question }) : undefined
  }, [uid, path, name, query])
  const documents = useTypedSelector(state => selectUserQuery(state, path, query))
  const isConfirmed = useTypedSelector(({ firestore }) => !!firestore.answered[name])
  return { documents, isConfirmed }
}
