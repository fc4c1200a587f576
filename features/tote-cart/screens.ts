/*
 * Maps each route of this area to a function that loads its screen's module. Nothing is required
 * until such a function is called, and the type annotation ties the keys to those of the routes.
 */
import type { Screens } from '@/common/navigation/route';
import type { toteCartRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const toteCartScreens: Screens<typeof toteCartRoutes> = {
  // The cast gives the required module its type, and typeof import loads nothing at run time. The
  // two paths must stay the same, or the type would describe another module.
  Closet: () =>
    require('./closet/MyClosetContainer') as typeof import('./closet/MyClosetContainer'),
  EditAndAddShippingAddress: () =>
    require('./addresses/EditAndAddShippingAddress') as typeof import('./addresses/EditAndAddShippingAddress'),
  ShippingAddress: () =>
    require('./addresses/ShippingAddressContainer') as typeof import('./addresses/ShippingAddressContainer'),
  SwapController: () => require('./swap/SwapController') as typeof import('./swap/SwapController'),
  SwapOccasionController: () =>
    require('./swap/SwapOccasionController') as typeof import('./swap/SwapOccasionController'),
  SwapOnboardingController: () =>
    require('./swap/SwapOnboardingController') as typeof import('./swap/SwapOnboardingController'),
  SwapSatisfiedClosetController: () =>
    require('./swap/SwapSatisfiedClosetController') as typeof import('./swap/SwapSatisfiedClosetController'),
  // Shares its module with the route above; only the route name differs.
  SatisfiedClosetController: () =>
    require('./swap/SwapSatisfiedClosetController') as typeof import('./swap/SwapSatisfiedClosetController'),
  SwapClosetController: () =>
    require('./swap/SwapClosetController') as typeof import('./swap/SwapClosetController'),
  ToteLock: () =>
    require('./order/ToteLockContainer') as typeof import('./order/ToteLockContainer'),
  // The same container as ToteLock, under a route that also has the noSwipe options.
  ToteLockSlot: () =>
    require('./order/ToteLockContainer') as typeof import('./order/ToteLockContainer'),
  ToteLockSuccess: () =>
    require('./order/ToteLockSuccessContainer') as typeof import('./order/ToteLockSuccessContainer'),
  ShoppingCar: () =>
    require('./cart/ShoppingCarContainer') as typeof import('./cart/ShoppingCarContainer'),
  FreePurchaseInvitaion: () =>
    require('./order/FreePurchaseInvitaionContainer') as typeof import('./order/FreePurchaseInvitaionContainer'),
};
