/*
 * Tests the catalogue through the app's own queries: filters, paging, sorting, foreign items
 * between products, the closet, brands, and the weather and season prompts. Each test starts from
 * shop, which makes a client, seeds it with the given flags and adds a list function. Expected
 * values lean on the sample data, so a change to the sample products, brands or closet can break
 * tests here without any change to the queries.
 */
import range from 'lodash/range';
import uniq from 'lodash/uniq';
import { SERVICE_TYPES } from '@/api';
import type { HybridItem } from '@/stores/catalogue/placeExternalItems';
import { placeExternalItems } from '@/stores/catalogue/placeExternalItems';
import { largeBrand } from './areas/catalogue/sampleBrands';
import { clothes, findProduct, type Product } from './areas/catalogue/sampleProducts';
import { testClient } from './testClient';
import type { SeedFlags } from './types';

const { QUERY_BRAND_DETAIL, QUERY_BRANDS } = SERVICE_TYPES.brands;
const { MUTATION_CUSTOMER_CITY, QUERY_CUSTOMER_CITY } = SERVICE_TYPES.cityWeather;
const { MUTATION_ADD_TO_CLOSET, MUTATION_REMOVE_FROM_CLOSET, QUERY_CLOSET } = SERVICE_TYPES.closet;
const { QUERY_SEASON } = SERVICE_TYPES.me;
const { QUERY_PRODUCTS, QUERY_PRODUCTS_HYBRID } = SERVICE_TYPES.products;

const RECOMMENDED = 'fashion_recommended_for_customer_group';

const idsOf = (items: { id: string }[]) => items.map(({ id }) => id);

/**
 * Each argument becomes one section. Ids within a section widen the result and further sections
 * narrow it: in the table below, 971 with 979 finds three products, and adding a section with 997
 * leaves one.
 */
const slots = (...sections: number[][]) => ({
  search_context: {
    product_search_sections: sections.map((ids) => ({
      product_search_slots: ids.map((id) => ({ id, selected: true })),
    })),
  },
});

/**
 * The seed comes after the client and before any query, so that the flags hold for everything a
 * test reads.
 */
async function shop(flags: SeedFlags = {}) {
  const client = await testClient();
  await client.post('/_service/seed', flags);
  async function list(filters: object, more = {}): Promise<Product[]> {
    const { data, errors } = await client.ask(QUERY_PRODUCTS, { filters, ...more });
    // Checked first, so that a failed query shows its errors instead of a puzzling null further
    // down.
    expect(errors).toBeUndefined();
    // Swaps the returned ids for the sample records, whose design, season and sizes the tests
    // compare.
    return idsOf(data.product_hybrid.products).map((id) => findProduct(id) as Product);
  }
  return { ...client, list };
}

// 101 a red dress, 102 a blue blouse, 103 a brown trench coat, 109 a pink winter coat, 113 a bag.
const FEW = ['101', '102', '103', '109', '113'];

// Empty lists differ by filter: no colour families means no restriction, while an empty ids list
// finds nothing. Given ids also set the order, as 113 before 101 shows. Page 0 gives the first
// page, and with two per page the fifth product stands alone on page 3.
test.each([
  [{ filter_terms: ['accessory'] }, {}, ['113']],
  [{ filter_terms: ['dresses', 'handbags'] }, {}, ['101', '113']],
  [{ filter_terms: ['clothing'], color_families: ['red', 'brown'] }, {}, ['101', '103']],
  [{ temperature: ['cold'] }, slots([971, 972]), []],
  [{ in_stock_in_sizes: ['OS'] }, {}, ['113']],
  [{ color_families: [], temperature: [] }, slots([971, 979]), ['101', '103', '109']],
  [{}, slots([971, 979], [997]), ['109']],
  [{ ids: ['113', '101'] }, {}, ['113', '101']],
  [{ ids: [] }, {}, []],
  [{ page: 0, per_page: 2 }, {}, ['101', '102']],
  [{ page: 3, per_page: 2 }, {}, ['113']],
  [{ page: 2 }, {}, []],
])('of five products, %j with %j finds %j', async (filters, more, expected) => {
  const { list } = await shop();
  // Filters are spread last, so a row with its own ids replaces the five.
  expect(idsOf(await list({ ids: FEW, ...filters }, more))).toEqual(expected);
});

