/*
 * Joins address parts without a separator, and a name and telephone with a space; missing parts
 * add no text.
 */
import type { Maybe } from '@/stores/records';

type Texts<Name extends string> = Partial<Record<Name, Maybe<string>>>;

export const addressText = (place: Texts<'state' | 'city' | 'district' | 'address_1'>) =>
  [place.state, place.city, place.district, place.address_1].join('');

export const contactText = ({ full_name, telephone }: Texts<'full_name' | 'telephone'>) =>
  [full_name, telephone].join(' ').trim();
