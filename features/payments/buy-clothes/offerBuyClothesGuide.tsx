import { Spotlight } from '@/common/guides/Spotlight';
import { rootStores } from '@/stores';

const TARGETS = ['garments to buy'] as const;

/** Shows the guide until she has tapped it away once. */
export function offerBuyClothesGuide() {
  const { guideStore, modalStore } = rootStores;
  if (guideStore.buyClothesGuideShowed) return;
  function finish() {
    modalStore.hide();
    guideStore.buyClothesGuideShowed = true;
  }
  modalStore.show(
    <Spotlight
      targets={TARGETS}
      title="勾选喜欢的商品，一起购买更优惠"
      action="我知道了"
      onPress={finish}
    />,
  );
}
