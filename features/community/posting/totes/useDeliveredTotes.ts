/*
 * Loads delivered totes through a paged list, where a page carries its totes and whether it is the
 * last. The first answer makes the list ask for the second page at once, without waiting for a
 * scroll. With a tote id, a single request fills the list instead.
 */
import compact from 'lodash/compact';
import { SERVICE_TYPES } from '@/api';
import { sentLength } from '@/api/parseAnswer';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import type { Maybe } from '@/stores/records';
import type { PostedTote } from '../DraftPhoto';

const PER_PAGE = 5;

type Page = { totes: readonly PostedTote[]; isLast: boolean };

async function askForPage(page: number, latest?: PostedTote): Promise<Page | null> {
  // The latest tote is left out of the later pages, whose count starts anew: page 2 of the list
  // asks for page 1 of five.
  const variables = latest
    ? { page: page - 1, per_page: PER_PAGE, exclude_tote_ids: compact([latest.id]) }
    : { page: 1, per_page: 1 };
  const { QUERY_MY_CUSTOMER_PHOTOS_WITH_TOTES: query } = SERVICE_TYPES.customerPhotos;
  const { totes } = await ask(query, { filter: 'delivered', ...variables });
  return totes && { totes, isLast: sentLength(totes) < variables.per_page };
}

async function askForTote(id: number): Promise<Page> {
  const { tote } = await ask(SERVICE_TYPES.customerPhotos.QUERY_CUSTOMER_PHOTOS_IN_TOTE, { id });
  // A tote that isn't found gives an empty last page.
  return { totes: compact([tote]), isLast: true };
}

/** The latest tote, which is a page of its own, and then the earlier ones. Or just the one named. */
export function useDeliveredTotes(toteId: Maybe<number | string>) {
  const list = usePagedList<Page, PostedTote>({
    request: (page): Promise<Page | null> =>
      toteId ? askForTote(Number(toteId)) : askForPage(page, list.items[0]),
    itemsOf: ({ totes }) => totes,
    hasMore: (_totes, { isLast }) => !isLast,
    onAnswer(_data, { page }): void {
      if (page === 1) list.loadMore();
    },
  });
  return list;
}
