/*
 * Sends the shopper from the cart towards the checkout by way of `getGiftGate`, which weighs the
 * preview against the gift chosen in `mallStore` and names one step. That step leads straight to
 * the checkout, to the gift panel, or to a question.
 */
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { GiftSelectPanel } from '@/features/product/kit/mall/GiftSelectPanel';
import { rootStores } from '@/stores';
import type { MallOrderPreview } from '@/stores/orders/MallStore';
import type { Maybe } from '@/stores/records';
import { getGiftGate } from './giftEntries';

/** Opens the checkout, unless a gift is still to be chosen or needs its colour and size. */
export function passGiftGate(navigation: AppNavigation, preview: Maybe<MallOrderPreview>) {
  const { mallStore, modalStore, panelStore } = rootStores;
  const gate = getGiftGate(preview, mallStore.selectedGiftId, mallStore.selectedGiftProducts);
  const checkOut = () =>
    navigation.navigate('MallShoppingCartCheckOrder', { isFromMallCart: true });

  if (gate.step === 'checkout') checkOut();
  else if (gate.step === 'specify') {
    panelStore.show(
      <GiftSelectPanel incentives={gate.incentives} navigation={navigation} action="checkOrder" />,
    );
  } else {
    // Whatever step is left lands here. Declining the gift runs `checkOut`, so she can still order
    // without it; the other button carries no handler of its own.
    modalStore.show(
      <CustomAlertView
        message="你有赠品还未领取哦～"
        cancel={{ title: '不要赠品', type: 'normal', onClick: checkOut }}
        other={[{ title: '去领赠品', type: 'highLight' }]}
      />,
    );
  }
}
