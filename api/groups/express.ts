import { graphql } from '../graphql';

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
        id
        full_name
        telephone
        country
        district
        city
        state
        address_1
        address_2
        zip_code
      }
    }
  }
`);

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
