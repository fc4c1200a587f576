/*
 * Lets her pick one of the rules by which her plan can change, and pays for it through the shared
 * checkout. It waits for the rules and, where there is one, for the size of the comparison
 * picture, then hands both to `ChangeOptions`. A tap there comes back to `choose`, which passes
 * `planChangeFlow` to the checkout. Once `leadOn` is called the same screen shows the success in
 * place of the plans.
 */
import type { ResultOf } from 'gql.tada';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_NEW_BANNER_GROUP } from '@/api/groups/banner';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { Awaited } from '@/common/ui/layers/Awaited';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { Outcome } from '@/common/ui/layers/Outcome';
import { usePictureSize } from '@/common/ui/pictures/usePictureSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { usePricePreview } from '@/features/payments/kit/usePricePreview';
import { rootStores } from '@/stores';
import { usePlanCheckout } from '../usePlanCheckout';
import { planChangeFlow } from './planChangeFlow';
import { ChangeOptions } from './rules/ChangeOptions';
import { type ChangeRule, getConfirmation, getTargetName } from './rules/ChangeRule';

const COMPARISON = 'subscription_type_change_rule_service_comparison_v2';

/**
 * Null or undefined when the answer has no group, so the search for the picture below uses `?.`.
 */
const readBanners = ({ banner_group }: ResultOf<typeof QUERY_NEW_BANNER_GROUP>) =>
  banner_group?.banners;

export default observer(function ChangeMemberContainer({
  navigation,
}: ScreenProps<'ChangeMember'>) {
  const [isDone, setIsDone] = useState(false);
  const { checkout } = usePlanCheckout(navigation, 'planChange', {
    covered: ['requesting', 'checking'],
    leadOn: () => setIsDone(true),
  });
  // Every rule has a price of its own, and the screen asks for all at once.
  const preview = usePricePreview(SERVICE_TYPES.common.QUERY_SUBSCRIPTION_CHANGE_RULES, (answer) =>
    answer.me && answer.subscription_type_change_rules ? 0 : null,
  );
  const banners = useNeededAnswer(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, readBanners, {
    display_position: 'subscription_type_change_rule_banner',
  });
  const comparisonUrl = banners.found?.find(({ extra }) => extra === COMPARISON)?.image_url;
  const comparisonSize = usePictureSize(comparisonUrl);

  // The early returns must stay below the hooks, as React needs the same hooks in the same order
  // on each render.
  if (isDone) {
    // The plan page below still offers the old plan.
    return (
      <TitledScreen title="更换套餐" hasBottomLine={false} onBack={navigation.popToTop}>
        <Outcome
          title="更换套餐成功"
          markSize={76}
          button={{ title: '返回首页', onPress: () => navigation.navigate('Home') }}
        />
      </TitledScreen>
    );
  }
  // Null or undefined until there is an answer to show. The reader above gives null unless both
  // `me` and the rules are there, and 0 otherwise, as no single price fits the whole list.
  const offer = preview.latest;
  // It stands above the plans, and would push them away under her finger.
  const awaitsComparison = comparisonUrl ? !comparisonSize : banners.status === 'asking';
  if (!offer || awaitsComparison) {
    return (
      <TitledScreen title="更换套餐" hasBottomLine={false}>
        <Awaited answer={preview.search} />
      </TitledScreen>
    );
  }

  function choose({ id, to_subscription_type: target }: ChangeRule) {
    // Looks the rule up by id in the latest answer at each call, so that a renewed answer counts
    // and not the rule as it was when tapped. If the rule has gone, `describe` gives undefined and
    // `onFree` does nothing.
    const getRule = () =>
      preview.latest?.subscription_type_change_rules?.find((rule) => rule.id === id);
    const price = preview.reckon(() => getRule()?.preview?.final_price ?? 0);
    const describe = () => getRule() && { what: { ruleId: id, planId: target?.id } };
    // Leaves out `onFree`, so agreeing to the question can't bring the same question up again.
    const change = () => checkout.pay(planChangeFlow, describe, price);

    function onFree() {
      const rule = getRule();
      if (!rule) return;
      rootStores.modalStore.show(
        <CustomAlertView
          title={`即将切换到${getTargetName(rule)}套餐`}
          message={getConfirmation(rule)}
          cancel={{ title: '取消', type: 'highLight' }}
          other={[{ title: '确定', type: 'highLight', onClick: change }]}
        />,
      );
    }
    checkout.pay(planChangeFlow, describe, price, { onFree });
  }

  return (
    <ChangeOptions
      rules={offer.subscription_type_change_rules ?? []}
      current={offer.me?.subscription}
      comparison={{ uri: comparisonUrl, pixelHeight: comparisonSize?.height ?? 0 }}
      onChoose={choose}
    />
  );
});
