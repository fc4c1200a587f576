import { isServiceLink } from '../links/isServiceLink';

export const isLotteryPage = (address: string) => address.includes('/lottery_activity');

interface DecoratedAddress {
  address: string;
  /** The parameter that names the customer, when we added one. */
  customerPair?: string;
}

/** Tells the service's own pages the app's version, and its lottery pages who is playing. */
export function decorateAddress(
  uri: string,
  version: string,
  encryptCustomer?: string | null,
): DecoratedAddress {
  if (!isServiceLink(uri)) return { address: uri };

  const needsCustomer = encryptCustomer && isLotteryPage(uri) && !uri.includes('customer_id');
  const customerPair = needsCustomer ? `customer_id=${encryptCustomer}` : undefined;
  const [path, ...query] = uri.split('?');
  const pairs = [`app_version=${version}`, customerPair, query.join('?')];
  return { address: `${path}?${pairs.filter(Boolean).join('&')}`, customerPair };
}

/** An address that is safe to share: whoever opened it with her id would play in her name. */
export function withoutCustomer(address: string, customerPair?: string): string {
  if (!customerPair) return address;
  return address
    .replaceAll(`&${customerPair}`, '')
    .replaceAll(`?${customerPair}&`, '?')
    .replaceAll(`?${customerPair}`, '');
}
