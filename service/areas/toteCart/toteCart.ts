/*
 * Connects the cart to the app's queries and mutations. Nearly all mutations are built by change,
 * which finds the cart, refuses when there is none or an order is pending, runs the given step and
 * describes the cart afterwards. A step reports failure by returning a refusal code and success by
 * returning nothing. Sizes and stock are answered from recommendSize and stock, and the actions
 * steer the same state from outside the app.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { walletOf } from '../account/coupons';
import { findProduct, type Product } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, signedIn, steeredCustomer } from '../customers/sessions';
import { subscriptionOf } from '../plans/plans';
import { type Cart, cartOf, type Kind } from './Cart';
import * as changes from './cartChanges';
import { cartError } from './cartErrors';
import { cartSeeds } from './cartSeeds';
import { describeCart } from './describeCart';
import { fillCart } from './fillCart';
import { pendingToteOrderOf } from './pendingToteOrder';
import { describeSizes } from './recommendSize';
import { DRESS_RULE, isDress, isInStock, soldOutOf } from './stock';

interface Input {
  product_size_id?: string;
  add_slot?: boolean;
  old_product_size_ids?: string[];
  new_product_size_ids?: string[];
  customer_coupon_id?: string;
  type: Kind;
}

/** The first tote that she gets before she joins is a cart too. */
const hasCart = (customer: Customer) => !!subscriptionOf(customer) || cartOf(customer).isOnboarding;

const change = (make: (cart: Cart, input: Input) => changes.Refusal) =>
  forSignedIn((customer, { input }: { input: Input }) => {
    const cart = cartOf(customer);
    const isHers = hasCart(customer);
    // Put off in a function so that no order is looked up for a customer without a cart. The
    // lookup itself cancels a lapsed order, so a change sent after the lock has run out goes
    // through at once.
    const changeUnlessOrdered = () =>
      pendingToteOrderOf(customer) ? 'error_order_pending' : make(cart, input);
    const refusal = isHers ? changeUnlessOrdered() : 'error_subscription_inactive';
    // The cart is described after the step has run, and after a refusal too, so the app gets its
    // present state either way. success tells only whether the step was refused, not whether the
    // cart can be ordered.
    return {
      success: !refusal,
      errors: refusal ? [cartError(refusal)] : [],
      tote_cart: isHers ? describeCart(cart) : null,
    };
  });

export const toteCart: Area = {
  flags: cartSeeds,

  resolvers: {
    Query: {
      realtime_product_recommended_size_and_product_sizes(
        _root,
        { product_id }: { product_id?: string },
        request,
      ) {
        const product = findProduct(product_id);
        // A guest is answered as well, with the usual size standing in for her measures. An
        // unknown product gives no answer.
        return product && describeSizes(signedIn(request), product);
      },
    },
    Customer: {
      tote_cart: (customer: Customer) =>
        hasCart(customer) ? describeCart(cartOf(customer)) : null,
    },
    Product: { category_rule: (product: Product) => (isDress(product) ? DRESS_RULE : null) },
    ProductSize: {
      // Replaces the size's own swappable, which isInStock still reads as one of its two
      // conditions. A size sold out since the seed thus shows false while its record stays as it
      // was.
      swappable: (size: Answer<'ProductSize'>, _args, { world }) => isInStock(world, size),
    },
    Mutation: {
      AddToToteCart: change((cart, input) =>
        changes.addItem(cart, input.product_size_id, input.add_slot),
      ),
      RemoveFromToteCart: change((cart, input) => changes.removeItem(cart, input.product_size_id)),
      ReplaceForToteCart: change((cart, { old_product_size_ids, new_product_size_ids }) =>
        changes.replaceItems(cart, old_product_size_ids ?? [], new_product_size_ids ?? []),
      ),
      AutoFullToteCart: change((cart) => void fillCart(cart)),
      AddToteCartSlot: change((cart, { type }) => changes.buySlots(cart, type)),
      RemoveToteCartSlot: change((cart, { type }) => changes.returnSlot(cart, type)),
      ApplyCouponToToteCart: change((cart, input) =>
        changes.applyCoupon(cart, input.customer_coupon_id),
      ),
      RemoveCouponFromToteCart: change((cart, input) =>
        changes.removeCoupon(cart, input.customer_coupon_id),
      ),
      ApplyFreeServiceToToteCart: change((cart) => changes.switchFreeSelection(cart, 'on')),
      RemoveFreeServiceFromToteCart: change((cart) => changes.switchFreeSelection(cart, 'off')),
      UseFreeServiceTrial: change(changes.takeTrial),
      PopupUsedFreeServiceTrial: forSignedIn((customer) => {
        const cart = cartOf(customer);
        // Only 'used' moves on to 'over'. In any other state nothing changes and the answer is
        // still a success, so the call can be repeated.
        if (cart.trial === 'used') cart.trial = 'over';
        return { success: true, errors: [] };
      }),
    },
  },

  actions: {
    sellOutSize: (world, { productSizeId }) => soldOutOf(world).add(String(productSizeId)),

    /** She puts the first coupon of her wallet on her cart. */
    useCartCoupon(world) {
      const customer = steeredCustomer(world);
      const [coupon] = walletOf(customer).coupons;
      // Called without change, so a pending order doesn't stop it and a refusal isn't reported.
      // With an empty wallet the id is undefined.
      changes.applyCoupon(cartOf(customer), coupon?.customer_coupon_id);
    },
  },
};
