/*
 * Asks for the member's styling service, stores it with the current customer and draws a banner
 * whose picture follows the service's state. The request is made even while nothing shows, since
 * its answer is what brings the banner up.
 */
import { observer } from 'mobx-react';
import { SERVICE_TYPES } from '@/api';
import { BannerPicture } from '@/common/banners/BannerPicture';
import { ask } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import { useSectionLoad } from '../../feed/feedHooks';
import type { FeedProps } from '../../feed/Section';
import { bannerSize, sectionStyles } from '../sectionStyles';

/**
 * Maps a state to the field that holds its picture. A state that isn't listed, or null, gives no
 * picture, yet the banner stays and can be pressed.
 */
const PICTURE_BY_STATE = new Map<string | null, `${'invite' | 'opened' | 'completed'}_v1_url`>([
  ['invite', 'invite_v1_url'],
  ['opened', 'opened_v1_url'],
  ['completed', 'completed_v1_url'],
]);

/** The way to the styling service, for a member who has one. */
export const RecommendServiceBanner = observer(({ navigation }: Pick<FeedProps, 'navigation'>) => {
  const { recommend_service: service } = rootStores.currentCustomerStore;
  // An answer without `me` leaves the stored service as it was.
  useSectionLoad(
    () => ask(SERVICE_TYPES.recommendService.QUERY_ME_RECOMMEND_SERVICE_BANNER, {}),
    ({ me }) => me && rootStores.currentCustomerStore.updateRecommendService(me.recommend_service),
  );
  if (!service) return null;
  const picture = PICTURE_BY_STATE.get(service.state);

  return (
    <BannerPicture
      banner={{
        title: '搭配服务',
        image_url: picture && service.recommend_service_type?.[picture],
      }}
      style={[sectionStyles.banner, bannerSize(114)]}
      onPress={() => navigation.navigate('RecommendEntrance')}
    />
  );
});
