import { openSeedFlag, seedFlag } from '../../core/World';

export const cartFilling = seedFlag('cart', ['half', 'empty', 'full']);

/** "cheap": 9.9 yuan each. "none": no slots are sold. */
export const slotOffer = seedFlag('cartSlots', ['regular', 'cheap', 'none']);

/** Banners, tips, and a slot that customer service has granted. */
export const cartExtras = seedFlag('cartExtras', [false, true]);

export const freeSelection = seedFlag('cartFreeSelection', ['none', 'on', 'trialUsed']);

export const orderReminder = seedFlag('orderReminder', [
  null,
  'stylist_without_complete',
  'tote_used_too_fast',
  'remind_open_free_service',
  'invite_trial_free_service',
]);

/** The codes that the order's check reports, in place of its own findings. */
export const cartErrors = openSeedFlag(
  'cartErrors',
  (codes): codes is string[] =>
    Array.isArray(codes) && codes.every((code) => typeof code === 'string'),
);

export const cartSeeds = [
  cartFilling,
  slotOffer,
  cartExtras,
  freeSelection,
  orderReminder,
  cartErrors,
];
