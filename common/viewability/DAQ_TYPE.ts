/** What a viewability record can be about. */
export const DAQ_TYPE = {
  Product: 'Product',
  Look: 'Look',
  CustomerPhoto: 'CustomerPhoto',
  Collection: 'Collection',
} as const;

export type DaqType = keyof typeof DAQ_TYPE;
