/** The views of her account, by getters: whoever takes one doesn't load the others. */
// biome-ignore format: one line a view
export const AccountComponents = {
  // The require runs when the getter is read, not when this object is made. Destructuring counts
  // as reading, so taking a view at the top of a module loads it together with that module.
  get AccountSubscription() { return (require('./AccountSubscription') as typeof import('./AccountSubscription')).AccountSubscription; },
  // The path stands twice in a getter, for the require and for its type. Both have to change
  // together, since the cast would hide a mismatch from the compiler.
  get PendingTransactionsCard() { return (require('./PendingTransactionsCard') as typeof import('./PendingTransactionsCard')).PendingTransactionsCard; },
  get SizeAndStylesCard() { return (require('./SizeAndStylesCard') as typeof import('./SizeAndStylesCard')).SizeAndStylesCard; },
  get UserProfileCard() { return (require('./UserProfileCard') as typeof import('./UserProfileCard')).UserProfileCard; },
  // This getter and the next read two exports of one module: whichever is read first loads it, and
  // the other finds it in the module cache.
  get AddShippingAddress() { return (require('@/features/tote-cart/kit/addresses/ShippingAddressForms') as typeof import('@/features/tote-cart/kit/addresses/ShippingAddressForms')).AddShippingAddress; },
  get EditShippingAddress() { return (require('@/features/tote-cart/kit/addresses/ShippingAddressForms') as typeof import('@/features/tote-cart/kit/addresses/ShippingAddressForms')).EditShippingAddress; },
  get ShippingAddressList() { return (require('@/features/tote-cart/kit/addresses/ShippingAddressList') as typeof import('@/features/tote-cart/kit/addresses/ShippingAddressList')).ShippingAddressList; },
  get ShippingAddressInfoItem() { return (require('@/features/tote-cart/kit/addresses/ShippingAddressInfoItem') as typeof import('@/features/tote-cart/kit/addresses/ShippingAddressInfoItem')).ShippingAddressInfoItem; },
  get AttributePreferences() { return (require('@/features/onboarding/kit/AttributePreferences') as typeof import('@/features/onboarding/kit/AttributePreferences')).AttributePreferences; },
};
