import { Platform } from 'react-native';
import type { CardOptions } from './ListItem';

export const defaultColumns = () => (Platform.OS === 'ios' && Platform.isPad ? 4 : 2);

/** The extra height is for a card's last row: the rebate, the prices or the non-member tip. */
export function getCellHeight(
  width: number,
  isSubscriber: boolean,
  { isMall, isMothActivity }: CardOptions = {},
) {
  if (isMothActivity) return Math.round(1.75 * width + 34);
  return Math.round(1.75 * width + (isSubscriber && !isMall ? 0 : 24));
}
