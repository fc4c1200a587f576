import { getPostalCode, spellProvince } from '@/common/regions/regions';
import { cleanNumber } from '@/common/ui/text/numberFields';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';
import type { AddressDraft } from '../kit/addresses/addressForm';

export const toDraft = (entry: LocalShippingAddress = {}): AddressDraft => ({
  fullName: entry.full_name ?? '',
  telephone: cleanNumber('telephone', entry.telephone ?? ''),
  region: [entry.state && spellProvince(entry.state), entry.city, entry.district].flatMap(
    (name) => name || [],
  ),
  street: entry.address_1 ?? '',
});

/** The entry that a draft makes of a stored one. A new address becomes the selected one. */
export function toEntry(
  { fullName, telephone, region, street }: AddressDraft,
  stored: LocalShippingAddress = { country: 'CN', isSelected: true },
): LocalShippingAddress {
  const [state = '', city = '', district = ''] = region;
  // The table knows only the city's code: the district's own, which the server gave, is better.
  const isSameDistrict = !hasMoved(stored, { state, city }) && stored.district === district;
  const keptCode = isSameDistrict && stored.zip_code;
  return {
    ...stored,
    address_1: street,
    address_2: street,
    state,
    city,
    district,
    telephone,
    full_name: fullName,
    zip_code: keptCode || getPostalCode(city) || stored.zip_code,
  };
}

export const hasMoved = (from: LocalShippingAddress, to: LocalShippingAddress) =>
  from.state !== to.state || from.city !== to.city;

export const hasOtherDetails = (from: LocalShippingAddress, to: LocalShippingAddress) =>
  (['address_1', 'telephone', 'full_name'] as const).some((field) => from[field] !== to[field]);
