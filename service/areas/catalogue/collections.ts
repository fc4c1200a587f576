/*
 * Builds the list of topics once at load, and answers queries for one collection, for a page of
 * topics and for a collection's products. Lookup by id searches all the sample and mall
 * collections, also those without a topic type that never reach the list.
 */
import compact from 'lodash/compact';
import type { Area } from '../../core/Area';
import { type Paging, pageOf } from '../../core/pageOf';
import { allows } from '../listing/filterProducts';
import type { ListArguments } from '../listing/ListArguments';
import { listProducts } from '../listing/listProducts';
import { mallCollections } from '../mall/mallCollections';
import { collections as allCollections, type Collection } from './sampleCollections';
import { lookThemes } from './sampleLooks';

/**
 * Index 0 gives theme 0 and index 5 gives theme 1. In between, 1 / 5 = 0.2 is no array index, so
 * the lookup is undefined and compact drops it, as it does once the themes run out.
 */
const THEME_EVERY = 5;

/** Collections, with a look theme after the first and then after every fifth. */
export const topics = allCollections
  .filter(({ topicType }) => topicType)
  .flatMap((collection, index) => compact([collection, lookThemes[index / THEME_EVERY]]));

interface TopicArguments extends Paging {
  fashion_filter_list?: { types?: string[] | null } | null;
}

export const collections: Area = {
  resolvers: {
    Query: {
      browse_collection: (_root, { id }: { id?: string }) =>
        [...allCollections, ...mallCollections].find((collection) => collection.id === id),
      collection_hybrid(_root, { fashion_filter_list, ...paging }: TopicArguments) {
        // Filters before paging, so that pages are cut from the wanted topics only.
        const wanted = topics.filter(({ topicType }) =>
          allows(fashion_filter_list?.types, [topicType]),
        );
        return { items: pageOf(wanted, paging) };
      },
    },
    BrowseCollection: {
      products: ({ products }: Collection, args: ListArguments, request) =>
        listProducts(products, args, request),
    },
  },
};
