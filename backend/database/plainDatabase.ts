/*
 * Lets functions read and write documents as plain objects, under paths relative to the project's
 * root. Reads come straight from the documents in the database; writes are translated to protocol
 * messages and go through its commit like others.
 */
import type { Fields, FunctionDatabase, FunctionWrite } from '../functions/types'
import type { Database } from './database'
import { compareText } from './values'
import { joinPath } from './fieldPaths'
import { fromFields, toFields } from './plainValues'
import type { ValueMap, Write } from './protocol'

/** Where merged fields go: each value that isn't a map, and each empty map. */
const leafPaths = (fields: ValueMap, above: string[] = []): string[] =>
  Object.entries(fields).flatMap(([name, { mapValue }]) => {
    const path = [...above, name]
    const inside = mapValue?.fields ?? {}
    // `{ a: { b: 1, c: {} } }` gives `a.b` and `a.c`. Without a path of its own, the empty map
    // would be missing from the mask.
    return Object.keys(inside).length ? leafPaths(inside, path) : [joinPath(path)]
  })

/** A project's documents as plain values, with every right. */
export function createPlainDatabase(database: Database, project: string): FunctionDatabase {
  const root = `projects/${project}/databases/(default)/documents`
  const toWrite = (write: FunctionWrite): Write => {
    const name = `${root}/${write.path}`
    if ('delete' in write) return { delete: name }
    if ('set' in write) return { update: { name, fields: toFields(write.set, write.path) } }
    const fields = toFields('merge' in write ? write.merge : write.update, write.path)
    // A merge of `{ a: { b: 1 } }` names `a.b` and spares the rest of `a`; an update names `a` and
    // replaces it whole.
    const fieldPaths = 'merge' in write ? leafPaths(fields) : Object.keys(fields).map(key => joinPath([key]))
    return { update: { name, fields }, updateMask: { fieldPaths } }
  }
  return {
    get: async path => {
      const document = database.documents.get(`${root}/${path}`)
      return document && fromFields(document.fields)
    },
    list: async collection =>
      database.documents
        .in(`${root}/${collection}`)
        .map(({ name, fields }): { id: string; fields: Fields } => ({
          id: name.slice(name.lastIndexOf('/') + 1),
          fields: fromFields(fields),
        }))
        .sort((a, b) => compareText(a.id, b.id)),
    write: async writes => {
      // All writes are translated before the commit starts, so a value that can't be stored throws
      // before anything changes.
      database.commit('administrator', writes.map(toWrite), Infinity) // a real project gets them in parts
      await database.settle()
    },
  }
}
