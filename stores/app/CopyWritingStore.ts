/*
 * Spreads the server's copywriting answer over separate fields, each of which starts out empty:
 * null for a page's texts or a link, an empty list for the advisor configs, false for a switch.
 * One setter writes all of them in a single pass, so values of two answers never mix.
 */
import type { QUERY_COPYWRITING_ADJUSTMENTS } from '@/api/groups/common';
import { defineStore } from '../defineStore';
import type { Answer, Maybe, Member } from '../records';

type Copywriting = Answer<typeof QUERY_COPYWRITING_ADJUSTMENTS, 'copywriting_adjustments'>;
export type AdvisorConfig = Member<Copywriting, 'wechat_subscribe_message_configs'>;

/** Texts, switches and links with which the server adjusts screens without a release. */
export class CopyWritingStore {
  /**
   * The type comes from the query's answer, so a change to what the query selects shows up here at
   * compile time.
   */
  non_subscriber_home_page: Copywriting['non_subscriber_home_page'] = null;
  non_subscriber_tote_page: Copywriting['non_subscriber_tote_page'] = null;
  customer_photo_page: Copywriting['customer_photo_page'] = null;
  wechat_subscribe_message_configs: AdvisorConfig[] = [];
  /** The products tab offers its search. */
  searching_feature = false;
  /** A first buyer who leaves unpaid gets the WeChat advisor instead of the questionnaire. */
  open_wechat_subscribe = false;
  subscriber_benefit_image_url: string | null = null;
  referral: Copywriting['referral'] = null;
  mall: Copywriting['mall'] = null;
  subscription_intro_url: string | null = null;

  constructor() {
    // A new field needs an initial value, a line in `setCopywriting` and, if it is to be saved, an
    // entry under `fields`.
    defineStore<CopyWritingStore>(this, {
      keeps: 'all',
      saved: {
        key: 'copyWritingStore',
        fields: {
          non_subscriber_home_page: 'whole',
          non_subscriber_tote_page: 'whole',
          customer_photo_page: 'whole',
          wechat_subscribe_message_configs: 'list',
          searching_feature: 'plain',
          open_wechat_subscribe: 'plain',
          subscriber_benefit_image_url: 'plain',
          referral: 'whole',
          mall: 'whole',
        },
      },
    });
  }

  /** Replaces everything: what the answer lacks is emptied. */
  setCopywriting(copy?: Maybe<Partial<Copywriting>>): void {
    // `??` falls back only on null or undefined, so an empty text from the server is stored as it
    // is.
    this.non_subscriber_home_page = copy?.non_subscriber_home_page ?? null;
    this.non_subscriber_tote_page = copy?.non_subscriber_tote_page ?? null;
    this.customer_photo_page = copy?.customer_photo_page ?? null;
    this.wechat_subscribe_message_configs = copy?.wechat_subscribe_message_configs ?? [];
    // A missing switch counts as off: after an answer with only `mall`, the search is off even if
    // it was on before.
    this.searching_feature = copy?.searching_feature ?? false;
    this.open_wechat_subscribe = copy?.open_wechat_subscribe ?? false;
    this.subscriber_benefit_image_url = copy?.subscriber_benefit_image_url ?? null;
    this.referral = copy?.referral ?? null;
    this.mall = copy?.mall ?? null;
    this.subscription_intro_url = copy?.subscription_intro_url ?? null;
  }
}
