import pickBy from 'lodash/pickBy';
import type { QUERY_ME_PURCHASE_CREDIT, QUERY_SEASON } from '@/api/groups/me';
import type { Answer, Maybe, Me, SavedTime } from '../records';
import { reporter } from '../reporter';
import { storeAnswer } from '../storeAnswer';
import { putAddress, withCountry } from './addressBook';
import {
  CustomerRecord,
  type CustomerStyle,
  type Recall,
  type Subscription,
} from './CustomerRecord';
import { type Greeting, orDefault } from './greetings';
import { isSameAddress } from './mergeServerAddress';
import type { LocalShippingAddress, ShippingAddressRecord } from './ShippingAddressRecord';
import {
  ALL_MEASURES,
  type ExtraMeasures,
  FIT_FIRST_MEASURES,
  knowsMeasures,
  toProfileProperties,
} from './styleMeasures';
import { toServiceBanner } from './toServiceBanner';

const MAX_VIEWED_PRODUCTS = 300;

/** The actions of `CurrentCustomerStore` that concern one detail of her rather than her session. */
export class CustomerProfile extends CustomerRecord {
  /**
   * An account that WeChat made has no number, and is neither let in for good nor sold a plan without
   * one. A member may do without: her only number can belong to another account.
   */
  get owesTelephone(): boolean {
    return !!this.id && !this.telephone && !this.isSubscriber;
  }

  updateTelephone(telephone: string): void {
    this.telephone = telephone;
    this.simple_telephone = telephone;
  }

  updateNickname(nickname: string): void {
    this.nickname = nickname;
  }

  /** The members that aren't given stay. */
  updateStyle(members: Maybe<CustomerStyle>): void {
    if (!members) return;
    storeAnswer<CustomerProfile>(this, members, { style: { ...this.style, ...members } });
    reporter.profileSet(toProfileProperties(this.style));
  }

  /** Enough is known of her to recommend a size. */
  hasStylesForRecommend(): boolean {
    const { height_inches, weight, bust_size_number, bra_size } = this.style;
    return Boolean(height_inches && weight && (bust_size_number || bra_size));
  }

  hasCompleteSizes(extra?: ExtraMeasures): boolean {
    return knowsMeasures(this.style, ALL_MEASURES, extra);
  }

  hasCompleteSizesForFitFirst(extra?: ExtraMeasures): boolean {
    return knowsMeasures(this.style, FIT_FIRST_MEASURES, extra);
  }

  /** Lays over the stored record what an answer tells of her subscription. */
  updateSubscriptionParts(me: { subscription: Maybe<Partial<Subscription>> }): void {
    const told = pickBy(me.subscription, (part) => part !== null);
    if (!me.subscription) return;
    storeAnswer<CustomerProfile>(this, me, { subscription: { ...this.subscription, ...told } });
  }

  updateContract(me: Pick<Me, 'enable_payment_contract'>): void {
    storeAnswer<CustomerProfile>(this, me, {
      enablePaymentContract: me.enable_payment_contract ?? [],
    });
  }

  updateFreeService(me: Pick<Me, 'free_service'>): void {
    storeAnswer<CustomerProfile>(this, me, { freeService: me.free_service });
  }

  updatePurchaseCredit(me: Answer<typeof QUERY_ME_PURCHASE_CREDIT, 'me'>): void {
    storeAnswer<CustomerProfile>(this, me, {
      available_purchase_credit: me.available_purchase_credit,
      ...(me.credit_account && { balance: me.credit_account.balance }),
    });
  }

  updateRecommendService(service?: Me['recommend_service']): void {
    this.recommend_service = toServiceBanner(service);
  }

  updateSalesCode(canFill: boolean | null, salesman: Me['customer_bind_salesman']): void {
    this.canFillSalesCode = canFill;
    this.customerBindSalesman = salesman;
  }

  /** `answer` is the record that they come from. */
  updateCustomerCountData(
    answer: object,
    followers_count: number | null,
    liked_count: number | null,
    following_count: number | null,
  ): void {
    storeAnswer<CustomerProfile>(this, answer, {
      followers_count,
      following_count,
      customer_photo: this.customer_photo && { ...this.customer_photo, liked_count },
    });
  }

  resetCustomerPhotoIncentiveDetail(): void {
    this.customerPhotoIncentiveDetail = null;
  }

  updateLastShowGuideViewTime(time: SavedTime): void {
    this.lastShowGuideViewTime = time;
  }

  updateRecall(answer: Maybe<{ recall: Maybe<Recall> }>): void {
    if (answer) storeAnswer<CustomerProfile>(this, answer, { recall: answer.recall });
  }

  /** Notes that she has opened the product's detail. */
  recordViewableProduct(product: Maybe<{ id?: Maybe<string> }>): void {
    if (!this.id || !product?.id) return;
    const earlier = this.viewableProductIds.filter((id) => id !== product.id);
    this.viewableProductIds = [product.id, ...earlier].slice(0, MAX_VIEWED_PRODUCTS);
  }

  updateGreetings(greetings?: Maybe<readonly Greeting[]>): void {
    this.greetings = orDefault(greetings);
  }

  updateSeasonSortSwitch(
    sortSwitch: Maybe<Answer<typeof QUERY_SEASON, 'season_sort_switch'>>,
    prompt: Maybe<Answer<typeof QUERY_SEASON, 'season_change_prompt'>>,
  ): void {
    this.season_sort_switch = {
      options: [...(sortSwitch?.options ?? [])].reverse(),
      selected_option: sortSwitch?.selected_option ?? null,
    };
    this.season_change_prompt = prompt?.option ?? null;
  }

  /** Her old home leaves the book when she has moved to another city: an order asks for the new one. */
  updateShippingAddress(address?: Maybe<ShippingAddressRecord>): void {
    if (!address) return;
    const former = this.shippingAddress;
    if (former && former.city !== address.city) {
      this.localShippingAddresses = this.localShippingAddresses.filter(
        (entry) => !isSameAddress(entry, former),
      );
    }
    this.shippingAddress = withCountry(address);
  }

  selectShippingAddress(address: LocalShippingAddress): void {
    this.putShippingAddress({ ...address, isSelected: true });
  }

  /** A new address has no mark, and goes to the end. */
  putShippingAddress(address: LocalShippingAddress): void {
    this.localShippingAddresses = putAddress(this.localShippingAddresses, address);
  }

  deleteShippingAddress(mark: string): void {
    this.localShippingAddresses = this.localShippingAddresses.filter(
      (entry) => entry.mark !== mark,
    );
  }
}
