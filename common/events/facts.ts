/**
 * What has happened to her. Whoever changes something states the fact; what the stores then load,
 * until it has come, stands here alone. Views that show more than the stores hold hear the event.
 */
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { getCouponList } from '../loaders/getCouponList';
import { getProductSearchSections } from '../loaders/getProductSearchSections';
import { getSeason } from '../loaders/getSeason';
import { loadCurrentTotes } from '../loaders/loadCurrentTotes';
import { loadCustomer } from '../loaders/loadCustomer';
import { loadHomeCard } from '../loaders/loadHomeCard';
import { loadMembership } from '../loaders/loadMembership';
import { loadPortrait } from '../loaders/loadPortrait';
import { loadPostCounts } from '../loaders/loadPostCounts';
import { loadPurchaseCredit } from '../loaders/loadPurchaseCredit';
import { loadToteCart } from '../loaders/loadToteCart';
import { updateCopyWritingData } from '../loaders/updateCopyWritingData';
import { emit } from './events';

/** Her plan, a pause, an extra service, her identity check or her first questions. */
export const membershipChanged = () => Promise.all([loadMembership(), loadHomeCard()]);

/** A tote, or anything in it: booked, rated, bought, delivered. It may also have been elsewhere. */
export function totesChanged() {
  // A phone sends some five requests at once: what she looks at goes first.
  const totes = loadCurrentTotes();
  emit('totesChanged');
  return Promise.all([totes, membershipChanged()]);
}

/** Garments of her totes, by their ids there. */
export function garmentsBought(ids: readonly string[], order: { id: string } | null): void {
  const { totesStore } = rootStores;
  // They are hers, however long the new list takes.
  const mark = <Item extends { id: number | null }>(item: Item) =>
    ids.includes(String(item.id)) ? { ...item, transition_state: 'purchased', order } : item;
  totesStore.current_totes =
    totesStore.current_totes?.map((tote) => ({
      ...tote,
      tote_products: tote.tote_products?.map(mark) ?? null,
    })) ?? null;
  totesChanged();
}

/** Her cart is empty again, and its coupons are used. */
export function toteOrdered(): void {
  const { currentCustomerStore, totesStore } = rootStores;
  // That she has none is no longer true, however long the new list takes.
  if (!totesStore.current_totes?.length) totesStore.current_totes = null;
  const { subscription } = currentCustomerStore;
  if (subscription?.tote_entry_state === 'cart_guide') {
    currentCustomerStore.subscription = { ...subscription, tote_entry_state: 'default' };
  }
  customerChanged();
  totesChanged();
}

/** Other than by an answer that brings the cart along. */
export const toteCartChanged = loadToteCart;

export const couponsChanged = getCouponList;

export const creditChanged = loadPurchaseCredit;

/** Much of her record at once. */
export function customerChanged(): void {
  loadCustomer();
  loadHomeCard();
  emit('customerChanged');
}

export function planBought(isNewMember: boolean): void {
  const { currentCustomerStore: customer } = rootStores;
  // Her home asks her to renew no longer, however long its news take. The next step keeps its room.
  customer.subscriptionState = null;
  customer.recall = null;
  customer.todoItem &&= { ...customer.todoItem, type: null, title: '', description: null };
  totesChanged();
  couponsChanged();
  emit('planBought', { isNewMember });
}

/** She has another plan now, by a change or an upgrade. */
export function planChanged(): void {
  customerChanged();
  totesChanged();
  emit('planChanged');
}

/** The city whose weather sorts the lists. */
export function cityChanged(): void {
  getSeason();
  getProductSearchSections();
  emit('cityChanged');
}

/** Her age or sizes, which her persona rests on. */
export const measuresChanged = () => loadPortrait(portraitChanged);

/** Her persona is another one, and here. */
export function portraitChanged(): void {
  updateCopyWritingData();
  emit('portraitChanged');
}

/** She has posted an outfit. */
export function postsChanged(): void {
  loadPostCounts();
  loadHomeCard();
  emit('postsChanged');
}

/** She follows one more member, or one less. */
export function followsChanged(): void {
  loadPostCounts();
  emit('followChanged');
}

/** Of these lines of her mall cart. What she bought at once was never in it. */
export function mallOrderCreated(lineIds: Maybe<readonly (string | number)[]>): void {
  rootStores.mallStore.removeOrdered(lineIds?.map(String) ?? []);
  mallOrdersChanged();
  emit('mallOrderCreated');
}

/** One was made, paid or cancelled, with the coupons that it uses. */
export function mallOrdersChanged(): void {
  couponsChanged();
  emit('mallOrdersChanged');
}
