import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';

/** For `modalStore.show`: has she a tape measure at hand? */
export function RuleTipsView({ changeHasRule }: { changeHasRule(hasTape: boolean): void }) {
  return (
    <CustomAlertView
      title="请使用卷尺测量填写"
      message="只有提供准确的个人身材数据，智能尺码推荐才会更精准，选码无忧更省心"
      cancel={{ title: '我没卷尺', type: 'normal', onClick: () => changeHasRule(false) }}
      other={[{ title: '我有卷尺', type: 'highLight', onClick: () => changeHasRule(true) }]}
    />
  );
}
