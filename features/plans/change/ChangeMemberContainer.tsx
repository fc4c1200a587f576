import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { Outcome } from '@/common/ui/layers/Outcome';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { usePictureSize } from '@/common/ui/pictures/usePictureSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useAnswer } from '@/common/useAnswer';
import { useBackKey } from '@/common/useBackKey';
import { usePayingScreen } from '../usePayingScreen';
import { ChangeOptions } from './rules/ChangeOptions';
import { PlanChange } from './rules/PlanChange';

const COMPARISON = 'subscription_type_change_rule_service_comparison_v2';

export default function ChangeMemberContainer({ navigation }: ScreenProps<'ChangeMember'>) {
  const [isDone, setIsDone] = useState(false);
  const change = usePayingScreen(() => new PlanChange(() => setIsDone(true)));
  const offer = useAnswer(SERVICE_TYPES.common.QUERY_SUBSCRIPTION_CHANGE_RULES, {});
  const banners = useAnswer(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, {
    display_position: 'subscription_type_change_rule_banner',
  })?.banner_group?.banners;
  const comparisonUrl = banners?.find(({ extra }) => extra === COMPARISON)?.image_url;
  const comparisonSize = usePictureSize(comparisonUrl);

  // The plan page below still offers the old plan.
  useBackKey(() => {
    if (isDone) navigation.popToTop();
    return isDone;
  });

  if (isDone) {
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
  if (!comparisonSize) {
    return (
      <TitledScreen title="更换套餐" hasBottomLine={false}>
        <PageSpinner size={30} />
      </TitledScreen>
    );
  }

  const rules = offer?.subscription_type_change_rules;
  return (
    <ChangeOptions
      rules={rules ?? []}
      current={rules && offer?.me?.subscription}
      comparison={{ uri: comparisonUrl, pixelHeight: comparisonSize.height }}
      onChoose={(rule) => change.choose(rule)}
    />
  );
}
