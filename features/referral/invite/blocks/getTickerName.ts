/*
 * Shortens a customer's name for the ticker, after the emoji filter: 周末想去看海 becomes 周末想去..., and a
 * missing name an empty string.
 */
import { filterEmojiInNickname } from '@/common/validators';
import type { Maybe } from '@/stores/records';

export function getTickerName(customerName: Maybe<string>) {
  const name = filterEmojiInNickname(customerName) ?? '';
  return name.length > 3 ? `${name.slice(0, 4)}...` : name;
}
