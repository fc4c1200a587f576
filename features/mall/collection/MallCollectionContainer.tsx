/*
 * Shows the products of one mall collection, with its filters in the list's header and again in a
 * bar once she has scrolled past them. The route's params choose the source, `useMallList` loads
 * from it, and `MallProductList` draws the pages.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { WhenScrolledPast } from '@/common/products/list/WhenScrolledPast';
import { ButtonFilters, ProductListHeader } from '@/common/products/ProductListKit';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { getCollectionSource } from '../list/listSources';
import { loadWarmUp } from '../list/loadWarmUp';
import { MallProductList } from '../list/MallProductList';
import { useMallList } from '../list/useMallList';

/**
 * How far she scrolls before the bar with the filter buttons appears.
 */
const CHIP_BAR_OFFSET = 60;

type Props = ScreenProps<'MallCollection'>;

const Collection = observer(({ navigation, route }: Props) => {
  const source = getCollectionSource(route.params ?? {});
  // New contents start at the top, without an animated run through products that are being
  // replaced.
  const mall = useMallList('mallCollection', source, (scroll) =>
    scroll.scrollToOffset({ offset: 0, animated: false }),
  );
  // `about` is undefined until the first answer, so the filters wait for it: only then is the
  // product type known that decides their rows.
  const { about, headerProps } = mall;
  // `void` drops the promise, because React takes what an effect returns for its cleanup.
  useEffect(() => void loadWarmUp(), []);

  return (
    <TitledScreen title={source.title ?? about?.title}>
      <MallProductList
        mall={mall}
        navigation={navigation}
        route={route}
        column={route.params?.column}
        header={
          about ? (
            <ProductListHeader
              {...headerProps}
              filterType="mall"
              collectionProductType={about.productType ?? 'clothing'}
            />
          ) : null
        }
      />
      <WhenScrolledPast scroll={mall.scroll} offset={CHIP_BAR_OFFSET}>
        <ButtonFilters {...mall.barProps} />
      </WhenScrolledPast>
    </TitledScreen>
  );
});

export default function MallCollectionContainer({ navigation, route }: Props) {
  // Without params there is nothing to list. `Collection` is then not mounted, so its hooks ask
  // for nothing while the screen goes back.
  const hasParams = !!route.params;
  useEffect(() => {
    if (!hasParams) navigation.goBack();
  }, [hasParams, navigation]);
  return hasParams && <Collection navigation={navigation} route={route} />;
}
