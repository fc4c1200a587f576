import dropWhile from 'lodash/dropWhile';
import { isServiceLink } from '../links/isServiceLink';
import type { PageState } from './WebView.types';

export const isLotteryPage = (address: string) => address.includes('/lottery_activity');

/** In front of the address's own parameters. */
function addPair(address: string, pair: string) {
  const [path, ...query] = address.split('?');
  return `${path}?${[pair, query.join('?')].filter(Boolean).join('&')}`;
}

/** Tells the service's own pages the app's version. */
export const nameVersion = (address: string, version: string) =>
  isServiceLink(address) ? addPair(address, `app_version=${version}`) : address;

/** Tells the service's lottery pages who is playing. `customerPair` is the parameter that names her. */
export function nameCustomer(address: string, customerPair?: string): string {
  const isMeant = isServiceLink(address) && isLotteryPage(address);
  if (!customerPair || !isMeant || address.includes('customer_id')) return address;
  return addPair(address, customerPair);
}

/** An address that is safe to share: whoever opened it with her id would play in her name. */
export function withoutCustomer(address: string, customerPair?: string): string {
  if (!customerPair) return address;
  return address
    .replaceAll(`&${customerPair}`, '')
    .replaceAll(`?${customerPair}&`, '?')
    .replaceAll(`?${customerPair}`, '');
}

const pathOf = (address: string) => address.split(/[?#]/)[0];

/**
 * The pages to which she has gone on from the first, the present one last. A page that changes its own
 * parameters is still the same.
 */
export function findLaterPages({ url, wayBack }: Pick<PageState, 'url' | 'wayBack'>): string[] {
  const pages = [...wayBack, url];
  const firstPath = pathOf(pages[0] ?? url);
  return dropWhile(pages, (address) => pathOf(address) === firstPath);
}
