import isEqual from 'lodash/isEqual';
import { action, makeAutoObservable, observable, when } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { planReports } from '@/common/analytics/planReports';
import { ask } from '@/common/requests/ask';
import { askUntilFound } from '@/common/requests/askUntilFound';
import { Poll } from '@/common/requests/Poll';
import { type AskedPrice, PricePreview } from '@/features/payments/kit/PricePreview';
import type { Maybe } from '@/stores/records';
import type { ChangeButton, DiscountCode, Plan, PlanGroup } from '../Plan';
import {
  chooseFirstPlan,
  getOfferedCodes,
  getUnionPrice,
  holdsPlan,
  plansOf,
  toCodeInput,
  type WantedPlan,
} from './planRules';

/** The plans on offer, what she has chosen of them, and the service's price for that choice. */
export class PlanChoice {
  subscriptionGroups: readonly PlanGroup[] = [];
  nowCoupon: Maybe<DiscountCode> = null;
  isSelectedChargeAfterEntrust = false;
  allAvailablePurchaseCredit = 0;
  /** Also while what stands there is asked anew. */
  isLoading = true;
  /** Undefined until the chosen plan's preview has come. */
  infoBannerUrl: Maybe<string> = undefined;
  infoBannerTips: Maybe<string> = null;
  buySubscriptionPage: Maybe<string> = null;
  canChangeSubscriptionType: Maybe<ChangeButton> = null;
  /** With its latest preview. */
  private plan: Maybe<Plan> = null;
  /** What she came for or has chosen since. The rest is the service's choice for whoever asks. */
  private wanted: WantedPlan = {};
  /** She is paying for it. */
  private isResting = false;
  private readonly search = new Poll();
  private readonly creditSearch = new Poll();
  private readonly preview = new PricePreview(
    SERVICE_TYPES.common.QUERY_SUBSCRIPTION_TYPE,
    ({ subscription_type }) => subscription_type?.preview?.final_price,
  );

  constructor() {
    const { ref } = observable;
    makeAutoObservable<this, 'preview' | 'plan' | 'wanted' | 'search' | 'creditSearch'>(
      this,
      {
        subscriptionGroups: ref,
        plan: ref,
        nowCoupon: ref,
        preview: false,
        wanted: false,
        search: false,
        creditSearch: false,
      },
      { autoBind: true },
    );
  }

  /** Its price is blank until it is that of what is chosen now. */
  get nowPlan(): Maybe<Plan> {
    const { plan, preview } = this;
    if (!plan?.preview) return plan;
    return { ...plan, preview: { ...plan.preview, final_price: preview.shownPrice } };
  }

  get availableCoupons(): DiscountCode[] {
    return this.nowPlan ? getOfferedCodes(this.nowPlan) : [];
  }

  /** The month and quarter cards of the chosen plan. */
  get variants(): readonly Plan[] {
    const { nowPlan } = this;
    return plansOf(nowPlan && this.subscriptionGroups.find((group) => holdsPlan(group, nowPlan)));
  }

  /** What she would pay, also with memberships of partners. */
  getPrice(isUnion: boolean): AskedPrice {
    return this.preview.reckon(({ subscription_type }) => {
      const preview = subscription_type?.preview ?? null;
      return (isUnion ? getUnionPrice({ preview }) : preview?.final_price) ?? null;
    });
  }

  /** Without `wanted`, what she has chosen stays as long as it is offered. */
  load(onNeedsMigration: () => void, wanted = this.wanted) {
    this.wanted = wanted;
    this.isLoading = true;
    this.isResting = false;
    this.preview.refresh();
    this.loadCredit();
    askUntilFound(
      this.search,
      async () => {
        const { QUERY_EXTENDABLE_SUBSCRIPTION_TYPES } = SERVICE_TYPES.common;
        const answer = await ask(QUERY_EXTENDABLE_SUBSCRIPTION_TYPES, {});
        // It may have been on its way as she confirmed.
        await when(() => !this.isResting || !this.plan);
        return answer.extendable_subscription_types_v3;
      },
      action(({ found: offer }) => {
        // The page stays as it was, or offers to try again.
        if (!offer) this.isLoading = false;
        else if (offer.needs_migration) onNeedsMigration();
        else {
          const { subscription_groups, default_select_subscription_type_id } = offer;
          this.showOffer(subscription_groups ?? [], default_select_subscription_type_id);
        }
      }),
    );
  }

