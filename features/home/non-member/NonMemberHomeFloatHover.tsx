/*
 * Floats a banner over the home of a non-member once she has scrolled far enough down. The banners
 * load as a section of the feed does and go to bannerHomeStore, from which the first one is drawn.
 */
import { observer } from 'mobx-react';
import { FloatBanner } from '@/features/community/kit/floats/FloatBanner';
import { rootStores } from '@/stores';
import { useSectionLoad } from '../feed/feedHooks';
import type { FeedProps } from '../feed/Section';
import { useIsFarDown } from '../feed/useIsFarDown';
import { queryBannersAt } from '../sections/banners/queryBanners';

export const NonMemberHomeFloatHover = observer(({ navigation }: Pick<FeedProps, 'navigation'>) => {
  const { floatHoverBanner, updateBanners } = rootStores.bannerHomeStore;
  const isFarDown = useIsFarDown();

  useSectionLoad(
    () => queryBannersAt('non_subscriber_home_float_hover'),
    (banners) => updateBanners('floathover', banners),
  );
  // Has to stay below the hooks, which must run at each render. The banner is thus asked for even
  // while nothing shows.
  if (!isFarDown || !floatHoverBanner[0]) return null;

  return (
    <FloatBanner
      data={floatHoverBanner[0]}
      didSelectedFloat={({ link }) => link && navigation.navigate('WebPage', { uri: link })}
    />
  );
});
