import sumBy from 'lodash/sumBy';
import type { Answer } from '../../core/Answer';
import { feedCollections } from '../catalogue/sampleCollections';
import { looks } from '../catalogue/sampleLooks';
import { cataloguePosts } from '../community/samplePosts';
import type { ListArguments } from './ListArguments';

/** What she has narrowed down holds nothing but what she asked for. */
export function isWholeClothingList({ filters, search_context }: ListArguments): boolean {
  const { filter_terms, color_families, temperature, in_stock_in_sizes } = filters ?? {};
  const choices = [
    color_families,
    temperature,
    in_stock_in_sizes,
    search_context?.product_search_sections,
  ];
  return filter_terms?.join() === 'clothing' && choices.every((chosen) => !chosen?.length);
}

/**
 * A customer photo, a look and a collection for each page, while they last. Their indexes count in
 * the whole list, with all that earlier pages have put in.
 */
export function mixIntoPage({ filters }: ListArguments): Answer<'ProductHybrid'> {
  const pagesBefore = Math.max(Number(filters?.page ?? 1), 1) - 1;
  const mixedBefore = sumBy([cataloguePosts, looks, feedCollections], ({ length }) =>
    Math.min(length, pagesBefore),
  );
  const start = pagesBefore * Number(filters?.per_page ?? 20) + mixedBefore;
  const next = <Item>(items: Item[]) => items.slice(pagesBefore, pagesBefore + 1);
  const at = (place: number, items: unknown[]) => next(items).map(() => start + place);

  return {
    customer_photos: next(cataloguePosts),
    looks: next(looks),
    browse_collections: next(feedCollections),
    indexes: {
      customer_photo_indexes: at(5, cataloguePosts),
      look_indexes: at(10, looks),
      browse_collection_indexes: at(15, feedCollections),
    },
  };
}
