import type { StoredDocument } from './values'

/** `root` is "projects/…/databases/…/documents/": the store itself serves any project's name. */
export function toWireDocument(root: string, { path, ...document }: StoredDocument) {
  return { name: root + path, ...document }
}
