/*
 * Builds the schema from its file once, at import, and recognises the names of query and mutation
 * root fields.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema } from 'graphql';

export const schema = buildSchema(
  readFileSync(join(__dirname, '../../api/schema.graphql'), 'utf8'),
);

export const isRootField = (name: string) =>
  [schema.getQueryType(), schema.getMutationType()].some((root) => root?.getFields()[name]);
