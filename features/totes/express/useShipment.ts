import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { QCacheNetwork, QNetwork } from '@/api/gateway';
import type { QUERY_LABEL_SCANS } from '@/api/groups/express';
import type { Answer, Maybe } from '@/stores/records';
import type { ExpressParams } from '../routes';

type Tote = Answer<typeof QUERY_LABEL_SCANS, 'tote'>;
export type Scan = Answer<typeof QUERY_LABEL_SCANS, 'label_scans'>;

export interface Shipment {
  scans?: Maybe<readonly Scan[]>;
  company?: Maybe<Tote['outbound_express_company']>;
  address?: Maybe<Tote['tote_shipping_address']>;
}

/** Asks once. Undefined while it does; a failure looks like a parcel without news. */
export function useShipment(params: ExpressParams): Shipment | undefined {
  const { isReturnExpressInformation: isReturn, toteId, orderId } = params;
  const code = isReturn ? params.returnShippingSummary?.shipping_code : params.tracking_code;
  const [shipment, setShipment] = useState<Shipment>();

  useEffect(() => {
    if (!code) return;
    const { QUERY_LABEL_SCANS, QUERY_MALL_LABEL_SCANS } = SERVICE_TYPES.express;
    const endLoading = () => setShipment((known) => known ?? {});
    if (isReturn) {
      QCacheNetwork(
        QUERY_LABEL_SCANS,
        { tracking_code: code, id: toteId },
        ({ data }) => setShipment({ scans: data.label_scans }),
        endLoading,
      );
    } else if (toteId != null) {
      QNetwork(
        QUERY_LABEL_SCANS,
        { tracking_code: code, id: toteId },
        ({ data: { label_scans: scans, tote } }) =>
          setShipment({
            scans,
            company: tote?.outbound_express_company,
            address: tote?.tote_shipping_address,
          }),
        endLoading,
      );
    } else {
      QNetwork(
        QUERY_MALL_LABEL_SCANS,
        { tracking_code: code, id: orderId },
        ({ data: { label_scans: scans, order } }) =>
          setShipment({ scans, company: order?.outbound_express_company }),
        endLoading,
      );
    }
  }, [code, isReturn, toteId, orderId]);

  return code ? shipment : {};
}
