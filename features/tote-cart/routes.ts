import type { AddressBookParams, AddressFormParams } from './addresses/AddressParams';
import type { ClosetType } from './closet/closetLists';
import type { FreePurchaseParams, ToteLockParams } from './order/OrderParams';

/** This area's routes, each with the parameters that it takes. */
interface ToteCartRoutes {
  Closet: undefined;
  EditAndAddShippingAddress: AddressFormParams | undefined;
  ShippingAddress: AddressBookParams | undefined;
  SwapController: undefined;
  SwapOccasionController: undefined;
  SwapOnboardingController: undefined;
  SwapSatisfiedClosetController: { type: ClosetType } | undefined;
  SatisfiedClosetController: { type: ClosetType } | undefined;
  SwapClosetController: { type?: Exclude<ClosetType, 'all'> } | undefined;
  ToteLock: ToteLockParams | undefined;
  ToteLockSlot: ToteLockParams | undefined;
  ToteLockSuccess: { free_purchase_clothing_slot_count?: number | null } | undefined;
  ShoppingCar: { goTotes?: boolean } | undefined;
  FreePurchaseInvitaion: FreePurchaseParams;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ToteCartRoutes {}
}
