/*
 * Shows one product from a tote with its price and leads on to buying it. The container loads the
 * product by the id in the route and passes it to `ProductPage` once running interactions are
 * over; until then `Awaited` fills the screen. It also owns the scroll state, which the page's
 * list drives and the fading bar reads. The page draws its sections in a list whose visibility
 * reports go to `usePageVideos`, which starts and leaves the two videos.
 */
import type { ResultOf } from 'gql.tada';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_FREEPURCHASE_PRODUCT_DETAIL } from '@/api/groups/products';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { type ListScroll, useListScroll } from '@/common/paging/useListScroll';
import {
  FadingNavigationBar,
  useFadingBarHeight,
} from '@/common/products/banner/FadingNavigationBar';
import { colors, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Spinner } from '@/common/ui/motion/Spinner';
import { scaleSize } from '@/common/ui/scaleSize';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { CoverVideo } from '../video/CoverVideo';
import { ProductBrief, ProductDetails } from './productSections';
import { type ProductDetail, TopPager } from './TopPager';
import { usePageVideos } from './usePageVideos';

/**
 * The order here is the order on the page. The names are also the keys of `sections`, and
 * `usePageVideos` looks for 'ProductSwiper' and 'ProductBrandVideo' among the visible items, so a
 * rename has to be made there too.
 */
const SECTIONS = ['ProductSwiper', 'ProductBrief', 'ProductDetails', 'ProductBrandVideo'] as const;
/**
 * At 1 percent a section counts as seen almost until its last edge is gone. Kept outside the
 * component because FlatList does not allow this object to change between renders.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 1 };

type Props = ScreenProps<'FreePurchaseProduct'>;

const readProduct = ({ product }: ResultOf<typeof QUERY_FREEPURCHASE_PRODUCT_DETAIL>) => product;

export default function FreePurchaseProductContainer(props: Props) {
  const id = props.route.params.toteProduct.product?.id;
  const answer = useNeededAnswer(
    SERVICE_TYPES.products.QUERY_FREEPURCHASE_PRODUCT_DETAIL,
    readProduct,
    { id },
  );
  const product = answer.found;
  // `detail` trails `product`: a product that is there at the first render is drawn at once, a
  // later one after the effect below has run. The page and the bar's title read `detail`, so both
  // change together.
  const [detail, setDetail] = useState(product);
  const scroll = useListScroll();
  const barHeight = useFadingBarHeight();
  // Drawn at once, the page would stall while it slides in.
  useEffect(() => afterInteractions(() => setDetail(product)), [product]);

  return (
    <View style={styles.screen}>
      <FadingNavigationBar
        scrollY={scroll.value}
        fadeBetween={[300, 400]}
        title={detail?.title ?? '商品详情'}
      />
      {detail ? (
        <ProductPage {...props} detail={detail} scroll={scroll} />
      ) : (
        <Awaited
          answer={answer}
          waiting={<Spinner style={styles.spinner} />}
          style={{ marginTop: barHeight + 20 }}
        />
      )}
    </View>
  );
}

/**
 * Mounted once there is a detail. The videos are created here and not in the container, so the
 * product video's autoplay delay counts from the drawn page and not from the start of loading.
 */
function ProductPage({
  navigation,
  route,
  detail,
  scroll,
}: Props & { detail: ProductDetail; scroll: ListScroll }) {
  const { toteId, toteProduct } = route.params;
  const videos = usePageVideos(navigation);
  // The bar lies over the list, so the content starts lower by the bar's height.
  const paddingTop = useFadingBarHeight();
  const { brand } = detail;

  // A product without a brand leaves its video section empty, though the list still holds the
  // item. The price comes from the tote product in the route, while the rest is read from the
  // loaded detail.
  const sections = {
    ProductSwiper: <TopPager detail={detail} videos={videos} />,
    ProductBrief: (
      <ProductBrief detail={detail} price={toteProduct.transition_info?.modified_price} />
    ),
    ProductDetails: <ProductDetails detail={detail} />,
    ProductBrandVideo: brand && (
      <CoverVideo
        testID="brand-video"
        video={videos.brand}
        manager={videos.manager}
        source={brand.video_url}
        cover={brand.cover_image_url}
      />
    ),
  };

  // The video is left first, since this page can stay mounted under the next screen, where it
  // would play on unseen.
  function buy() {
    videos.manager.leavePlayingVideo();
    navigation.navigate('ToteBuyClothes', { toteId, toteProduct });
  }

  // `data` is the same array at every render. The inline `renderItem` is what changes and makes
  // the list draw its sections again.
  return (
    <>
      <Animated.FlatList
        testID="free-purchase-page"
        data={SECTIONS}
        keyExtractor={(name) => name}
        renderItem={({ item }) => sections[item]}
        // A player that is scrolled away keeps its media and its place.
        removeClippedSubviews={false}
        viewabilityConfig={VIEWABILITY}
        onViewableItemsChanged={videos.onViewableItemsChanged}
        scrollEventThrottle={16}
        onScroll={scroll.binding.onScroll}
        contentContainerStyle={[styles.content, { paddingTop }]}
      />
      <ActionBar>
        <ActionButton title="立即购买" onPress={buy} />
      </ActionBar>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  spinner: { alignSelf: 'center' },
  content: { paddingHorizontal: scaleSize(16), paddingBottom: space.large },
});
