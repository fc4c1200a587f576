/*
 * Asks for one product's detail through the shared answer hook, with `readProduct` picking the
 * product out. A missing id goes as an empty string.
 */
import type { ResultOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_PRODUCT_DETAIL } from '@/api/groups/products';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import type { Maybe } from '@/stores/records';

const readProduct = (data: ResultOf<typeof QUERY_PRODUCT_DETAIL>) => data.product;

export const useProductDetail = (id: Maybe<string>) =>
  useNeededAnswer(SERVICE_TYPES.products.QUERY_PRODUCT_DETAIL, readProduct, { id: id ?? '' });