test("the home tab's occasions find what the filter's occasions find", async () => {
  const { list } = await shop();
  // Ten pairs of slots: 1016 must match 942, 1017 must match 943, and so on to 1025 and 951.
  for (const place of range(10)) {
    const found = await list({}, slots([1016 + place]));
    // Without this, two empty lists would pass as equal.
    expect(found.length).toBeGreaterThan(4);
    expect(await list({}, slots([942 + place]))).toEqual(found);
  }
});

test.each([
  ['normal', clothes.length],
  ['large', 1000],
])('paging through the %s catalogue meets each garment once', async (catalogue, count) => {
  const { list } = await shop({ catalogue });
  const filters = { filter_terms: ['clothing'], sort: RECOMMENDED, per_page: 100 };
  // The range ends before 12, so this asks for pages 1 to 11. The large catalogue fills ten pages
  // of 100, and the eleventh has to come back empty.
  const pages = await Promise.all(
    range(1, 12).map((page) => list({ ...filters, page }, { sorts: { season: 'fall' } })),
  );
  expect(pages.flat()).toHaveLength(count);
  // The length above proves that nothing is missing or extra, this one that nothing came twice.
  expect(uniq(idsOf(pages.flat()))).toHaveLength(count);
});

test.each([
  ['summer', 'summer'],
  ['fall_winter', 'winter'],
])('the option %s puts %s clothes first, and no two alike side by side', async (option, season) => {
  const { list } = await shop();
  const first = await list(
    { filter_terms: ['clothing'], sort: RECOMMENDED, per_page: 12 },
    { sorts: { season: option } },
  );
  expect(uniq(first.map((product) => product.season))).toEqual([season]);
  // Entries are numbered after the slice, so index 0 belongs to the second product and
  // first[index] is the one just before it.
  for (const [index, { design }] of first.slice(1).entries()) {
    expect(design.slotId).not.toBe(first[index]?.design.slotId);
    expect(design.colorFamily).not.toBe(first[index]?.design.colorFamily);
  }
});

test('fit-first moves what is out of stock in her size to the end; the size filter drops it', async () => {
  const { list } = await shop();
  // Reduces the list to one boolean per garment: whether any swappable size is named exactly
  // Medium or OS.
  const fits = async (filters: object) =>
    (await list({ filter_terms: ['clothing'], per_page: 200, ...filters })).map((product) =>
      product.product_sizes.some(
        ({ swappable, size }) => swappable && /^(Medium|OS)$/.test(`${size?.name}`),
      ),
    );
  const usual = await fits({ sort: RECOMMENDED });
  // Each half keeps the usual order, which is how fit-first should list them: those that fit, then
  // the rest.
  const [fitting, others] = [usual.filter(Boolean), usual.filter((isFit) => !isFit)];

  // Makes sure something near the top doesn't fit; otherwise the sort could do nothing and still
  // pass.
  expect(usual.slice(0, 20)).toContain(false);
  expect(await fits({ sort: `in_my_size_${RECOMMENDED}` })).toEqual([...fitting, ...others]);
  expect(await fits({ in_stock_in_my_size: true })).toEqual(fitting);
});

