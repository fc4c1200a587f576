import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import { useSender } from '@/common/requests/useSender';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { BottomView } from './favorites/BottomView';
import { FavoriteList } from './favorites/FavoriteList';

export default function RecommendStylingServiceFavoriteContainer() {
  const sender = useSender();

  useEffect(() => {
    const { recommendServiceStore: store } = rootStores;
    const id = store.recommendStylingService?.id;
    if (!id) return;
    // After a failure or an empty answer the favourites that the store holds stay.
    sender.query(
      SERVICE_TYPES.recommendService.QUERY_RECOMMEND_STYLING_FAVORITE,
      { id },
      {
        failureText: null,
        onAnswer({ recommend_styling_favorite: favorites }) {
          if (favorites) store.updateRecommendStylingFavorite(favorites);
        },
      },
    );
  }, [sender]);

  return (
    <TitledScreen hasBottomLine={false}>
      <FavoriteList />
      <BottomView />
    </TitledScreen>
  );
}
