/*
 * Lays out everything above the mall's product list and decides where each press leads. The
 * sections arrive as props from the loading hook, while the feature texts are read from the
 * copy-writing store, which is why the component is an observer. Presses leave by three routes: a
 * link, a navigation that carries the column it came from, or the receiving of coupons. The top
 * activity and the home banner exclude each other, the activity coming first.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BannerImageList } from '@/common/banners/BannerImageList';
import { openLink } from '@/common/links/openLink';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import type { ListScroll } from '@/common/paging/useListScroll';
import { openCollection } from '@/common/products/list/openListItem';
import { requireSignIn } from '@/common/requireSignIn';
import { space } from '@/common/theme';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import type { MallProduct } from '../list/listSources';
import { receiveCoupons } from '../receiveCoupons';
import { type MallCollection, MallCollectionGrid } from './MallCollectionGrid';
import { MallHomeBanner } from './MallHomeBanner';
import { MallProductStrip } from './MallProductStrip';
import { MallRecommendBlock } from './MallRecommendBlock';
import type { ActivityBanner, MallSections } from './useMallSections';

/**
 * The sections are spread in flat by the parent, next to the screen's own navigation and route and
 * the scroll object that the banner listens to.
 */
type Props = MallSections & ScreenProps<'Mall'> & { scroll: ListScroll };

/** The sections above the tab's products. */
export const MallHomeHeader = observer(({ navigation, route, summary, ...props }: Props) => {
  const { copyWritingStore } = rootStores;
  // Undefined until the summary is there, and also when the summary holds no sale. The discount
  // strip then gets an empty list.
  const sale = summary?.sales_collection;

  const follow = (url: Maybe<string>) => openLink({ url, navigation, route });
  // Takes the column first and gives back the press handler, so each block binds its own column
  // once and the details screen learns where the product was opened.
  const openProductOf = (column: Column) => (item: MallProduct) =>
    navigation.navigate('MallProductDetails', { item, column });

  function openActivity({ link, json_config }: ActivityBanner) {
    // A link of '/' counts as no link: such a banner falls through to its coupon plan, as one with
    // an empty link does. Any other link wins, even if the banner has a plan as well.
    if (link && link !== '/') return follow(link);
    const planId = json_config?.operation_plan_id;
    // The plan is checked before the sign-in, so a banner with neither link nor plan does not ask
    // anyone to sign in. Coupons are received only if requireSignIn returns true at this press.
    if (planId && requireSignIn()) receiveCoupons(planId);
  }

  function openTile(collection: MallCollection) {
    const column = Column.MallCollection;
    // A collection of type 'link' goes to openCollection whole, as its id alone would not say
    // where it leads. The others open the collection screen, which gets just the id and the
    // column.
    if (collection.collection_type === 'link') openCollection(navigation, collection, column);
    else navigation.navigate('MallCollection', { id: collection.id, column });
  }

  // The discount strip gets the loading flag and may stand there grey before a sale is known, so
  // its onMore does nothing until then. The strip of worn products gets no flag: it stays hidden
  // until there are products, since many customers may have none to wait for.
  return (
    <>
      <BannerImageList banners={props.topActivity} onPress={openActivity} />
      <MallRecommendBlock
        recommend={props.sellingRecommend}
        onPress={openProductOf(Column.MallSellingRecommend)}
      />
      {props.topActivity?.length ? (
        <View style={styles.gap} />
      ) : (
        <MallHomeBanner
          banners={props.banners}
          features={copyWritingStore.mall?.feature}
          scroll={props.scroll}
          onPress={follow}
        />
      )}
      <MallCollectionGrid
        collections={summary?.collections ?? []}
        isLoading={props.isLoading}
        onPress={openTile}
      />
      <MallProductStrip
        title="超低折扣"
        description="多件折上折"
        showDiscount
        isLoading={props.isLoading}
        products={sale?.products ?? []}
        onPress={openProductOf(Column.MallSalesCollection)}
        onMore={() =>
          sale &&
          navigation.navigate('MallCollection', { column: Column.MallSalesCollection, id: sale.id })
        }
      />
      <MallProductStrip
        title="我穿过的"
        description="查看全部"
        products={summary?.rented_products ?? []}
        onPress={openProductOf(Column.MallRentedProducts)}
        onMore={() => navigation.navigate('MallCollection', { column: Column.MallRentedProducts })}
      />
    </>
  );
});

/**
 * Takes the home banner's place when a top activity is shown, so that the sections around it do
 * not touch.
 */
const styles = StyleSheet.create({
  gap: { height: space.medium },
});
