import { Image } from 'react-native';
import type { QUERY_POPUPS_AND_CUSTOMER_CARD } from '@/api/groups/popups';
import { getCurrentImageUrl } from '@/common/ui/pictures/getCurrentImageUrl';
import { defineStore } from '../defineStore';
import { rootStores } from '../index';
import type { Answer, Maybe } from '../records';

/** A popup without `routes` may show on any of the tabs that show popups. */
export type Popup = Answer<typeof QUERY_POPUPS_AND_CUSTOMER_CARD, 'popups'>;
export type CustomerCard = Answer<typeof QUERY_POPUPS_AND_CUSTOMER_CARD, 'customer_card_v1'>;

const POPUP_TABS: readonly Maybe<string>[] = ['Home', 'Totes', 'Account'];

/** What the server wants shown unasked: promotions, and the customer card of the home tab. */
export class PopupsStore {
  popups: readonly Popup[] = [];
  customerCard: CustomerCard | null = null;

  constructor() {
    defineStore<PopupsStore>(this, { byReference: ['popups', 'customerCard'] });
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

  /**
   * Offers the first popup for the route once its picture has loaded, if one of the popup tabs is
   * in front by then. `onOffer` gets nothing when all popups are meant for other routes.
   */
  showPopup(route: Maybe<string>, onOffer?: (popup: Popup | undefined) => void): void {
    if (!this.popups.length || !route) return;
    const popup = this.popups.find(({ routes }) => !routes?.length || routes.includes(route));
    const offer = () => {
      if (POPUP_TABS.includes(rootStores.modalStore.currentRoute)) onOffer?.(popup);
    };
    if (!popup?.image) {
      offer();
      return;
    }

    // Asking the size loads the picture, so this must be the variant that the dialog draws.
    Image.getSize(
      getCurrentImageUrl(popup.image, undefined, true),
      () => {
        // Meanwhile she may have seen it on another tab, or signed out.
        if (this.popups.some(({ id }) => id === popup.id)) offer();
      },
      // A promotion without its picture is better not shown.
      () => {},
    );
  }
}
