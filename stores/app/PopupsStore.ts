import type { QUERY_POPUPS_AND_CUSTOMER_CARD } from '@/api/groups/popups';
import { defineStore } from '../defineStore';
import type { Answer, Maybe } from '../records';

/** A popup without `routes` may show on any of the tabs that show popups. */
export type Popup = Answer<typeof QUERY_POPUPS_AND_CUSTOMER_CARD, 'popups'>;
export type CustomerCard = Answer<typeof QUERY_POPUPS_AND_CUSTOMER_CARD, 'customer_card_v1'>;

/** What the server wants shown unasked: promotions, the home's customer card, and an unpaid fee. */
export class PopupsStore {
  popups: readonly Popup[] = [];
  customerCard: CustomerCard | null = null;
  /** It holds up her tote. Null while the service is asked. */
  isFeeDue: boolean | null = false;

  constructor() {
    defineStore<PopupsStore>(this);
  }

  updatePopups(popups?: Maybe<readonly Popup[]>): void {
    this.popups = popups ?? [];
  }

  removePopup(id: Popup['id']): void {
    const shown = this.popups.find((popup) => popup.id === id);
    if (shown) this.popups = this.popups.filter((popup) => popup !== shown);
  }

  updateCustomerCard(card: Maybe<CustomerCard>): void {
    this.customerCard = card ?? null;
  }

  clearCustomerCard(): void {
    this.customerCard = null;
  }

  resetPopup(): void {
    this.popups = [];
    this.clearCustomerCard();
  }

  /** The first one that may show on this route. */
  getPopupFor(route: string): Popup | undefined {
    return this.popups.find(({ routes }) => !routes?.length || routes.includes(route));
  }
}
