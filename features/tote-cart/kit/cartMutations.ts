/*
 * Sends the add, replace and remove mutations for the cart and puts the cart from a successful
 * answer into toteCartStore. Each kind has its own Sender. A refused change shows the service's
 * first error and leaves the stored cart alone. Success callbacks run last, so they find the new
 * cart already in the store.
 */
import { SERVICE_TYPES } from '@/api';
import type * as documents from '@/api/groups/toteCart';
import { Sender } from '@/common/requests/Sender';
import { toastFirstError } from '@/common/requests/toastFirstError';
import { rootStores } from '@/stores';
import type { Answer, Maybe } from '@/stores/records';

/**
 * These types follow from the request documents, so a change to the fields asked for there shows
 * up here at compile time.
 */
type Added = Answer<typeof documents.MUTATION_ADD_TO_TOTE_CART, 'AddToToteCart'>;
type Replaced = Answer<typeof documents.MUTATION_REPLACE_FOR_TOTE_CART, 'ReplaceForToteCart'>;
type Removed = Answer<typeof documents.MUTATION_REMOVE_FROM_TOTE_CART, 'RemoveFromToteCart'>;
type SizeId = Maybe<string>;

// One add and one replace at a time in the whole app. A dropped or failed one shows nothing: the
// cart is as it was, and she may tap again.
const adding = new Sender();
const replacing = new Sender();
const removing = new Sender();

const getStatistics = () => rootStores.toteCartStore.reportData ?? undefined;

/**
 * The report data belongs to one successful add or replace. After a refusal it stays, and the next
 * try sends it again.
 */
function storeChangedCart(toteCart: Added['tote_cart']) {
  rootStores.toteCartStore.updateReportData(null);
  rootStores.toteCartStore.updateToteCart(toteCart);
}

export function addProductToToteCart(
  productSizeId: SizeId,
  addSlot?: boolean,
  onSuccess?: (answer: Added) => void,
): void {
  adding.mutate(
    SERVICE_TYPES.toteCart.MUTATION_ADD_TO_TOTE_CART,
    {
      input: {
        product_size_id: productSizeId,
        add_slot: addSlot,
        statistics_struct: getStatistics(),
      },
    },
    {
      onAnswer({ AddToToteCart: answer }) {
        // A missing answer is handled like a refusal, and nothing below it runs.
        if (!answer?.success) return toastFirstError(answer?.errors);
        storeChangedCart(answer.tote_cart);
        const { recommendServiceStore } = rootStores;
        // Only an add touches the banner; replace and remove leave it as it is.
        recommendServiceStore.updateRecommendServiceBanner(answer.recommend_styling_service);
        onSuccess?.(answer);
      },
    },
  );
}

export function replaceForToteCart(
  newSizeIds: readonly SizeId[],
  oldSizeIds: readonly SizeId[],
  onSuccess?: (answer: Replaced) => void,
): void {
  // Null and undefined ids are left out of the lists: [null, 'b'] becomes ['b'].
  const known = (ids: readonly SizeId[]) => ids.flatMap((id) => id ?? []);
  replacing.mutate(
    SERVICE_TYPES.toteCart.MUTATION_REPLACE_FOR_TOTE_CART,
    {
      input: {
        old_product_size_ids: known(oldSizeIds),
        new_product_size_ids: known(newSizeIds),
        statistics_struct: getStatistics(),
      },
    },
    {
      onAnswer({ ReplaceForToteCart: answer }) {
        if (!answer?.success) return toastFirstError(answer?.errors);
        // This has to come before onSuccess, which may read the cart from the store.
        storeChangedCart(answer.tote_cart);
        onSuccess?.(answer);
      },
    },
  );
}

/** Has no guard: one of the two callbacks runs, so that a caller can release its own. */
export function removeFromToteCart(
  productSizeId: SizeId,
  onSuccess?: (answer: Removed) => void,
  onFailure?: () => void,
): void {
  removing.mutate(
    SERVICE_TYPES.toteCart.MUTATION_REMOVE_FROM_TOTE_CART,
    { input: { product_size_id: productSizeId } },
    {
      everyTap: true,
      onAnswer({ RemoveFromToteCart: answer }) {
        if (!answer?.success) {
          toastFirstError(answer?.errors);
          // A refusal still arrives as an answer, so onFailure has to be called here as well as
          // below.
          return onFailure?.();
        }
        // The store is updated directly and not through storeChangedCart, because a removal sends
        // no report data and so mustn't clear it.
        rootStores.toteCartStore.updateToteCart(answer.tote_cart);
        onSuccess?.(answer);
      },
      // The wrapper keeps whatever the Sender passes from reaching the caller's callback, which
      // takes no arguments.
      onFailure: () => onFailure?.(),
    },
  );
}
