/** What a viewability record can be about. */
export const DAQ_TYPE = {
  Product: 'Product',
  Look: 'Look',
  CustomerPhoto: 'CustomerPhoto',
  Collection: 'Collection',
} as const;

export type DaqType = keyof typeof DAQ_TYPE;

const TYPES_BY_TYPENAME: Record<string, DaqType> = {
  BrowseCollection: DAQ_TYPE.Collection,
  Look: DAQ_TYPE.Look,
  CustomerPhotoV2: DAQ_TYPE.CustomerPhoto,
};

/** The kind of record for an item of a product list. */
export const getDaqType = (typename = '') => TYPES_BY_TYPENAME[typename] ?? DAQ_TYPE.Product;
