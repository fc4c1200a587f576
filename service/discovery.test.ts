/*
 * Checks that the sample data behind brand tiles, banners, topics, looks, search, feeds and the
 * swap screen fits together. Each test seeds a world through `member`, directly or by way of
 * `readFeed`, and then asks with documents from SERVICE_TYPES. Ids found in one answer often go
 * into the next question, so a dangling reference shows up as a failure. Several expectations name
 * sample ids or counts and have to change along with those records.
 */
import type { DocumentNode } from 'graphql';
import uniq from 'lodash/uniq';
import { SERVICE_TYPES } from '@/api';
import { builtInBrandTiles } from '@/stores/catalogue/builtInBrandTiles';
import { likeableCollection, ratedCollection } from './areas/catalogue/sampleCollections';
import { SAMPLE_CLOSET_IDS } from './areas/closets/closet';
import { hoursSince } from './core/dates';
import { testClient } from './testClient';

const { QUERY_NEW_BANNER_GROUP } = SERVICE_TYPES.banner;
const { QUERY_BRAND_DETAIL } = SERVICE_TYPES.brands;
const { MUTATION_SAVE_CUSTOMER_ENSEMBLE, QUERY_COLLCTION_DETAIL, QUERY_COLLECTION_HYBRID } =
  SERVICE_TYPES.collections;
const { LOOK_SUB_THEME_BY_LOOK, QUERY_LOOKTHEME } = SERVICE_TYPES.lookbook;
const { QUERY_CURRENT_ACTIVE_HYBIRD, QUERY_CURRENT_ACTIVE_HYBIRD_V1 } = SERVICE_TYPES.newArrival;
const { QUERY_PRODUCT_JUST_IN_STOCK } = SERVICE_TYPES.products;
const { SEARCH_PRODUCTS, TOP_SEARCHES } = SERVICE_TYPES.search;
const { QUERY_SWAP_PRODUCT_SEARCH_CONTEXT, QUERY_SWAP_SELECTED_PRODUCTS } = SERVICE_TYPES.swap;

const idsOf = (items: { id: string }[]) => items.map(({ id }) => id);

/** Asks as the sample member, and gives the first root field of an answer without errors. */
async function member() {
  const client = await testClient();
  // The seed names no flags, so a test starts from the defaults and not from what an earlier one
  // changed.
  await client.post('/_service/seed');
  return async (document: DocumentNode, variables = {}) => {
    const { data, errors } = await client.ask(document, variables);
    expect(errors).toBeUndefined();
    return data[String(Object.keys(data)[0])];
  };
}

test("the app's built-in brand tiles lead to brands of the same names", async () => {
  const ask = await member();
  for (const { link, title } of builtInBrandTiles) {
    // The brand's id is the last segment of the tile's link. An unknown brand gives undefined
    // here, which fails against the title.
    expect((await ask(QUERY_BRAND_DETAIL, { id: link?.split('/').pop() }))?.name).toBe(title);
  }
});

test.each(['clothing_list_top', 'accessory_list_top'])(
  'the collections that the banners of %s name are there and filled',
  async (display_position) => {
    const ask = await member();
    const { banners } = await ask(QUERY_NEW_BANNER_GROUP, { display_position });
    // Searching the JSON text finds links at any depth of the banners. Both `collections/12` and
    // `moth_activity?ensemble_id=12` yield the id 12.
    const links = [...JSON.stringify(banners).matchAll(/(collections\/|\w+\?ensemble_id=)(\d+)/g)];
    expect(links.length).toBeGreaterThan(1);
    for (const [link, , id] of links) {
      const collection = await ask(QUERY_COLLCTION_DETAIL, { id, filters: {} });
      expect(collection.products.length).toBeGreaterThan(4);
      // The match includes the word before the question mark, so its start tells an activity link
      // from a plain one. An activity photo has to be there for the former and absent for the
      // latter.
      expect(Boolean(collection.activity_photo_url)).toBe(link.startsWith('moth_activity'));
    }
  },
);

test('topics fill more than a page, and the five types share them out', async () => {
  const ask = await member();
  // Type and id together make the key, as records of different types may share an id: type
  // LookTheme with id 1 gives LookTheme1.
  const keysOf = async (variables: object): Promise<string[]> =>
    (await ask(QUERY_COLLECTION_HYBRID, variables)).items.map(
      (item: { __typename: string; id: string }) => item.__typename + item.id,
    );
  const all = [...(await keysOf({ page: 1 })), ...(await keysOf({ page: 2 }))];
  expect(all.length).toBeGreaterThan(20);
  expect(all).toContain('LookTheme1');

  const byType = await Promise.all(
    ['single_product', 'popular', 'holiday', 'brand', 'styling'].map((type) =>
      keysOf({ fashion_filter_list: { types: [`fashion_${type}`] } }),
    ),
  );
  expect(byType).not.toContainEqual([]);
  // Equal sorted lists prove a partition: a topic under two types would appear twice, and one
  // under no type would be missing. This also needs the two pages to hold every topic, and each
  // type to fit into one answer.
  expect(byType.flat().sort()).toEqual(all.sort());
});

test('her rating of a collection shows among the topics, beside the one she gave before', async () => {
  const ask = await member();
  const input = { ensemble_id: likeableCollection.id, like_state: 'disliked' };
  await ask(MUTATION_SAVE_CUSTOMER_ENSEMBLE, { input });
  const { items } = await ask(QUERY_COLLECTION_HYBRID);
  // toMatchObject compares arrays at full length and in order, so a third rated topic would fail.
  // The test itself gives just the first rating; the second comes with the sample data.
  expect(
    items.filter((item: { customer_ensemble?: object }) => item.customer_ensemble),
  ).toMatchObject([
    { id: likeableCollection.id, customer_ensemble: { like_state: 'disliked' } },
    { id: ratedCollection.id, customer_ensemble: { like_state: 'liked' } },
  ]);
});

