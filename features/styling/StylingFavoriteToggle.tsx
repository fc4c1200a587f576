/*
 * Draws the button that adds a garment to the favourites of the current styling service or takes
 * it out again. Whether it is a favourite is read from recommendServiceStore, so the button turns
 * when an answer has been written there, not at the tap. Adding and removing send the same input,
 * and each answer updates the favourites first and the closet after them.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { useSender } from '@/common/requests/useSender';
import { colors, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { KeepUnit } from './results/resultPages';

interface Props extends KeepUnit {
  /** Hears of the tap that adds, before any answer. */
  updateFavoriteStatus?(touch: GestureResponderEvent): void;
  /** Draws another button in place of the small one. */
  renderButtonComponent?(inFavorite: boolean, toggle: () => void): ReactNode;
}

/** Keeps a piece of a look, in her favourites and so in her wish closet. */
export const StylingFavoriteToggle = observer(({ id, product, ...props }: Props) => {
  const { recommendServiceStore: store, closetStore } = rootStores;
  const sender = useSender();
  // Stays null for a unit without a product. Such a unit never counts as a favourite here, so its
  // tap adds.
  const productId = product?.id ?? null;
  // By product: the same garment is another unit in each look.
  const inFavorite =
    !!productId && store.favoriteUnits.some((unit) => unit.product?.id === productId);
  const input = {
    recommend_styling_service_id: store.recommendStylingService?.id,
    visual_keep_unit_id: id,
  };

  const add = () =>
    sender.mutate(
      SERVICE_TYPES.recommendService.MUTATION_ADD_TO_RECOMMEND_STYLING_FAVORITE,
      { input },
      {
        everyTap: true,
        // An answer without favourites leaves both stores as they were.
        onAnswer({ AddToRecommendStylingFavorite: answer }) {
          const favorites = answer?.recommend_styling_favorite;
          if (!favorites) return;
          store.updateRecommendStylingFavorite(favorites);
          // The closet gets the product from the answer, not the one from the props. It is looked
          // up by unit id, and a product whose id is in closetIds already isn't added a second
          // time.
          const added = favorites.visual_keep_units?.find((unit) => unit.id === id)?.product;
          if (!added?.id || closetStore.closetIds.includes(added.id)) return;
          // A favourite comes with its large photo only.
          const photos = added.catalogue_photos?.map((photo) => ({
            ...photo,
            medium_url: photo.giant_url,
          }));
          closetStore.addToCloset({ ...added, catalogue_photos: photos });
        },
      },
    );

  const remove = () =>
    sender.mutate(
      SERVICE_TYPES.recommendService.MUTATION_REMOVE_FROM_RECOMMEND_STYLING_FAVORITE,
      { input },
      {
        everyTap: true,
        // The closet lets go of the product only when the answer carries the new favourites, so
        // the two stores change together or not at all.
        onAnswer({ RemoveFromRecommendStylingFavorite: answer }) {
          if (!answer?.recommend_styling_favorite) return;
          store.updateRecommendStylingFavorite(answer.recommend_styling_favorite);
          closetStore.removeFromCloset(productId);
        },
      },
    );

  const toggle = inFavorite ? remove : add;
  // A custom button replaces all that follows, including the call of updateFavoriteStatus. It gets
  // the toggle that fits the inFavorite it is told.
  if (props.renderButtonComponent) return props.renderButtonComponent(inFavorite, toggle);

  const color = inFavorite ? colors.textFaint : colors.text;
  return (
    <Touchable
      style={styles.button}
      onTouch={inFavorite ? null : props.updateFavoriteStatus}
      onPress={toggle}
    >
      <Icon name={inFavorite ? 'check' : 'plus'} size={16} color={color} />
      <Text style={[styles.title, { color }]}>{inFavorite ? '已收藏' : '收藏'}</Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
  title: { fontSize: 10, lineHeight: 15 },
});
