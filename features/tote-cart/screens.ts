import type { Screens } from '@/common/navigation/route';
import type { toteCartRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const toteCartScreens: Screens<typeof toteCartRoutes> = {
  Closet: () => require('./closet/MyClosetContainer'),
  EditAndAddShippingAddress: () => require('./addresses/EditAndAddShippingAddress'),
  ShippingAddress: () => require('./addresses/ShippingAddressContainer'),
  SwapController: () => require('./swap/SwapController'),
  SwapOccasionController: () => require('./swap/SwapOccasionController'),
  SwapOnboardingController: () => require('./swap/SwapOnboardingController'),
  SwapSatisfiedClosetController: () => require('./swap/SwapSatisfiedClosetController'),
  SatisfiedClosetController: () => require('./swap/SwapSatisfiedClosetController'),
  SwapClosetController: () => require('./swap/SwapClosetController'),
  ToteLock: () => require('./order/ToteLockContainer'),
  ToteLockSlot: () => require('./order/ToteLockContainer'),
  ToteLockSuccess: () => require('./order/ToteLockSuccessContainer'),
  ShoppingCar: () => require('./cart/ShoppingCarContainer'),
  FreePurchaseInvitaion: () => require('./order/FreePurchaseInvitaionContainer'),
};
