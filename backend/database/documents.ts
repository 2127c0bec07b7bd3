import type { Document } from './protocol'

/** The collection that a document is in, by its full name. */
export const collectionOf = (name: string) => name.slice(0, name.lastIndexOf('/'))

/** "users/u1" of a full name, which says the project as well. */
export const pathOf = (name: string) => name.split('/').slice(5).join('/')

/** Whether a collection lies anywhere below a document, both by full name. */
export const isBelow = (collection: string, name: string, id?: string) =>
  collection.startsWith(`${name}/`) && (!id || collection.endsWith(`/${id}`))

/** All documents by full name, kept by collection so that a query reads nothing else. */
export class Documents {
  private readonly collections = new Map<string, Map<string, Document>>()

  get(name: string): Document | undefined {
    return this.collections.get(collectionOf(name))?.get(name)
  }

  set(name: string, document: Document) {
    const collection = collectionOf(name)
    const documents = this.collections.get(collection)
    if (documents) documents.set(name, document)
    else this.collections.set(collection, new Map([[name, document]]))
  }

  delete(name: string) {
    const collection = collectionOf(name)
    const documents = this.collections.get(collection)
    if (documents?.delete(name) && !documents.size) this.collections.delete(collection)
  }

  in(collection: string): Document[] {
    return [...(this.collections.get(collection)?.values() ?? [])]
  }

  /** All documents below this one, by its full name; with `id` only those in collections of this name. */
  below(name: string, id?: string): Document[] {
    const collections = [...this.collections].filter(([collection]) => isBelow(collection, name, id))
    return collections.flatMap(([, documents]) => [...documents.values()])
  }

  /** The names of the document at this path and of all below it, in every project. */
  *tree(path: string): Iterable<string> {
    for (const [collection, documents] of this.collections) {
      const above = `${pathOf(collection)}/`
      const name = `${collection}/${path.slice(above.length)}`
      if (above.startsWith(`${path}/`)) yield* documents.keys()
      else if (path.startsWith(above) && documents.has(name)) yield name
    }
  }

  *entries(): Iterable<[string, Document]> {
    for (const documents of this.collections.values()) yield* documents
  }
}
