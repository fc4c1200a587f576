import { makeAutoObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { planReports } from '@/common/analytics/planReports';
import { PricePreview } from '@/features/payments/kit/PricePreview';
import type { Maybe } from '@/stores/records';
import type { ChangeButton, DiscountCode, Plan, PlanGroup } from '../Plan';
import {
  chooseFirstPlan,
  getOfferedCodes,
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
  isLoading = true;
  infoBannerUrl: Maybe<string> = null;
  infoBannerTips: Maybe<string> = null;
  buySubscriptionPage: Maybe<string> = null;
  canChangeSubscriptionType: Maybe<ChangeButton> = null;
  /** With its latest preview. */
  private plan: Maybe<Plan> = null;
  private latestLoad = 0;
  private readonly preview = new PricePreview(
    SERVICE_TYPES.common.QUERY_SUBSCRIPTION_TYPE,
    ({ subscription_type }) => subscription_type?.preview?.final_price,
  );

  constructor() {
    const { ref } = observable;
    makeAutoObservable<this, 'preview' | 'plan'>(
      this,
      { subscriptionGroups: ref, plan: ref, nowCoupon: ref, preview: false },
      { autoBind: true },
    );
  }

  /** Its price is blank until it holds for what is chosen now. */
  get nowPlan(): Maybe<Plan> {
    const { plan, preview } = this;
    if (!plan?.preview) return plan;
    return { ...plan, preview: { ...plan.preview, final_price: preview.price } };
  }

  get availableCoupons(): DiscountCode[] {
    return this.nowPlan ? getOfferedCodes(this.nowPlan) : [];
  }

  /** The month and quarter cards of the chosen plan. */
  get variants(): readonly Plan[] {
    const { nowPlan } = this;
    return plansOf(nowPlan && this.subscriptionGroups.find((group) => holdsPlan(group, nowPlan)));
  }

  load(wanted: WantedPlan, onNeedsMigration: () => void) {
    this.isLoading = !this.nowPlan;
    this.latestLoad = QNetwork(
      SERVICE_TYPES.common.QUERY_EXTENDABLE_SUBSCRIPTION_TYPES,
      {},
      ({ data: { extendable_subscription_types_v3: offer }, idCounter }) => {
        if (idCounter !== this.latestLoad) return;
        if (offer?.needs_migration) return onNeedsMigration();
        this.showOffer(
          offer?.subscription_groups ?? [],
          offer?.default_select_subscription_type_id,
          wanted,
        );
      },
      () => {
        // The page stays as it was, or offers to try again.
        this.isLoading = false;
      },
    );
  }

  loadCredit() {
    QNetwork(SERVICE_TYPES.me.QUERY_AVAILABLE_PURCHASE_CREDIT, {}, ({ data: { me } }) => {
      this.allAvailablePurchaseCredit = me?.available_purchase_credit?.amount ?? 0;
    });
  }

  close() {
    this.preview.stop();
  }

  choosePlan(plan: Plan) {
    this.plan = plan;
    this.isSelectedChargeAfterEntrust = false;
    this.chooseCode(getOfferedCodes(plan)[0]);
  }

  chooseCode(code: Maybe<DiscountCode>) {
    this.nowCoupon = code;
    this.refreshPreview();
  }

  toggleAutoRenew() {
    this.isSelectedChargeAfterEntrust = !this.isSelectedChargeAfterEntrust;
    this.refreshPreview();
  }

  private showOffer(groups: readonly PlanGroup[], defaultId: Maybe<string>, wanted: WantedPlan) {
    const { plan, code } = chooseFirstPlan(groups, defaultId, wanted);
    // Without its row on the page she could neither see nor undo that choice.
    if (!plan?.auto_renew_before_enable?.is_display_v2) this.isSelectedChargeAfterEntrust = false;
    this.subscriptionGroups = groups;
    this.plan = plan;
    this.isLoading = false;
    this.chooseCode(code);
    if (plan) planReports.visitPlans(code, this.allAvailablePurchaseCredit, plan);
  }

  private refreshPreview() {
    const { plan } = this;
    if (!plan) return;
    const question = {
      id: plan.id,
      is_charge_after_entrust: this.isSelectedChargeAfterEntrust,
      ...toCodeInput(this.nowCoupon),
    };
    this.preview.ask(question, ({ me, subscription_type: answer }) => {
      this.plan = { ...plan, preview: answer?.preview ?? null };
      this.infoBannerUrl = answer?.info_banner_config?.banner_url;
      this.infoBannerTips = answer?.info_banner_config?.tips;
      this.buySubscriptionPage = me?.buy_subscription_page;
      const herPlan = me?.subscription?.subscription_type;
      if (herPlan) this.canChangeSubscriptionType = herPlan.change_subscription_type_btn;
    });
  }
}
