/*
 * Keeps a customer's address on her own record; the mutation and a paid tote order both save
 * through saveAddress.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { addressSeed } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';

export type Address = Answer<'ShippingAddress'>;

/** The service keeps one address, her latest. Only the fields that are given change. */
export function saveAddress(customer: Customer, changes: Address): Address {
  // Later spreads win: her customer id is used only if neither the stored address nor the changes
  // bring one.
  customer.shipping_address = { id: customer.id, ...customer.shipping_address, ...changes };
  return customer.shipping_address;
}

export const shippingAddress: Area = {
  flags: [addressSeed],

  resolvers: {
    Mutation: {
      UpdateShippingAddress: forSignedIn((customer, { input }: { input: Address }) => ({
        shipping_address: saveAddress(customer, input),
        errors: [],
      })),
    },
  },
};
