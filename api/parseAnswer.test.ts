/*
 * Checks that `parseAnswer` removes nulls from lists, and that its exceptions agree with the
 * schema.
 */
import { readFileSync } from 'node:fs';
import { buildSchema, isListType, isNonNullType, isObjectType } from 'graphql';
import { PLACED_LISTS, parseAnswer } from './parseAnswer';

const answer = {
  data: {
    banner_group: { banners: [null, { id: '1', link: null, filters: [{ key: 'a' }, null] }, null] },
    product_hybrid: {
      __typename: 'ProductHybrid',
      browse_collections: [null, { id: '2' }],
      products: [{ parts: [null] }, null],
    },
  },
};

// Compact, space-indented and tab-indented text each put something else before a null, and `SIGNS`
// has to catch them all.
test.each([undefined, 1, '\t'])(
  'a list has no nulls, but where they hold a place (%j)',
  (space) => {
    // `link` stays null because it's a field and not an entry; `parts` becomes empty, not null.
    expect(parseAnswer(JSON.stringify(answer, null, space))).toEqual({
      data: {
        banner_group: { banners: [{ id: '1', link: null, filters: [{ key: 'a' }] }] },
        product_hybrid: {
          __typename: 'ProductHybrid',
          browse_collections: [null, { id: '2' }],
          products: [{ parts: [] }],
        },
      },
    });
  },
);

test('the lists that keep their nulls are those where the schema has them', () => {
  const types = Object.values(buildSchema(readFileSync('api/schema.graphql', 'utf8')).getTypeMap());
  // Picks `[T]` and passes over `[T!]`, whose entries can't be null.
  const fields = types.filter(isObjectType).flatMap((type) =>
    Object.values(type.getFields())
      .filter((field) => isListType(field.type) && !isNonNullType(field.type.ofType))
      .map(({ name }) => `${type}.${name}`),
  );
  // GraphQL's own `__` types are left out, and sorting makes order irrelevant.
  expect(fields.filter((name) => !name.startsWith('__')).sort()).toEqual([...PLACED_LISTS].sort());
});