// Positions count from 0 in the merged list. The second page repeats the pattern of the first 23
// places on: 5, 10 and 15 become 28, 33 and 38. A colour filter, or being a visitor, leaves only
// products.
test.each([
  ['member', {}, [5, 10, 15, 28, 33, 38]],
  ['member', { color_families: ['blue', 'black'] }, []],
  ['visitor', {}, []],
] as const)(
  'a %s with the filters %j finds other things at %j',
  async (customer, chosen, places) => {
    const { ask } = await shop({ customer });
    let items: HybridItem[] = [];
    for (const page of [1, 2]) {
      const filters = { filter_terms: ['clothing'], page, ...chosen };
      const { product_hybrid } = (await ask(QUERY_PRODUCTS_HYBRID, { filters })).data;
      // Goes page by page, as each call places the items of a new page after those already placed.
      items = placeExternalItems([...items, ...product_hybrid.products], product_hybrid);
    }
    // Only products carry tote_slot, so what remains are the indexes of the other things.
    expect(items.flatMap((item, index) => ('tote_slot' in item ? [] : [index]))).toEqual(places);
  },
);

test('the closet keeps her changes, latest first, until the next seed', async () => {
  const { ask, post } = await shop();
  const closet = async () =>
    idsOf((await ask(QUERY_CLOSET, { filters: { sort: 'closet' } })).data.products);

  // Awaited one at a time, since the closet lists the latest first. The repeated 101 must appear
  // once, and the unknown 0 not at all.
  for (const id of ['101', '101', '0'])
    await ask(MUTATION_ADD_TO_CLOSET, { input: { product_ids: [id] } });
  await ask(MUTATION_REMOVE_FROM_CLOSET, { input: { product_ids: ['107'] } });
  expect(await closet()).toEqual(['101', '103', '113']);

  await post('/_service/seed', {});
  // A new seed brings 107 back and drops 101, so neither change outlives it.
  expect(await closet()).toEqual(['103', '107', '113']);
});

test('brands come by their slugs, each with products of its own; one has more than 50', async () => {
  const { ask } = await shop();
  const { brands } = (await ask(QUERY_BRANDS, { page: 0, per_page: 500 })).data;
  const slugs = brands.map(({ slug }: { slug: string }) => slug);
  expect(slugs).toHaveLength(40);
  // The default sort compares character codes, so the slugs must come in that order and not in a
  // language's own.
  expect(slugs).toEqual([...slugs].sort());

  for (const id of idsOf(brands)) {
    const { brand } = (await ask(QUERY_BRAND_DETAIL, { id })).data;
    // Fails for a brand without products as well, because the list of distinct brand ids would
    // then be empty.
    expect(uniq(brand.products.map((product: Product) => product.brand.id))).toEqual([id]);
    // Holds in both directions: the large brand must exceed 50, and no other may.
    expect(brand.products_count > 50).toBe(id === largeBrand.id);
  }
});

test('another weather city changes her forecast; an unknown one changes nothing', async () => {
  const { ask } = await shop();
  const change = async (city_name: string) =>
    (await ask(MUTATION_CUSTOMER_CITY, { input: { city_name } })).data.UpdateCustomerWeatherCity;
  const before = (await ask(QUERY_CUSTOMER_CITY)).data.me;

  const { success, forecast } = await change('北京市');
  // The unknown city is tried after Beijing was accepted, so the query that follows shows that the
  // failure left Beijing in place.
  expect([success, (await change('无名市')).success]).toEqual([true, false]);
  const { me } = (await ask(QUERY_CUSTOMER_CITY)).data;
  expect(me.current_weather_city.name).toBe('北京市');
  // Matches one way only: the mutation's forecast may hold fields that the profile query doesn't
  // ask for.
  expect(forecast).toMatchObject(me.forecast);
  // Index 1 is today, as the forecast starts with yesterday. Beijing is 10 degrees colder than the
  // city she starts with.
  expect(me.forecast[1].temp_day).toBeLessThan(before.forecast[1].temp_day);
});

// Off or on, the prompt must be an object with an option; a prompt that is null itself would fail
// the first row.
test.each([
  [{}, null],
  [{ seasonPrompt: true }, expect.stringMatching(/^transport_to_/)],
])('seeded with %j, the season prompt is a record either way', async (flags, option) => {
  const { ask } = await shop(flags);
  expect((await ask(QUERY_SEASON)).data.season_change_prompt).toEqual({ option });
});
