import type { AddressBookParams, AddressFormParams } from './addresses/AddressParams';

/** This area's routes, each with the parameters that it takes. */
export interface ToteCartRoutes {
  Closet: object | undefined;
  EditAndAddShippingAddress: AddressFormParams | undefined;
  ShippingAddress: AddressBookParams | undefined;
  SwapController: object | undefined;
  SwapOccasionController: object | undefined;
  SwapOnboardingController: object | undefined;
  SwapSatisfiedClosetController: object | undefined;
  SatisfiedClosetController: object | undefined;
  SwapClosetController: object | undefined;
  ToteLock: object | undefined;
  ToteLockSlot: object | undefined;
  ToteLockSuccess: object | undefined;
  ShoppingCar: object | undefined;
  FreePurchaseInvitaion: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ToteCartRoutes {}
}
