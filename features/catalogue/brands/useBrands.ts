import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { QCacheFirst } from '@/api/gateway';
import type { QUERY_BRANDS } from '@/api/groups/brands';
import type { Answer } from '@/stores/records';

export type ListedBrand = Answer<typeof QUERY_BRANDS, 'brands'>;

/** All brands but those that have only the service's default in this picture field. */
export function useBrands(perPage: number, picture: 'logo_url' | 'image_thumb_url') {
  const [state, setState] = useState({ brands: [] as ListedBrand[], isLoading: true });

  useEffect(() => {
    const hasPicture = (brand: ListedBrand | null): brand is ListedBrand =>
      !!brand && !brand[picture]?.includes('/default.');

    QCacheFirst(
      SERVICE_TYPES.brands.QUERY_BRANDS,
      { page: 0, per_page: perPage },
      ({ data }) => setState({ brands: data.brands?.filter(hasPicture) ?? [], isLoading: false }),
      () => setState({ brands: [], isLoading: false }),
    );
  }, [perPage, picture]);

  return state;
}
