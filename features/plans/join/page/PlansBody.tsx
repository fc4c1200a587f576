/*
 * Lays out the page where a plan is picked and paid for: a scrolling column of cards above a fixed
 * payment bar. PlanChoice holds the state; this component reads it, hands values down and passes
 * its methods on as callbacks, so a tap changes the choice and the observer draws again. The cards
 * that describe the chosen plan are all given the same `nowPlan`, so they can't disagree.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { type PayButtonState, PaymentBottom } from '../../parts/PaymentBottom';
import { PlansAgreement } from '../../parts/PlansAgreement';
import { SinglePlansBanner } from '../../parts/SinglePlansBanner';
import type { PlanChoice } from '../PlanChoice';
import { holdsPlan, plansOf } from '../planRules';
import { AutoRenewOption } from './AutoRenewOption';
import { PlanCard } from './PlanCard';
import { PlanInfoBanner } from './PlanInfoBanner';
import { PlanIntervalSwitch } from './PlanIntervalSwitch';
import { PlanPriceSummary } from './PlanPriceSummary';
import { UnionMemberCard } from './UnionMemberCard';

interface Props {
  choice: PlanChoice;
  /**
   * False makes the cards deaf to touches, though the page can still be scrolled. The payment bar
   * lies outside this lock and depends on `payButton`.
   */
  isFree: boolean;
  payButton: PayButtonState;
  selectCoupon(): void;
  onClickPayButton(): void;
  /**
   * The partner purchase has its own button on its card, apart from the payment bar.
   */
  onClickPayUnionMember(): void;
  onClickChangeSubscriptionType(): void;
}

export const PlansBody = observer(({ choice, isFree, payButton, ...props }: Props) => {
  const { nowPlan, isSelectedChargeAfterEntrust: isAutoRenew } = choice;
  // Without a plan there is nothing to price or to pay for, so the payment bar is left out too.
  if (!nowPlan) return null;
  // Empty groups go before the count is taken: if one of two groups is empty, groupCount is 1 and
  // the remaining card gets the wide layout.
  const groups = choice.subscriptionGroups.filter((group) => plansOf(group).length > 0);

  // choosePlan and toggleAutoRenew are handed down as bare functions, so PlanChoice has to keep
  // them bound to itself. The info banner is keyed by its url: another picture mounts it anew,
  // which closes tips opened for the one before.
  return (
    <>
      <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
        {/* What is being paid stays as it was. */}
        <View collapsable={false} pointerEvents={isFree ? 'auto' : 'none'}>
          <LinearGradient colors={[colors.white, colors.wash]}>
            <SinglePlansBanner />
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.cards}
            >
              {groups.map((group) => {
                // Its id is also the card's key, so choosing another variant of the group keeps
                // the same card mounted.
                const [plan] = plansOf(group);
                // The card receives `nowPlan`, not its own first plan. If the month card comes
                // first and the quarter card is chosen, the two differ, and getPriceTag needs both
                // to leave out the month card's tag.
                const chosen = holdsPlan(group, nowPlan)
                  ? { plan: nowPlan, isAutoRenew }
                  : undefined;
                return (
                  plan && (
                    <PlanCard
                      key={plan.id}
                      plan={plan}
                      chosen={chosen}
                      groupCount={groups.length}
                      onChoose={choice.choosePlan}
                    />
                  )
                );
              })}
            </ScrollView>
          </LinearGradient>
          <UnionMemberCard plan={nowPlan} onPress={props.onClickPayUnionMember} />
          <PlanInfoBanner
            key={choice.infoBannerUrl}
            url={choice.infoBannerUrl}
            tips={choice.infoBannerTips}
            promotionUrl={nowPlan.operation_plan?.banner_v4_url}
          />
          <PlanIntervalSwitch
            plan={nowPlan}
            variants={choice.variants}
            onChoose={choice.choosePlan}
          />
          <PlanPriceSummary plan={nowPlan} choice={choice} selectCoupon={props.selectCoupon} />
          <AutoRenewOption
            plan={nowPlan}
            isChosen={isAutoRenew}
            onToggle={choice.toggleAutoRenew}
          />
          <PlansAgreement />
        </View>
      </ScrollView>
      <PaymentBottom
        nowPlan={nowPlan}
        payButton={payButton}
        buySubscriptionPage={choice.buySubscriptionPage}
        canChangeSubscriptionType={choice.canChangeSubscriptionType}
        onClickPayButton={props.onClickPayButton}
        onClickChangeSubscriptionType={props.onClickChangeSubscriptionType}
      />
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.wash },
  cards: { gap: 8, paddingHorizontal: space.medium, paddingTop: 12 },
});