test("related looks are those of the look's sub-theme, the look itself first", async () => {
  const ask = await member();
  const [subTheme] = (await ask(QUERY_LOOKTHEME, { id: '1' })).look_sub_themes;
  const [first, second, ...rest] = idsOf(subTheme.looks);
  const related = await ask(LOOK_SUB_THEME_BY_LOOK, { id: second });
  // The look asked for moves to the front and the others keep their order: looks 1, 2, 3 asked by
  // 2 become 2, 1, 3.
  expect(idsOf(related.looks)).toEqual([second, first, ...rest]);
  expect(await ask(LOOK_SUB_THEME_BY_LOOK, { id: '0' })).toBeNull();
});

// The first row has stray spaces on purpose. A code is told by its form and not by a hit: c00113
// counts as one though it finds nothing.
test.each([
  [' 雾蓝  衬衣', ['102'], false],
  ['c00113', [], true],
  ['a00113', ['113'], true],
  ['宇航服', [], false],
  ['', [], false],
])('searching "%s" finds %j (a code: %s)', async (keyword, ids, isCode) => {
  const answer = await (await member())(SEARCH_PRODUCTS, { keyword });
  expect([idsOf(answer.products), answer.search_product_code]).toEqual([ids, isCode]);
  // A filter comes only with products found by words: the first row has one, while a00113 finds a
  // product and still gets none.
  expect(Boolean(answer.filter)).toBe(ids.length > 0 && !isCode);
});

test('every hot search finds something; chips and the mall narrow it, and the offer stays', async () => {
  const ask = await member();
  // With a small page, a broad and a narrowed search could both be cut to the same length, and the
  // comparisons below would fail.
  const search = (keyword: string, filter = {}) =>
    ask(SEARCH_PRODUCTS, { keyword, filter, per_page: 100 });
  for (const { text } of await ask(TOP_SEARCHES))
    expect((await search(text)).products).not.toEqual([]);

  const all = await search('连衣裙');
  for (const kind of ['secondary_categories', 'color_families', 'temperature']) {
    const narrowed = await search('连衣裙', { [kind]: [all.filter[kind][0].key] });
    expect(narrowed.products).not.toEqual([]);
    expect(narrowed.products.length).toBeLessThan(all.products.length);
    expect(narrowed.filter).toEqual(all.filter);
  }
  const inMall = await search('连衣裙', { in_product_mall: true });
  expect(inMall.products.length).toBeLessThan(all.products.length);
});

interface FeedItem {
  kind?: string;
  product: { id: string; activated_at: string } | null;
  customer_photo?: { id: number } | null;
}

/**
 * Reads a feed to its end and checks that it goes beyond the first page and repeats nothing.
 */
async function readFeed(document: DocumentNode) {
  const ask = await member();
  const items: FeedItem[] = [];
  let inner_page = '';
  // The empty cursor both opens the feed and ends it, so the condition can be tested only after a
  // request.
  do {
    // The first page is the larger one, as in the app.
    const page = await ask(document, { inner_page, per_page: inner_page ? 20 : 28 });
    items.push(...page.items);
    inner_page = page.next_inner_page;
  } while (inner_page);

  const ids = items.map((item) => (item.product ?? item.customer_photo)?.id);
  expect(ids.length).toBeGreaterThan(28);
  // uniq keeps first occurrences in order, so the lists are equal only without repeats. Product
  // ids are strings and photo ids numbers, so "7" and 7 don't clash.
  expect(uniq(ids)).toEqual(ids);
  return { ask, items };
}

test('new arrivals begin with what came today, hold photos, and have something to mix in', async () => {
  const { ask, items } = await readFeed(QUERY_CURRENT_ACTIVE_HYBIRD);
  // A missing product or time gives NaN, which fails either comparison below.
  const age = (item?: FeedItem) => hoursSince(item?.product?.activated_at);
  const products = items.filter(({ product }) => product);
  expect(age(products[0])).toBeLessThan(24);
  expect(age(products.at(-1))).toBeGreaterThan(48);
  // Fewer products than items means that some items have no product, which are the photos.
  expect(products.length).toBeLessThan(items.length);
  expect(Object.values(await ask(QUERY_CURRENT_ACTIVE_HYBIRD_V1))).not.toContainEqual([]);
});

test('back in stock are her own wishes, and much-rented products besides', async () => {
  const { items } = await readFeed(QUERY_PRODUCT_JUST_IN_STOCK);
  // Filtering out hot_rental, instead of picking customer_product, lets an item of an unexpected
  // kind fail the match below.
  const wishes = items.filter(({ kind }) => kind !== 'hot_rental');
  expect(wishes).toMatchObject(
    SAMPLE_CLOSET_IDS.map((id) => ({ kind: 'customer_product', product: { id } })),
  );
});

test('each tile of the swap screen has a page of its own', async () => {
  const ask = await member();
  const context = await ask(QUERY_SWAP_PRODUCT_SEARCH_CONTEXT, { context: 'tote_swap_20210715' });
  const pages: string[] = [];
  for (const { name, product_search_slots } of context.product_search_sections) {
    if (!['她们都在穿', '下周穿什么'].includes(name)) continue;
    for (const { id } of product_search_slots) {
      const products = await ask(QUERY_SWAP_SELECTED_PRODUCTS, { id });
      expect(products).toHaveLength(20);
      // The joined ids stand for the page, so two tiles with the same products in the same order
      // collapse into one under uniq.
      pages.push(idsOf(products).join());
    }
  }
  expect(uniq(pages)).toHaveLength(8);
});
