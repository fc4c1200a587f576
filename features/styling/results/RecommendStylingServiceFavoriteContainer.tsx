/*
 * Loads the favourites of the current styling run into the store when the screen opens; the list
 * and the bar under it read the stores for themselves and get no props.
 */
import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { BottomView } from './favorites/BottomView';
import { FavoriteList } from './favorites/FavoriteList';

export default function RecommendStylingServiceFavoriteContainer() {
  const { recommendServiceStore: store } = rootStores;
  const load = useLoad(async () => {
    // Without a run there is no id to ask with, so the store keeps what it had.
    const id = store.recommendStylingService?.id;
    if (!id) return;
    const document = SERVICE_TYPES.recommendService.QUERY_RECOMMEND_STYLING_FAVORITE;
    store.updateRecommendStylingFavorite((await ask(document, { id })).recommend_styling_favorite);
  });
  useEffect(() => void load(), [load]);

  return (
    <TitledScreen hasBottomLine={false}>
      <FavoriteList />
      <BottomView />
    </TitledScreen>
  );
}
