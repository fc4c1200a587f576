import { parseQueryString } from './parseQueryString';

/** The address with its `channel` parameter replaced, or added last. */
export function getWechatAdvisorChannelUrl(address: string, channel: string): string {
  const [path] = address.split('?');
  const query = address.includes('?') ? parseQueryString(address) : {};
  const pairs = Object.entries({ ...query, channel }).map(
    ([key, value]) => `${key}=${value ?? ''}`,
  );
  return `${path}?${pairs.join('&')}`;
}
