import type { QUERY_EXPRESS } from '@/api/groups/toteCart';
import type { Answer, Member } from '@/stores/records';

export type ExpressData = Member<
  Member<Answer<typeof QUERY_EXPRESS, 'me'>, 'tote_cart'>,
  'deliver_express_data'
>;

export type ExpressOption = Member<
  Member<ExpressData, 'express_groups'>,
  'subscription_type_express_types'
>;

/** When the parcel would arrive, as a text, by the id of an option's `express_type`. */
export type ExpressDurations = ReadonlyMap<string | null | undefined, string | null>;
