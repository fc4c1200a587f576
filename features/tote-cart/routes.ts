/*
 * Declares the routes of the tote cart area with the params each one takes, and adds those to the
 * app's shared route types. The keys are also the names passed to navigate, and the screens table
 * is typed by them, so a route added or renamed here needs the same change there.
 */
import { noSwipe, type ParamsOf, route } from '@/common/navigation/route';
import type { AddressBookParams, AddressFormParams } from './addresses/AddressParams';
import type { ClosetType } from './closet/closetLists';
import type { FreePurchaseParams, ToteLockParams } from './order/OrderParams';

/** This area's routes. */
export const toteCartRoutes = {
  Closet: route({ needsCustomer: true }),
  EditAndAddShippingAddress: route<AddressFormParams | undefined>({
    shows: ({ mark }) => mark,
    needsCustomer: true,
  }),
  ShippingAddress: route<AddressBookParams | undefined>({ needsCustomer: true }),
  SwapController: route(),
  SwapOccasionController: route(),
  SwapOnboardingController: route(),
  SwapSatisfiedClosetController: route<{ type: ClosetType } | undefined>({
    shows: ({ type }) => type,
    needsCustomer: true,
  }),
  SatisfiedClosetController: route<{ type: ClosetType } | undefined>({
    // Takes the same params as the route above, since both open the same screen file.
    shows: ({ type }) => type,
    needsCustomer: true,
  }),
  SwapClosetController: route<{ type?: Exclude<ClosetType, 'all'> } | undefined>({
    // May be undefined, as the type is optional here.
    shows: ({ type }) => type,
    needsCustomer: true,
  }),
  ToteLock: route<ToteLockParams | undefined>({ needsCustomer: true }),
  ToteLockSlot: route<ToteLockParams | undefined>({ needsCustomer: true, options: noSwipe }),
  ToteLockSuccess: route<{ free_purchase_clothing_slot_count?: number | null } | undefined>({
    isOutcome: true,
    options: noSwipe,
  }),
  ShoppingCar: route<{ goTotes?: boolean } | undefined>({ needsCustomer: true }),
  FreePurchaseInvitaion: route<FreePurchaseParams>({ isOutcome: true, options: noSwipe }),
};

/**
 * Interfaces merge across modules, so this adds to RouteParams without replacing what is already
 * declared there.
 */
declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof toteCartRoutes> {}
}
