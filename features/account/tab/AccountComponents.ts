type Forms = typeof import('@/features/tote-cart/kit/addresses/ShippingAddressForms');
type Row = typeof import('@/features/tote-cart/kit/addresses/ShippingAddressList');
type Field = typeof import('@/features/tote-cart/kit/addresses/ShippingAddressInfoItem');
type Grid = typeof import('@/features/onboarding/kit/AttributePreferences');

/** The views of her account, by getters: whoever takes one doesn't load the others. */
// biome-ignore format: one line a view
export const AccountComponents = {
  get AccountSubscription() { return (require('./AccountSubscription') as typeof import('./AccountSubscription')).AccountSubscription; },
  get PendingTransactionsCard() { return (require('./PendingTransactionsCard') as typeof import('./PendingTransactionsCard')).PendingTransactionsCard; },
  get SizeAndStylesCard() { return (require('./SizeAndStylesCard') as typeof import('./SizeAndStylesCard')).SizeAndStylesCard; },
  get UserProfileCard() { return (require('./UserProfileCard') as typeof import('./UserProfileCard')).UserProfileCard; },
  get AddShippingAddress() { return (require('@/features/tote-cart/kit/addresses/ShippingAddressForms') as Forms).AddShippingAddress; },
  get EditShippingAddress() { return (require('@/features/tote-cart/kit/addresses/ShippingAddressForms') as Forms).EditShippingAddress; },
  get ShippingAddressList() { return (require('@/features/tote-cart/kit/addresses/ShippingAddressList') as Row).ShippingAddressList; },
  get ShippingAddressInfoItem() { return (require('@/features/tote-cart/kit/addresses/ShippingAddressInfoItem') as Field).ShippingAddressInfoItem; },
  get AttributePreferences() { return (require('@/features/onboarding/kit/AttributePreferences') as Grid).AttributePreferences; },
};
