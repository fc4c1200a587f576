import { isShown } from '@/common/guides/guideTargets';
import { Spotlight } from '@/common/guides/Spotlight';
import { rootStores } from '@/stores';

const TARGETS = ['garments to buy'] as const;

/** Shows the guide until she has tapped it away once. It waits for a tote with more to buy. */
export function offerBuyClothesGuide() {
  const { guideStore, modalStore } = rootStores;
  if (guideStore.buyClothesGuideShowed || !isShown(TARGETS)) return;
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
