/*
 * Shows a gift from the route's own data at once and swaps in the queried product when an answer
 * brings one. The incentives and the join state decide the gift and its claim button, and a tap on
 * that button opens a panel with the same incentives. One scroll value ties the scroll view to the
 * navigation bar above it.
 */
import { observer } from 'mobx-react';
import { Animated, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { FadingNavigationBar } from '@/common/products/banner/FadingNavigationBar';
import { getPhotos } from '@/common/products/ProductDetail';
import { colors, space } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { scaleSize } from '@/common/ui/scaleSize';
import { useAnswer } from '@/common/useAnswer';
import { rootStores } from '@/stores';
import { Bar, BarButton } from '../details/bars/barParts';
import { ProductDetailKit as Kit } from '../details/ProductDetailKit';
import { GiftSelectPanel } from '../kit/mall/GiftSelectPanel';
import { getClaimButton, getGift } from '../kit/mall/giftRules';
import { showCataloguePhoto, showDetailPhoto } from '../kit/photos/showProductPhotos';
import { SectionTitle, sectionFrame } from '../kit/SectionTitle';

/** One gift of the mall in full, and the button that claims it. */
function GiftProductDetailContainer({ navigation, route }: ScreenProps<'GiftProductDetail'>) {
  // The route must carry the item and the incentives, since both are read before an answer has
  // come. Its id belongs to the gift plan and not to the product, hence the new name.
  const { item, incentives, join_state, id: planId } = route.params;
  const { currentCustomerStore, panelStore } = rootStores;
  const scroll = useListScroll();
  // After a failure the page keeps what the mall knew of the gift.
  const answer = useAnswer(SERVICE_TYPES.products.QUERY_PRODUCT_DETAIL, { id: item.id });
  // Until there is an answer, or when it holds no product, the item of the route is drawn, so the
  // code below can count on a product.
  const product = answer?.product ?? item;
  const gift = getGift(incentives);
  // Its fields are spread onto the button ahead of style and onPress, so those two win over fields
  // of the same name.
  const button = getClaimButton(gift, join_state);

  // Nothing is claimed at this point: the panel gets the plan's id, with this page's gift as the
  // selected one.
  function claim() {
    panelStore.show(
      <GiftSelectPanel
        incentives={incentives}
        navigation={navigation}
        action="goBack"
        selectedGiftId={gift.id}
        giftPlanId={planId}
      />,
    );
  }

  // Accessories get no size chart. A product without a category counts as no accessory, so it does
  // get one.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <Animated.ScrollView
        onScroll={scroll.binding.onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      >
        <Kit.Swiper
          data={getPhotos(product)}
          hiddenStickers
          showFullScreenPhotos={(index) => showCataloguePhoto(product, index)}
        />
        <Kit.ProductDetailsTitleView
          product={product}
          isSale
          showQualityTag
          showQualityInfomation
        />
        {!product.category?.accessory && (
          <View style={[sectionFrame, styles.sizes]}>
            <SectionTitle title="尺码表" />
            <Kit.ProductSizeChart
              sizes={product.product_sizes}
              customerInfo={currentCustomerStore.style}
            />
          </View>
        )}
        <Kit.ProductDescription
          product={product}
          hiddenBrand
          showProductDetailPhotos={(photo) => showDetailPhoto(product, photo)}
        />
      </Animated.ScrollView>
      <FadingNavigationBar
        scrollY={scroll.value}
        fadeBetween={[0, scaleSize(50)]}
        title={product.title}
        hasBottomLine
      />
      <Bar style={styles.bar}>
        <BarButton {...button} style={styles.claim} onPress={claim} />
      </Bar>
    </SafeAreaView>
  );
}

/**
 * As an observer the page redraws when the customer's style, which the size chart is given,
 * changes in its store.
 */
export default observer(GiftProductDetailContainer);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  sizes: { paddingBottom: space.large },
  bar: { paddingLeft: space.medium },
  claim: { marginLeft: 0 },
});
