/*
 * Assembles a product's card from its parts and decides which of them the list's options and the
 * product call for. `getCardLabels` settles the status, tip and slots first, and the photo's
 * layers follow from these. Presses go to the list's callbacks, and closet and add actions are
 * also written to the product's viewability record. The parts that depend on stores watch them on
 * their own, so a store change needn't redraw the whole card.
 */
import { StyleSheet } from 'react-native';
import type { CardProduct } from '@/stores/product/CardProduct';
import { getStockStatus, updateViewableItemStatus } from '../../viewability/viewabilityTracker';
import { priceText } from '../../yuan';
import type { CardOptions, GetListReportData, ListReportData } from '../list/ListItem';
import { AbnormalStatusOverlay } from './AbnormalStatusOverlay';
import { CardCaption, getTitleMiddle, TITLE_HEIGHT } from './CardCaption';
import { CardFrame, type CardPlace } from './CardFrame';
import { ClosetButton } from './ClosetButton';
import { getPhotoSize } from './cardGeometry';
import { getCardLabels, getCardPictures } from './cardRules';
import { FeedLabelTicker } from './FeedLabelTicker';
import { ForecastPriceTag } from './ForecastPriceTag';
import { NonSubscriberTip } from './NonSubscriberTip';
import { PhotoTip, TIP_HEIGHT } from './PhotoTip';
import { PriceRow } from './PriceRow';
import { ADD_BUTTON_SIZE, ProductCardAddButton } from './ProductCardAddButton';
import { ProductPhoto } from './ProductPhoto';
import { placements } from './placements';
import { REBATE_HEIGHT, RebateRow } from './RebateRow';
import { ToteSlotBadge } from './ToteSlotBadge';

export interface ProductCardProps<Product> extends CardOptions, CardPlace {
  product: Product;
  /** The key of the product's viewability record. */
  currentKey?: string | null;
  isSubscriber?: boolean;
  getReportData?: GetListReportData;
  didSelectedItem?(product: Product, index: number): void;
  toteCartAddProduct?(product: Product, index: number): void;
}

/** One product in a grid. Lists mount these while they scroll, so it holds no state of its own. */
export function ProductCard<Product extends CardProduct>(props: ProductCardProps<Product>) {
  // Without an index the card counts as the first, and the callbacks receive 0.
  const { product, index = 0, isMall, isSubscriber, isMothActivity, addShoppingCarButton } = props;
  const { id } = product;
  const photoSize = getPhotoSize(props.style);
  const { status, tip, showsSlots } = getCardLabels(product, props);
  // In this mode the rebate alone decides on the add button, whatever `addShoppingCarButton` says.
  // An empty text gives neither row nor button.
  const rebate = isMothActivity ? product.rebate_text : undefined;
  const hasAddButton = isMothActivity ? !!rebate : addShoppingCarButton;
  // The height, under the photo, on which the add button is centred. It is the title's middle, or
  // with a rebate the middle of the row below: half a title and half a rebate row further down.
  const rowMiddle = getTitleMiddle(product) + (rebate ? (TITLE_HEIGHT + REBATE_HEIGHT) / 2 : 0);

  // Asked at the time of the action, not while drawing, so the report is up to date. It is
  // undefined if the list gives no `getReportData`.
  const getReportData = () => props.getReportData?.(index);

  // The record is found by `currentKey`, or by the product's id where the list has no key. `stock`
  // is spread in last and so wins over a `stock` in the report; a missing report adds nothing.
  function record(action: 'closet' | 'addToShoppingCar', report?: ListReportData) {
    const stock = getStockStatus(null, product, true);
    updateViewableItemStatus(props.currentKey ?? id, { id, [action]: true }, { ...report, stock });
  }

  const controls = (
    <>
      {!isMall && !props.hiddenCloset && (
        <ClosetButton
          product={product}
          buttonStyle={placements.closet}
          getReportData={getReportData}
          updateClosetStatus={(_id, _added, report) => record('closet', report)}
        />
      )}
      {hasAddButton && (
        <ProductCardAddButton
          product={product}
          style={[styles.add, { top: photoSize.height + rowMiddle - ADD_BUTTON_SIZE / 2 }]}
          onPress={() => {
            // The list adds the product before the action is recorded.
            props.toteCartAddProduct?.(product, index);
            record('addToShoppingCar', getReportData());
          }}
        />
      )}
    </>
  );

  // Later children of the photo lie over earlier ones, so the status covers the tip and the slots.
  // A product with a status shows no feed labels at all.
  return (
    <CardFrame
      style={props.style}
      index={index}
      numColumns={props.numColumns}
      label={product.title}
      value={isMall ? priceText(product.member_price) : rebate}
      testID="product-card"
      controls={controls}
      onPress={() => props.didSelectedItem?.(product, index)}
    >
      <ProductPhoto
        id={id}
        data={getCardPictures(product, props.enableColorPhoto)}
        category={product.category}
        abnormal={!!status}
        style={photoSize}
        showToteSlot={showsSlots}
        isViewableImageAnimated={props.isViewableImageAnimated}
      >
        {tip && <PhotoTip {...tip} />}
        {props.isViewableFeed && !status && (
          <FeedLabelTicker
            id={id}
            data={product.feed}
            index={index}
            style={tip && styles.overTip}
          />
        )}
        {showsSlots && (
          <ToteSlotBadge slotNum={product.tote_slot} type={product.type} style={placements.slots} />
        )}
        {status && (
          <AbnormalStatusOverlay status={status} isMall={isMall} isSubscriber={isSubscriber} />
        )}
        {isMall && <ForecastPriceTag product={product} />}
      </ProductPhoto>
      <CardCaption product={product} leavesRoom={addShoppingCarButton} />
      {!!rebate && <RebateRow text={rebate} />}
      {isMall && <PriceRow product={product} showDiscount={props.showDiscount} />}
      {!isMall && !isSubscriber && <NonSubscriberTip style={placements.memberTip} />}
    </CardFrame>
  );
}

/**
 * `overTip` replaces the ticker's own `bottom` of 0, which puts the labels just above the 20
 * points of the tip.
 */
const styles = StyleSheet.create({
  overTip: { bottom: TIP_HEIGHT },
  add: { position: 'absolute', right: 8 },
});
