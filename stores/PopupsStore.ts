import type { QUERY_POPUPS_AND_CUSTOMER_CARD } from '../api/groups/popups';
import { defineStore } from './defineStore';
import type { Answer } from './records';

/** A popup without `routes` may show on any of the tabs that show popups. */
export type Popup = Answer<typeof QUERY_POPUPS_AND_CUSTOMER_CARD, 'popups'>;
export type CustomerCard = Answer<typeof QUERY_POPUPS_AND_CUSTOMER_CARD, 'customer_card_v1'>;

/** What the server wants shown unasked: promotions, and the customer card of the home tab. */
export class PopupsStore {
  popups: readonly Popup[] = [];
  customerCard: CustomerCard | null = null;

  constructor() {
    defineStore<PopupsStore>(this, { byReference: ['popups', 'customerCard'] });
  }
}
