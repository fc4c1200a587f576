/*
 * Draws a customer photo with the caption of its first product, or an empty cell of the same size
 * when getOutfit finds nothing to show. A tap hands the whole entry, not the product, to the list.
 */
import { CardCaption } from '../card/CardCaption';
import type { CustomerPhotoEntry } from '../list/ListItem';
import { EmptyCell } from './EmptyCell';
import { FeedCard, type FeedItemProps } from './FeedCard';
import { getOutfit, OutfitPhoto } from './OutfitPhoto';
import { PhotoLabel } from './PhotoLabel';

const STYLIST_ROLES = ['platform_stylist', 'platform_new_look'];

/** An outfit photo among the products. */
export function CustomerPhotoItem(props: FeedItemProps<CustomerPhotoEntry>) {
  const outfit = getOutfit(props.data);
  if (!outfit) return <EmptyCell size={props.style} />;

  // A photo whose customer or role is missing counts as a customer's, not a stylist's.
  const isByStylist = STYLIST_ROLES.includes(props.data.customer?.role?.type ?? '');
  return (
    <FeedCard {...props} label={outfit.product.title} testID="feed-customer-photo">
      <OutfitPhoto uri={outfit.uri} cell={props.style}>
        <PhotoLabel kind={isByStylist ? 'stylist' : 'customer'} />
      </OutfitPhoto>
      <CardCaption product={outfit.product} />
    </FeedCard>
  );
}
