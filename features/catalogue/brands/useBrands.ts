import type { ResultOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_BRANDS } from '@/api/groups/brands';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import type { Answer } from '@/stores/records';

export type ListedBrand = Answer<typeof QUERY_BRANDS, 'brands'>;

/** A brand that has only the service's default picture is left out. */
const readBrandsWith =
  (picture: 'logo_url' | 'image_thumb_url') => (data: ResultOf<typeof QUERY_BRANDS>) =>
    data.brands?.filter((brand) => !!brand && !brand[picture]?.includes('/default.'));

const READERS = {
  logo_url: readBrandsWith('logo_url'),
  image_thumb_url: readBrandsWith('image_thumb_url'),
};

/** All brands that have this picture. */
export const useBrands = (per_page: number, picture: keyof typeof READERS) =>
  useNeededAnswer(SERVICE_TYPES.brands.QUERY_BRANDS, READERS[picture], { page: 0, per_page }, true);
