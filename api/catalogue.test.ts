import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, type DocumentNode, parse, validate } from 'graphql';
import { SERVICE_TYPES } from './index';

const entries = Object.entries(SERVICE_TYPES).flatMap(([group, members]) =>
  Object.entries<DocumentNode | string>(members).map(([key, entry]) => ({ group, key, entry })),
);

test('every group module is in the catalogue under its own name', () => {
  const names = readdirSync(join(__dirname, 'groups')).flatMap(
    (file) => file.match(/^\w+(?=\.ts$)/) ?? [],
  );
  const modules = Object.fromEntries(names.map((name) => [name, require(`./groups/${name}`)]));
  expect({ ...SERVICE_TYPES }).toEqual(modules);
});

test('every document is valid against the schema', () => {
  const schema = buildSchema(readFileSync(join(__dirname, 'schema.graphql'), 'utf8'));
  const faults = entries.flatMap(({ group, key, entry }) =>
    typeof entry === 'string'
      ? []
      : validate(schema, parse(entry.loc?.source.body ?? '')).map(
          ({ message }) => `${group}.${key}: ${message}`,
        ),
  );
  expect(faults).toEqual([]);
});

test('a group is loaded when it is first used, not with the catalogue', () => {
  jest.isolateModules(() => {
    const load = jest.fn(() => ({}));
    jest.doMock('./groups/mall', load);
    const catalogue: typeof SERVICE_TYPES = require('./index').SERVICE_TYPES;
    expect(catalogue.me).toBeDefined();
    expect(load).not.toHaveBeenCalled();
    expect(catalogue.mall).toBeDefined();
    expect(load).toHaveBeenCalled();
  });
});
