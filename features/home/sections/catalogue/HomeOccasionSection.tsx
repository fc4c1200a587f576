/*
 * Loads the banners of one display position into the occasion store and draws the store's list as
 * a grid. The function that `useSectionLoad` returns also runs on `cityChanged`, which replaces
 * the list through the same path.
 */
import { observer } from 'mobx-react';
import { View } from 'react-native';
import { useEvent } from '@/common/events/useEvent';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import { rootStores } from '@/stores';
import type { OccasionTile } from '@/stores/catalogue/builtInOccasionTiles';
import { useSectionLoad } from '../../feed/feedHooks';
import type { FeedProps } from '../../feed/Section';
import { queryBannersAt, storeOccasions } from '../banners/queryBanners';
import { HomeOccasionGrid } from './HomeOccasionGrid';

export const HomeOccasionSection = observer(({ navigation }: FeedProps) => {
  const { banners } = rootStores.occasionStore;
  const load = useSectionLoad(() => queryBannersAt('home_occasion_6_46'), storeOccasions, {
    isAwaited: true,
  });
  useEvent('cityChanged', load);
  if (banners.length === 0) return null;

  function open({ link, title }: OccasionTile) {
    if (!link) return;
    // The id is whatever follows the last slash, so 'occasions/12' gives '12'. Without a slash
    // `lastIndexOf` gives -1 and the whole link becomes the id.
    const id = link.slice(link.lastIndexOf('/') + 1);
    navigation.navigate('ProductsOccasion', { occasion: { id, name: title } });
  }

  return (
    <View>
      <HomeCommonTitle title="场景风格" />
      <HomeOccasionGrid data={banners} didSelectedProductItem={open} />
    </View>
  );
});
