/*
 * Shows a customer photo in place of a product: the picture and the tap belong to the photo entry,
 * while the caption, closet button, slot badge and status come from the product. getOutfit decides
 * first whether there is anything to draw, and the rest works from its result.
 */
import { getProductAbnormalStatus } from '@/stores/product/getProductAbnormalStatus';
import { updateViewableItemStatus } from '../../viewability/viewabilityTracker';
import { AbnormalStatusOverlay } from '../card/AbnormalStatusOverlay';
import { CardCaption } from '../card/CardCaption';
import { ClosetButton } from '../card/ClosetButton';
import { takesSeveralSlots } from '../card/cardRules';
import { NonSubscriberTip } from '../card/NonSubscriberTip';
import { PhotoTip } from '../card/PhotoTip';
import { placements } from '../card/placements';
import { ToteSlotBadge } from '../card/ToteSlotBadge';
import type { CustomerPhotoEntry } from '../list/ListItem';
import { EmptyCell } from './EmptyCell';
import { FeedCard, type FeedItemProps } from './FeedCard';
import { getOutfit, OutfitPhoto } from './OutfitPhoto';

interface Props extends FeedItemProps<CustomerPhotoEntry> {
  /**
   * Left out, it counts as not subscribed, so the tip for non-subscribers shows.
   */
  isSubscriber?: boolean;
  /** Without it a closet add gets a record of its own: the open one is about the photo. */
  currentKey?: string;
}

/** An outfit photo among the new arrivals, where it stands for its first product. */
export function CustomerPhotoWithProductItem({ isSubscriber, currentKey, ...props }: Props) {
  const outfit = getOutfit(props.data);
  if (!outfit) return <EmptyCell size={props.style} />;

  const { product } = outfit;
  // A status takes the place of the photo tip, so the two don't show together. The slot badge
  // doesn't depend on it.
  const status = getProductAbnormalStatus(product);
  // Report data is asked for by the item's index, or 0 when none is given. A closet change is
  // recorded under currentKey, with the id and report that the button passes on.
  const closetButton = (
    <ClosetButton
      product={product}
      buttonStyle={placements.closet}
      getReportData={() => props.getReportData?.(props.index ?? 0)}
      updateClosetStatus={(id, _added, report) =>
        updateViewableItemStatus(currentKey, { id, closet: true }, report)
      }
    />
  );

  return (
    <FeedCard {...props} label={product.title} testID="feed-customer-photo" controls={closetButton}>
      <OutfitPhoto uri={outfit.uri} cell={props.style}>
        {takesSeveralSlots(product) && (
          <ToteSlotBadge slotNum={product.tote_slot} type={product.type} style={placements.slots} />
        )}
        {status ? (
          <AbnormalStatusOverlay status={status} isSubscriber={isSubscriber} />
        ) : (
          <PhotoTip text="焕新穿搭" />
        )}
      </OutfitPhoto>
      <CardCaption product={product} />
      {!isSubscriber && <NonSubscriberTip style={placements.memberTip} />}
    </FeedCard>
  );
}
