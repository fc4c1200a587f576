import { observer } from 'mobx-react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import type { Incentive } from '../kit/profileService';
import { MeasuresPage } from './measures/MeasuresPage';
import { measuresTexts } from './measures/measuresTexts';
import { useHeightAndWeight } from './measures/useHeightAndWeight';
import { useTapeQuestion } from './measures/useTapeQuestion';
import { estimateMissingSizes } from './sizeFields';
import { saveForIncentive, showIncentive } from './sizeRequests';
import { useOnClose } from './useOnClose';

const COMPARING_TOAST_MS = 3000;

/** Her measures without the usual sizes, for the several purposes that its parameters tell. */
export default observer(function OnlyStyleContainer({
  navigation,
  route,
}: ScreenProps<'OnlyStyle'>) {
  const mode = route.params ?? {};
  const { currentCustomerStore: customer, modalStore, appStore } = rootStores;
  const { shown, pick, forSaving } = useHeightAndWeight(() => customer.style, mode.picks);
  const hasTape = useTapeQuestion(mode.openProductsSizeFilter ? refuseFitFirst : undefined);
  const sender = useSender();
  useOnClose(mode.onRefreshSizeChart);

  function refuseFitFirst() {
    modalStore.show(
      <CustomAlertView
        title="暂无法开启"
        message="完善尺码信息，即可开启合身优先推荐（建议使用卷尺）"
        cancel={{ title: '我知道了', type: 'highLight', onClick: () => navigation.goBack() }}
      />,
    );
  }

  function finish(incentive: Incentive) {
    if (incentive) showIncentive(navigation, incentive);
    else navigation.pop(mode.singlePage ? 2 : 1);
    if (!mode.openProductsSizeFilter) return;
    appStore.showToastWithOpacity('正在比对尺码\n预计3分钟后生效', COMPARING_TOAST_MS);
    mode.openFitFirstSuccess?.();
  }

  function save() {
    const measures = forSaving();
    if (!measures) return;
    const estimates =
      (mode.singlePage || mode.styleIncomplete) && estimateMissingSizes(customer.style, measures);
    const { bra_size, cup_size } = mode.picks ?? {};
    const style = { ...measures, bra_size, cup_size, ...estimates };
    sender.run(() => saveForIncentive(style), { onAnswer: finish });
  }

  return (
    <TitledScreen hasBottomLine={false}>
      <MeasuresPage
        {...measuresTexts(mode)}
        shown={shown}
        hasTape={hasTape}
        isNextDisabled={mode.openProductsSizeFilter && !customer.hasCompleteSizesForFitFirst(shown)}
        onPick={(picked) => {
          pick(picked);
          mode.onPick?.(picked);
        }}
        sender={sender}
        onNext={save}
      />
    </TitledScreen>
  );
});
