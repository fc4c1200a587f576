/*
 * Names the tabs of the wallet and builds the list of each. A key is also the start of the store's
 * field names: `used` reads `usedPromoCodes` and `usedCoupons`.
 */
import type { CouponStore } from '@/stores/customer/CouponStore';
import type { WalletEntry } from './WalletEntry';

export const WALLET_TABS = [
  { key: 'valid', text: '未使用' },
  { key: 'used', text: '已使用' },
  { key: 'expired', text: '已失效' },
] as const;

export type WalletTab = (typeof WALLET_TABS)[number]['key'];

export const getWalletList = (store: CouponStore, tab: WalletTab): WalletEntry[] => [
  ...store[`${tab}PromoCodes`],
  ...store[`${tab}Coupons`],
];
