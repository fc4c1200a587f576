import { rootStores } from '@/stores';
import { CompactRows } from './header/CompactRows';
import type { FilterHeaderProps } from './header/FilterHeaderProps';
import { HeaderFrame } from './header/HeaderFrame';

/** Above the clothing list of a customer who isn't a subscriber. */
export function NonMemberProductListHeader(props: FilterHeaderProps) {
  return (
    <HeaderFrame {...props}>
      <CompactRows {...props} sizes={rootStores.filtersTermsStore.inStockInSizes} />
    </HeaderFrame>
  );
}