  private loadCredit() {
    askUntilFound(
      this.creditSearch,
      () => ask(SERVICE_TYPES.me.QUERY_AVAILABLE_PURCHASE_CREDIT, {}),
      action(({ found }) => {
        this.allAvailablePurchaseCredit = found?.me?.available_purchase_credit?.amount ?? 0;
      }),
    );
  }

  /** What is chosen stays, with its price, until `refreshPreview` or `load`. */
  rest() {
    this.isResting = true;
    this.preview.stop();
  }

  close() {
    this.preview.stop();
    this.search.stop();
    this.creditSearch.stop();
  }

  choosePlan(plan: Plan) {
    this.wanted = { ids: [plan.id] };
    this.putInView(plan);
    this.isSelectedChargeAfterEntrust = false;
    this.applyCode(getOfferedCodes(plan)[0]);
  }

  chooseCode(code: Maybe<DiscountCode>) {
    this.wanted = { ids: [this.plan?.id], nowCoupon: code };
    this.applyCode(code);
  }

  private applyCode(code: Maybe<DiscountCode>) {
    this.nowCoupon = code;
    this.refreshPreview();
  }

  toggleAutoRenew() {
    this.wanted = { ...this.wanted, ids: [this.plan?.id] };
    this.isSelectedChargeAfterEntrust = !this.isSelectedChargeAfterEntrust;
    this.refreshPreview();
  }

  /** She is about to choose how to pay it. */
  reportIntent() {
    const { nowPlan, nowCoupon, allAvailablePurchaseCredit } = this;
    if (nowPlan) planReports.beforePlans(nowCoupon, allAvailablePurchaseCredit, nowPlan);
  }

  private putInView(plan: Maybe<Plan>) {
    // What another plan holds mustn't stand beside it.
    if (this.infoBannerUrl && plan?.id !== this.plan?.id) this.infoBannerUrl = undefined;
    this.plan = plan;
  }

  private showOffer(groups: readonly PlanGroup[], defaultId: Maybe<string>) {
    const { plan: held, question } = this;
    // What she has chosen may not be sold to her.
    if (held && !groups.some((group) => holdsPlan(group, held))) this.wanted = {};
    const { plan, code } = chooseFirstPlan(groups, defaultId, this.wanted);
    // Without its row on the page she could neither see nor undo that choice.
    if (!plan?.auto_renew_before_enable?.is_display_v2) this.isSelectedChargeAfterEntrust = false;
    this.subscriptionGroups = groups;
    this.isLoading = false;
    this.putInView(plan);
    this.nowCoupon = code;
    // The price of the same is on its way already.
    if (plan && isEqual(question, this.question)) {
      this.plan = { ...plan, preview: held?.preview ?? null };
      return;
    }
    this.refreshPreview();
    if (plan) planReports.visitPlans(code, this.allAvailablePurchaseCredit, plan);
  }

  private get question() {
    return {
      id: this.plan?.id,
      is_charge_after_entrust: this.isSelectedChargeAfterEntrust,
      ...toCodeInput(this.nowCoupon),
    };
  }

  refreshPreview() {
    this.isResting = false;
    const { plan } = this;
    if (!plan) return;
    this.preview.ask(this.question, ({ me, subscription_type: answer }) => {
      const { plan: seen, nowCoupon: code } = this;
      const offersCode = (offer: Plan) =>
        getOfferedCodes(offer).some((offered) => offered.code === code?.code);
      // The plans may have been loaded anew since this was first asked.
      const held = seen ?? plan;
      this.plan = { ...held, preview: answer?.preview ?? null };
      // She has used it elsewhere.
      if (code && offersCode(held) && !offersCode(this.plan)) {
        this.wanted = { ...this.wanted, nowCoupon: null };
        this.applyCode(getOfferedCodes(this.plan)[0]);
      }
      this.infoBannerUrl = answer?.info_banner_config?.banner_url ?? null;
      this.infoBannerTips = answer?.info_banner_config?.tips;
      this.buySubscriptionPage = me?.buy_subscription_page;
      const herPlan = me?.subscription?.subscription_type;
      if (herPlan) this.canChangeSubscriptionType = herPlan.change_subscription_type_btn;
    });
  }
}
