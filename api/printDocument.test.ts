/*
 * Compares `printDocument` with Apollo's and graphql's own work on each document of the catalogue.
 */
import { InMemoryCache } from '@apollo/client';
import { type DocumentNode, parse, print } from 'graphql';
import { SERVICE_TYPES } from './index';
import { printDocument } from './printDocument';

test('every document of the catalogue becomes the text that the client would send', () => {
  // Entries that are plain strings aren't documents and are skipped.
  const sources = Object.values(SERVICE_TYPES)
    .flatMap((group) => Object.values<DocumentNode | string>(group))
    .flatMap((entry) => (typeof entry === 'string' ? [] : [entry.loc?.source.body ?? '']));
  const cache = new InMemoryCache();
  // `transformDocument` adds the `__typename` fields, which `parseAnswer` needs to recognise
  // placed lists.
  const printed = sources.map((source) => print(cache.transformDocument(parse(source))));

  expect(sources.map(printDocument)).toEqual(printed);
});
