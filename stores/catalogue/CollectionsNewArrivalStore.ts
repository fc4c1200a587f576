/*
 * Holds two independent lists, both empty at first, kept and also saved under one key. No method
 * here changes them, so whoever loads the new arrivals assigns the fields directly.
 */
import type { QUERY_CURRENT_ACTIVE_PRODUCTS } from '@/api/groups/newArrival';
import { defineStore } from '../defineStore';
import type { Answer, BrowseCollection, Member } from '../records';

type NewProduct = Member<
  Answer<typeof QUERY_CURRENT_ACTIVE_PRODUCTS, 'current_active_new_products'>,
  'products'
>;

/** The new arrivals of the home tab. */
export class CollectionsNewArrivalStore {
  collections: readonly BrowseCollection[] = [];
  newProducts: readonly NewProduct[] = [];

  constructor() {
    defineStore<CollectionsNewArrivalStore>(this, {
      keeps: 'all',
      saved: { key: 'newArrival', fields: { collections: 'list', newProducts: 'list' } },
    });
  }
}
