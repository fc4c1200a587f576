import { seedFlag, type World } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';

/** The member has no tote cart yet. The value is her subscription's `tote_entry_state`. */
export const cartEntryPending = seedFlag('cartEntryPending', [
  null,
  'onboarding_question',
  'normal_question',
]);

/** The member is in the first month of a monthly plan, and invited to the free selection. */
export const firstMonth = seedFlag('firstMonth', [false, true]);

/** Each add to the tote cart tells of a stylist's finished looks. */
export const stylistLooksOnAdd = seedFlag('stylistLooksOnAdd', [false, true]);

export function seedProductPage(member: Customer, world: World) {
  if (cartEntryPending.of(world)) member.display_cart_entry = false;
  if (firstMonth.of(world)) member.in_first_month_and_monthly_subscriber = true;
}
