import { parse } from 'gql.tada';
import type { DocumentNode } from 'graphql';
import { printDocument } from './printDocument';

/** Stands in for a document on its way to the service. */
export type Outline = DocumentNode & { text: string };

const outlines = new WeakMap<DocumentNode, Outline>();

/**
 * The link sends the text, and reads of a document only its kind, its name and the variables that
 * it uses. So it's given no more than these to walk through.
 */
export function outlineDocument(document: DocumentNode): Outline {
  const known = outlines.get(document);
  if (known) return known;

  const text = printDocument(document.loc?.source.body ?? '');
  const [start = ''] = /^\w* *\w*/.exec(text) ?? [];
  const variables = new Set(text.match(/\$\w+/g));
  const parsed = parse(`${start} { uses(all: [${[...variables]}]) }`) as DocumentNode;
  const outline = { ...parsed, text };
  outlines.set(document, outline);
  return outline;
}
