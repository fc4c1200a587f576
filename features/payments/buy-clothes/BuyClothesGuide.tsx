import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useInsets } from '@/common/ui/edges/useInsets';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';

interface Props {
  onFinishedGuide(): void;
  style?: StyleProp<ViewStyle>;
}

function BuyClothesGuide({ onFinishedGuide, style }: Props) {
  return (
    <Backdrop style={[styles.layer, { paddingTop: useInsets().top }]}>
      <Touchable aria-label="我知道了" style={style} onPress={onFinishedGuide}>
        <AppImage
          source={require('@/assets/images/payments/buy_guide.webp')}
          description="勾选喜欢的商品，一起购买更优惠"
          style={styles.picture}
        />
      </Touchable>
    </Backdrop>
  );
}

/** Shows the guide until she has tapped it away once. */
export function offerBuyClothesGuide() {
  const { guideStore, modalStore } = rootStores;
  if (guideStore.buyClothesGuideShowed) return;
  function finish() {
    modalStore.hide();
    guideStore.buyClothesGuideShowed = true;
  }
  modalStore.show(<BuyClothesGuide onFinishedGuide={finish} />);
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-start' },
  picture: { width: scaleSize(375), height: scaleSize(278) },
});
