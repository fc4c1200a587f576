import { SERVICE_TYPES } from '@/api';
import { useAnswer } from '@/common/useAnswer';

/** The picture of the first banner at a display position: null without one, undefined until then. */
export function useBannerPicture(display_position: string, product_id?: string | null) {
  const { QUERY_NEW_BANNER_GROUP } = SERVICE_TYPES.banner;
  const answer = useAnswer(QUERY_NEW_BANNER_GROUP, { display_position, product_id });
  return answer && (answer.banner_group?.banners?.[0]?.image_url ?? null);
}
