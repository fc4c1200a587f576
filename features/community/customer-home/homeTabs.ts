/*
 * Decides which tabs a home has, in what order and under what names, from the role type and
 * whether the home is her own. `getHomeTabs` takes the column names for the case and turns each
 * into a key, which tells what the tab lists, and a name to show.
 */
import type { Maybe } from '@/stores/records';
import { CustomerRoleType } from './CustomerRoleType';

/**
 * Two columns share the key `CustomerPhotos` and differ only in name. No home gets both, so keys
 * stay unique within one home.
 */
export const CustomerHomeColumns = {
  customerPhotos: { key: 'CustomerPhotos', name: '晒单' },
  myCustomerPhotos: { key: 'CustomerPhotos', name: '我的晒单' },
  perfectClosets: { key: 'PerfectClosets', name: '满分单品' },
  customerFollows: { key: 'CustomerFollows', name: 'TA的关注' },
  followCustomerPhotos: { key: 'FollowCustomerPhotos', name: '关注动态' },
  styleAlbum: { key: 'StyleAlbum', name: '风格相册' },
} as const;

type ColumnName = keyof typeof CustomerHomeColumns;
export type ListType = (typeof CustomerHomeColumns)[ColumnName]['key'];

export interface HomeTab {
  key: ListType;
  name: string;
}

export type TabCounts = Partial<Record<ListType, Maybe<number>>>;

function getColumnNames(roleType: CustomerRoleType | undefined, isMe: boolean): ColumnName[] {
  // An unknown role gives no tabs at all, not the ordinary set at the end.
  if (!roleType) return [];
  if (roleType === CustomerRoleType.style) return ['styleAlbum'];
  if (roleType === CustomerRoleType.platformStylist) {
    return isMe
      ? ['myCustomerPhotos', 'followCustomerPhotos']
      : ['customerPhotos', 'customerFollows'];
  }
  return isMe
    ? ['followCustomerPhotos', 'myCustomerPhotos', 'perfectClosets']
    : ['customerPhotos', 'perfectClosets', 'customerFollows'];
}

/** Another's tabs bear their counts, once those are known. */
export function getHomeTabs(
  roleType: CustomerRoleType | undefined,
  isMe: boolean,
  counts?: TabCounts,
): HomeTab[] {
  return getColumnNames(roleType, isMe).map((column) => {
    const { key, name } = CustomerHomeColumns[column];
    // Once `counts` is given, a tab without a number shows 0: 12 posts alone give '晒单 12' and
    // '满分单品 0'.
    const isCounted = counts && !isMe && key !== 'StyleAlbum';
    return { key, name: isCounted ? `${name} ${counts[key] ?? 0}` : name };
  });
}
