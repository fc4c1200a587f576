/*
 * Maps the names of product page sections to functions that draw them. Each function gets the
 * page's props and returns a node, or a falsy value that React draws as nothing. The table keeps
 * no state: it reads `page` and the customer store whenever a section is drawn, and taps go back
 * to the page or to navigation through the small helpers above it. `page.product` may still be
 * absent, so sections either lean on `page.shown`, pass on undefined values, or draw an empty
 * shape that holds their room.
 */
import range from 'lodash/range';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WechatAdvisorContactChannels } from '@/common/advisor/WechatAdvisorContactChannels';
import { AdvisorBanner } from '@/common/products/AdvisorBanner';
import { getPhotos, type Sticker } from '@/common/products/ProductDetail';
import { radius, space } from '@/common/theme';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { scaleSize } from '@/common/ui/scaleSize';
import type { DetailSection } from '@/common/viewability/getProductDetailChanges';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { reportDetailPhotoVisit } from '../kit/photos/FullScreen';
import { showCataloguePhoto, showDetailPhoto } from '../kit/photos/showProductPhotos';
import { sectionFrame } from '../kit/SectionTitle';
import { SIZE_AREA_HEIGHT } from '../kit/sizes/ProductDetailsSize';
import { MemberActivityRoom, ProductActivityBanner } from './banners/ProductActivityBanner';
import { ProductDetailKit as Kit } from './ProductDetailKit';
import type { ProductPage } from './ProductPage';
import type { PageProps } from './useProductPage';

/**
 * Put together once, as the module loads, so the origin in `settings` must be known by then.
 */
const IRONING_TIPS = `${settings.staticOrigin}/pages/iron_clothes_tip/index.html`;

/**
 * A function and not a constant, so that every draw reads the present value. A constant would
 * freeze the state she had when the module loaded.
 */
const isSubscriber = () => rootStores.currentCustomerStore.isSubscriber;

/**
 * Takes anything with an `id`, which lets the swiper's stickers and the description's photos share
 * the same way in.
 */
function openDetailPhoto(page: ProductPage, photo: Pick<Sticker, 'id'>) {
  reportDetailPhotoVisit();
  showDetailPhoto(page.shown, photo);
}

/**
 * Shared by the size picker and the simplified chart. The values are read at the tap and not at
 * the draw, so a recommendation that came in between is passed along; without a product or a fit
 * those fields are undefined.
 */
function openSizeChart({ page, navigation }: PageProps) {
  navigation.navigate('SizeChart', {
    id: page.productId,
    productSizes: page.product?.product_sizes,
    category: page.shown.category,
    realtimeRecommendedSize: page.fit?.recommended_size,
  });
}

function openBrand({ page, navigation }: PageProps) {
  const { brand } = page.shown;
  // A brand without an id leaves the tap without effect. `push` puts a fresh Brand screen on the
  // stack even if another one already lies further down.
  if (brand?.id) navigation.push('Brand', { brandId: brand.id, bannerUrl: brand.image_url });
}

/**
 * Both photo sections come through here, so the swiper gets the same photos and handlers in either
 * case. The placeholder differs in its flag and in leaving out the stickers.
 */
const drawPhotos = ({ page }: PageProps, isPlaceholder = false) => (
  <Kit.Swiper
    data={getPhotos(page.shown)}
    feeds={page.feeds}
    isPlaceholder={isPlaceholder}
    hiddenStickers={isPlaceholder}
    onFirstPhoto={() => {
      // Kept on the page, so that the placeholder's swiper and the real one set the same flag.
      page.hasFirstPhoto = true;
    }}
    showFullScreenPhotos={(index) => showCataloguePhoto(page.shown, index)}
    showProductDetailPhotos={(sticker) => openDetailPhoto(page, sticker)}
  />
);

/**
 * Has the height of the real size area, so that the sections below stay put when the sizes replace
 * it. The four boxes and their gaps take 4 × 46 + 3 × 8 = 208 in width, besides the padding.
 */
const WaitingSizes = () => (
  <View style={styles.waitingSizes}>
    {range(4).map((size) => (
      <GreyShape key={size} style={styles.waitingSize} />
    ))}
  </View>
);

