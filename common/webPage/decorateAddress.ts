import { isServiceLink } from '../links/isServiceLink';
import type { PageState } from './WebView.types';

/** Another page may name it in a parameter, as the one to come back to. */
export const isLotteryPage = (address: string) =>
  address.replace(/\?[^#]*/, '').includes('/lottery_activity');

const pathOf = (address = '') => address.split(/[?#]/)[0] ?? '';

/** In front of the address's own parameters. */
function addPair(address: string, pair: string) {
  const path = pathOf(address);
  return `${path}?${pair}${address.slice(path.length).replace(/^\?/, '&')}`;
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

/**
 * The pages that have led her here from `first`, the present one last. One that changes its own parameters
 * is still the same: the first is there once, as it stands now.
 */
export function retrace(first: string, { url, wayBack }: Pick<PageState, 'url' | 'wayBack'>) {
  const [opened, ...later] = [...wayBack, url];
  const pages = [first];
  for (const page of later) {
    const isFirst = pages.length === 1 && pathOf(page) === pathOf(opened);
    if (isFirst) pages[0] = page;
    else pages.push(page);
  }
  return pages;
}
