import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import type { PagedFlatListProps } from '@/common/paging/PagedFlatList';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import type { PagedLoader } from '@/common/paging/PagedLoader';
import { Awaited } from '@/common/ui/layers/Awaited';
import { SalesmanListEmptyView } from './SalesmanListEmptyView';

interface Props<Item> extends Omit<PagedFlatListProps<Item>, 'data'> {
  list: Pick<PagedLoader<unknown>, 'status' | 'askAgain' | 'loadMore'> & { items: readonly Item[] };
  /** Stands above the list while that has rows. */
  heading?: ReactNode;
  emptyText?: string;
}

/** The frame of all lists behind the centre. Its rows only ever grow in number. */
export const SalesmanList = observer(
  <Item,>({ list, heading, emptyText, ...props }: Props<Item>) => (
    <>
      {list.items.length > 0 && heading}
      <PagedFlatList
        keyExtractor={(_item, index) => String(index)}
        {...props}
        data={list.items}
        onEndReached={list.loadMore}
        ListEmptyComponent={
          list.status === 'found' ? (
            <SalesmanListEmptyView content={emptyText} />
          ) : (
            <Awaited answer={list} />
          )
        }
      />
    </>
  ),
);
