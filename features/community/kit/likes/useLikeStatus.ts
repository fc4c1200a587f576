import { comparer, computed } from 'mobx';
import { useMemo } from 'react';
import { rootStores } from '@/stores';
import type { PostId } from '../Post';

/** For an `observer`, which then redraws only when the likes of this one post change. */
export function useLikeStatus(id: PostId) {
  const status = useMemo(
    () =>
      computed(() => rootStores.customerPhotosStore.getLikeStatus(id), {
        equals: comparer.structural,
      }),
    [id],
  );
  return status.get();
}
