/*
 * Asks one of two queries for the scans of a parcel and brings both answers into one `Shipment`.
 * The ids in the params choose the query, and `readShipment` tells the answers apart by the fields
 * they carry, so the caller handles totes and orders alike.
 */
import type { ResultOf, VariablesOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_LABEL_SCANS, QUERY_MALL_LABEL_SCANS } from '@/api/groups/express';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { useReturn } from '@/common/useReturn';
import type { Answer, Maybe } from '@/stores/records';
import type { ExpressParams } from '../routes';

type Tote = Answer<typeof QUERY_LABEL_SCANS, 'tote'>;
export type Scan = Answer<typeof QUERY_LABEL_SCANS, 'label_scans'>;

export interface Shipment {
  scans: readonly Scan[];
  company?: Maybe<Tote['outbound_express_company']>;
  address?: Maybe<Tote['tote_shipping_address']>;
}

type Answered = ResultOf<typeof QUERY_LABEL_SCANS | typeof QUERY_MALL_LABEL_SCANS>;

function readShipment(data: Answered): Shipment | null {
  // Without a scan list the whole shipment is null, company and address included. An empty list is
  // kept as a shipment.
  if (!data.label_scans) return null;
  // An order's answer has no address to read, so `address` stays undefined for it.
  const tote = 'tote' in data ? data.tote : null;
  const order = 'order' in data ? data.order : null;
  return {
    scans: data.label_scans,
    company: (tote ?? order)?.outbound_express_company,
    address: tote?.tote_shipping_address,
  };
}

/** Where the parcel with this tracking number is. */
export function useShipment(code: string, { toteId, orderId }: ExpressParams) {
  const { QUERY_LABEL_SCANS, QUERY_MALL_LABEL_SCANS } = SERVICE_TYPES.express;
  // Given both ids, the tote wins. The test is for null and undefined, so an id of 0 would still
  // count.
  const isOfTote = toteId != null;
  const answer = useNeededAnswer<Answered, VariablesOf<typeof QUERY_LABEL_SCANS>, Shipment>(
    isOfTote ? QUERY_LABEL_SCANS : QUERY_MALL_LABEL_SCANS,
    readShipment,
    // That of an order is a text.
    { tracking_code: code, id: isOfTote ? toteId : (orderId as never) },
  );
  useReturn(answer.askAgain);
  return answer;
}