/** What the page hands to each of its sections. They are drawn inside an observer. */
export const SECTIONS = {
  CataloguePhotosPlaceholder: (parts) => drawPhotos(parts, true),

  CataloguePhotos: (parts) => drawPhotos(parts),

  // For a subscriber this still may draw nothing, as `MemberActivityRoom` checks for itself
  // whether a strip is expected.
  ActivityBannerPlaceholder: () => isSubscriber() && <MemberActivityRoom />,

  ActivityBanner: ({ page }) => (
    <ProductActivityBanner
      id={page.productId}
      isMallProduct={page.isMall}
      isSubscriber={isSubscriber()}
    />
  ),

  // A mall product shows both the tag and the quality information. Otherwise a subscriber sees
  // neither, and anyone else sees the tag, plus the information unless the type is 'Accessory'.
  // While the product is absent its type is undefined, so the information counts as wanted.
  Title: ({ page, navigation }) => (
    <Kit.ProductDetailsTitleView
      product={page.shown}
      isSale={page.isMall}
      showQualityTag={page.isMall || !isSubscriber()}
      showQualityInfomation={page.isMall || (!isSubscriber() && page.product?.type !== 'Accessory')}
      navigation={navigation}
    />
  ),

  Sizes(parts) {
    const { page } = parts;
    const sizes = page.product?.product_sizes;
    // Sizes that are already there still wait while the fit is being asked for, so the
    // recommendation doesn't change a row that she is about to tap. An empty list isn't falsy and
    // goes on to the real component.
    if (!sizes || page.fitStatus === 'asking') return <WaitingSizes />;
    // Without a fit the recommendation props are undefined and `hasStylesForRecommend` is false
    // without asking the store. `chooseSize` is handed over detached from `page`, so it must work
    // when called as a plain function.
    return (
      <Kit.ProductDetailsSize
        productSizes={sizes}
        currentSize={page.currentSize}
        realtimeRecommendedSize={page.fit?.recommended_size}
        realtimeFitMessages={page.fit?.product_sizes}
        lockMessage={page.fit?.recommended_message}
        isSubscriber={isSubscriber()}
        hasStylesForRecommend={
          !!page.fit && rootStores.currentCustomerStore.hasStylesForRecommend()
        }
        shouldShowReasons={!page.isAccessory}
        hiddenRule={page.isVirtual}
        onSelect={page.chooseSize}
        pushToSizeChart={() => openSizeChart(parts)}
      />
    );
  },

  FreeService: ({ page, navigation }) => (
    <Kit.ProductDetailFreeservice
      freeService={rootStores.currentCustomerStore.freeService}
      isAccessory={page.isAccessory}
      navigation={navigation}
    />
  ),

  // The test is for the product and not for its sizes: as soon as the product is there the blank
  // gives way to the chart, which is told by `hidden` to stay away for a virtual product.
  SizesChart: (parts) =>
    parts.page.product ? (
      <Kit.ProductSimplifiedSizeChart
        productSizes={parts.page.product.product_sizes}
        isAccessory={parts.page.isAccessory}
        isSubscriber={isSubscriber()}
        hidden={parts.page.isVirtual}
        pushToSizeChart={() => openSizeChart(parts)}
      />
    ) : (
      // Most of what follows has yet to come: nothing of it is in view before, to be pushed away.
      <View style={styles.waitingRest} />
    ),

  OtherProducts: ({ page, navigation }) => (
    <Kit.OtherProducts
      otherProducts={page.product?.other_products_in_catalog_photos}
      inSwap={page.canSwap}
      navigation={navigation}
    />
  ),

  // Takes the first look alone. A missing product, a missing list and an empty list all give
  // undefined.
  Look: ({ page, navigation }) => (
    <Kit.LookBook data={page.product?.primary_looks?.[0]} navigation={navigation} />
  ),

  ServiceIntroduction: ({ navigation }) => <Kit.ServiceIntroduction navigation={navigation} />,

  // `styles.advisor` stands after `sectionFrame`, so its height and centring win over the same
  // keys in the frame.
  AdvisorBanner: ({ navigation }) =>
    !isSubscriber() && (
      <AdvisorBanner
        bannerType="unsubscription_product_detail_advisor"
        channel={WechatAdvisorContactChannels.selection_product_detail_page}
        navigation={navigation}
        style={[sectionFrame, styles.advisor]}
        imageStyle={styles.advisorPicture}
      />
    ),

  Description: (parts) => (
    <Kit.ProductDescription
      product={parts.page.shown}
      hiddenBrand={parts.page.isMall || parts.page.isVirtual}
      productDetailPhotoTip={parts.page.showsPhotoTip}
      showProductDetailPhotos={(photo) => openDetailPhoto(parts.page, photo)}
      pushToBrandDetail={() => openBrand(parts)}
      rhytidectomyTricks={() =>
        parts.navigation.navigate('WebPage', { uri: IRONING_TIPS, hideShareButton: true })
      }
    />
  ),
} satisfies Partial<Record<DetailSection, (parts: PageProps) => ReactNode>>;

const styles = StyleSheet.create({
  waitingSizes: {
    height: SIZE_AREA_HEIGHT,
    flexDirection: 'row',
    gap: 8,
    paddingTop: 4,
    paddingHorizontal: space.medium,
  },
  waitingSize: { width: 46, height: 34 },
  waitingRest: { height: 500 },
  advisor: { height: 132, alignItems: 'center', justifyContent: 'center' },
  advisorPicture: { width: scaleSize(343), height: scaleSize(68), borderRadius: radius.medium },
});
