/*
 * Adds, replaces and removes cart items by product size, each as one call to changeCart. Besides
 * the request, each call passes a test that tells from a cart whether the change is in it, so the
 * outcome can be judged by the cart itself. The statistics kept in toteCartStore go out with an
 * add or a replace and are dropped once it is done.
 */
import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import type { Maybe } from '@/stores/records';
import { changeCart } from './changeCart';

type SizeId = Maybe<string>;

/**
 * Searches both lists, and a missing list counts as empty.
 */
const holds = ({ clothing_items, accessory_items }: ToteCart, sizeId: SizeId) =>
  [...(clothing_items ?? []), ...(accessory_items ?? [])].some(
    ({ product_size }) => product_size?.id === sizeId,
  );

const getStatistics = () => rootStores.toteCartStore.reportData ?? undefined;
const dropStatistics = () => rootStores.toteCartStore.updateReportData(null);

export function addProductToToteCart(
  productSizeId: SizeId,
  addSlot?: boolean,
  onAdded?: () => void,
): void {
  changeCart(
    SERVICE_TYPES.toteCart.MUTATION_ADD_TO_TOTE_CART,
    {
      input: {
        product_size_id: productSizeId,
        add_slot: addSlot,
        statistics_struct: getStatistics(),
      },
    },
    {
      what: `size ${productSizeId}`,
      // Lets an add whose answer was lost still count as done if the cart turns out to hold the
      // size.
      isIn: (cart) => holds(cart, productSizeId),
      onAnswer: ({ AddToToteCart: answer }) =>
        rootStores.recommendServiceStore.updateRecommendServiceBanner(
          answer?.recommend_styling_service,
        ),
      onDone() {
        dropStatistics();
        onAdded?.();
      },
    },
  );
}

export function replaceForToteCart(
  newSizeIds: readonly SizeId[],
  oldSizeIds: readonly SizeId[],
  onReplaced?: () => void,
): void {
  // Drops null and undefined ids, so ['a', null] is sent as ['a'].
  const known = (ids: readonly SizeId[]) => ids.flatMap((id) => id ?? []);
  changeCart(
    SERVICE_TYPES.toteCart.MUTATION_REPLACE_FOR_TOTE_CART,
    {
      input: {
        old_product_size_ids: known(oldSizeIds),
        new_product_size_ids: known(newSizeIds),
        statistics_struct: getStatistics(),
      },
    },
    {
      what: `size ${newSizeIds[0]}`,
      // Every new size has to be there; the old ones aren't checked.
      isIn: (cart) => newSizeIds.every((id) => holds(cart, id)),
      onDone() {
        dropStatistics();
        onReplaced?.();
      },
    },
  );
}

/**
 * The test is negated: the aim is a cart without this size, so an item that is already gone counts
 * as removed.
 */
export const removeFromToteCart = (productSizeId: SizeId) =>
  changeCart(
    SERVICE_TYPES.toteCart.MUTATION_REMOVE_FROM_TOTE_CART,
    { input: { product_size_id: productSizeId } },
    { what: `size ${productSizeId}`, isIn: (cart) => !holds(cart, productSizeId) },
  );
