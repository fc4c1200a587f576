import type { QUERY_CUSTOMER_FOLLOWS } from '@/api/groups/customerFollow';
import { defineStore } from '../defineStore';
import { hearts } from '../hearts';
import type { Answer, Maybe, Member } from '../records';

type CustomerFollow = Member<Answer<typeof QUERY_CUSTOMER_FOLLOWS, 'me'>, 'customer_follows'>;

type CustomerId = string | number;

/** Whom the customer follows, so that all follow buttons show the same state. */
export class CustomerFollowStore {
  /** Her own follow list, as far as it has been loaded. */
  currentCustomerFollowCustomers: readonly CustomerFollow[] = [];
  /** Learnt from any list with follow flags. Kept as they arrive, which is mostly as numbers. */
  currentCustomerFollowCustomerIds: CustomerId[] = [];

  constructor() {
    defineStore<CustomerFollowStore>(this, { changeInside: ['currentCustomerFollowCustomerIds'] });
  }

  resetFollowData(follows?: Maybe<readonly CustomerFollow[]>): void {
    this.currentCustomerFollowCustomers = [];
    this.currentCustomerFollowCustomerIds = [];
    this.updateFollowData(follows);
  }

  updateFollowData(follows?: Maybe<readonly CustomerFollow[]>): void {
    if (!follows?.length) return;
    this.currentCustomerFollowCustomers = [...this.currentCustomerFollowCustomers, ...follows];
    this.currentCustomerFollowCustomerIds.push(
      ...follows.flatMap((follow) => follow.follow_customer?.id ?? []),
    );
  }

  updateFollowCustomerIds(ids?: Maybe<readonly CustomerId[]>): void {
    this.followCustomers(ids ?? []);
  }

  /** Takes an answer about one customer, whose id the buttons have as a number. */
  storeFollow(id: number, customer: { is_follow: Maybe<boolean> }): void {
    if (!hearts.isKnownTo(customer, hearts.key('follow', id))) return;
    if (customer.is_follow) this.followCustomers([id]);
    else this.unfollowCustomers([id]);
  }

  followCustomers(ids: readonly CustomerId[]): void {
    this.currentCustomerFollowCustomerIds = [
      ...new Set([...this.currentCustomerFollowCustomerIds, ...ids]),
    ];
  }

  unfollowCustomers(ids: readonly CustomerId[]): void {
    const kept = this.currentCustomerFollowCustomerIds.filter((id) => !ids.includes(id));
    this.currentCustomerFollowCustomerIds = [...new Set(kept)];
  }
}
