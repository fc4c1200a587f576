/*
 * Reads a parcel's courier scans by tracking code together with the express company that carries
 * it, in one request: one query goes through the tote and also takes its delivery address, the
 * other goes through a mall order.
 */
import { graphql } from '../graphql';
import { SHIPPING_ADDRESS_FIELDS } from '../selections/SHIPPING_ADDRESS_FIELDS';

/** The courier's tracking history of a tote. */
export const QUERY_LABEL_SCANS = graphql(`
  query FetchLabelScan($tracking_code: String!, $id: Int) {
    label_scans(tracking_code: $tracking_code) {
      carrier_message
      carrier_updated_at
    }
    tote(id: $id) {
      id
      outbound_shipping_vendor
      outbound_express_company {
        name
        icon
      }
      tote_shipping_address {
        ${SHIPPING_ADDRESS_FIELDS}
      }
    }
  }
`);

/**
 * `$id` is an ID here, not the Int of QUERY_LABEL_SCANS.
 */
export const QUERY_MALL_LABEL_SCANS = graphql(`
  query FetchLabelScan($tracking_code: String!, $id: ID) {
    label_scans(tracking_code: $tracking_code) {
      carrier_message
      carrier_updated_at
    }
    order(id: $id) {
      outbound_express_company {
        name
        icon
      }
    }
  }
`);
