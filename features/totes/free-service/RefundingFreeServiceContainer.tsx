/*
 * Confirms that the service is closed and tells what follows from it, depending on the held type.
 */
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Outcome } from '@/common/ui/layers/Outcome';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { CONTRACT_TYPE, useHeldType } from './parts/freeServiceTypes';

export default function RefundingFreeServiceContainer({
  navigation,
}: ScreenProps<'RefundingFreeService'>) {
  const type = useHeldType()?.type;
  // Every type but CONTRACT_TYPE gets the deposit text. An unknown type would too, so `type &&
  // note` below drops the note then.
  const note =
    type === CONTRACT_TYPE ? '如有需要可再次开通使用' : 'raz押金将在10个工作日内原路径退回';
  // The steps under this screen would close the service a second time.
  return (
    <TitledScreen title="raz" onBack={navigation.popToTop}>
      <Outcome title="已关闭raz" note={type && note} />
      <ActionBar>
        <ActionButton title="我知道了" onPress={navigation.popToTop} />
      </ActionBar>
    </TitledScreen>
  );
}
