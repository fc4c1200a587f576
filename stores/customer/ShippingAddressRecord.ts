import type { Me, Member } from '../records';
import { savedRecord } from '../savedKinds';

/** `state` is the province, `address_1` street and number, `full_name` the receiver. */
export type ShippingAddressRecord = Member<Me, 'shipping_address'>;

/** An entry of the address book on the device; at most one is selected. */
export type LocalShippingAddress = Partial<ShippingAddressRecord> & {
  isSelected?: boolean;
  /** By which screens name it to each other. */
  mark?: string;
};

export function newShippingAddressRecord(): ShippingAddressRecord {
  return {
    address_1: null,
    address_2: null,
    city: null,
    country: null,
    district: null,
    full_name: null,
    id: null,
    state: null,
    telephone: null,
    zip_code: null,
  };
}

export const savedShippingAddress = savedRecord(
  newShippingAddressRecord,
  Object.keys(newShippingAddressRecord()) as (keyof ShippingAddressRecord)[],
  { nullable: true },
);
