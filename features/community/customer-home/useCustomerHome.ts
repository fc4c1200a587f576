/*
 * Gathers what a customer's home needs: her role, the tabs, the paged list of the current tab and
 * the counts. The role comes first, since the tabs derive from it and the list type from the tabs.
 * Until there is a list type the list requests nothing, and the question for the role stands as
 * the answer to wait for. Once the role is known the counts load too, and for another customer
 * they feed back into the tabs.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { loadPostCounts } from '@/common/loaders/loadPostCounts';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { useNeeded } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { calCustomerRoleType } from './CustomerRoleType';
import { askHomePage, type HomePage, type HomeRow, PER_PAGE } from './homePages';
import { getHomeTabs, type ListType, type TabCounts } from './homeTabs';

export type CustomerHome = ReturnType<typeof useCustomerHome>;

/**
 * With an id the role is read from `customer`, without one from `me`; an answer that lacks the
 * record gives undefined.
 */
async function askRole(id?: string) {
  const { QUERY_CUSTOMER_ROLE, QUERY_ME_ROLE } = SERVICE_TYPES.customerHome;
  const customer = id
    ? (await ask(QUERY_CUSTOMER_ROLE, { id })).customer
    : (await ask(QUERY_ME_ROLE, {})).me;
  return customer?.role;
}

/** The home of the customer with this id, or without one her own. For an `observer`. */
export function useCustomerHome(id?: string) {
  // Without her role the home has no tabs.
  const { found: role, ...roleAnswer } = useNeeded(() => askRole(id), id);
  const [stats, setStats] = useState<{ counts: TabCounts; avatar?: Maybe<string> }>();
  // Holds the choice made by hand. While it is undefined the first tab stands in, whichever that
  // is after the role or the counts change.
  const [chosenType, setListType] = useState<ListType>();

  const roleType = calCustomerRoleType(role);
  const tabs = getHomeTabs(roleType, !id, stats?.counts);
  const listType = chosenType ?? tabs[0]?.key;

  const list = usePagedList<HomePage, HomeRow>({
    request: async (page) => (listType ? askHomePage(listType, page, id) : null),
    itemsOf: ({ rows }) => rows,
    // Goes by the `count` that comes with the page, so the way items are split into rows has no
    // bearing on whether more is loaded.
    hasMore: (_rows, { count }) => count === PER_PAGE,
    onAnswer: (page) => page.record?.(),
    mayLoadMore: () => !!listType,
    startsIdle: true,
    pull: 'overtake',
  });

  // Runs in the layout phase, before painting, so that the former type's rows are gone before they
  // could show under the new tab.
  useLayoutEffect(() => {
    if (!listType) return;
    list.pages.items = [];
    list.startOver();
  }, [list, listType]);

  const loadStats = useLoad(async () => {
    // Her own home returns before `setStats`, so it leaves `stats` undefined and `getHomeTabs`
    // gets no counts from here.
    if (!id) return loadPostCounts();
    const { customer } = await ask(SERVICE_TYPES.customerHome.QUERY_CUSTOMER_HOME_LIST_STAT, {
      id,
    });
    // Leaves before the follow store and `stats` are touched, so earlier counts stay.
    if (!customer) throw 'No counts';
    rootStores.customerFollowStore.storeFollow(Number(id), customer);
    const counts = {
      CustomerPhotos: customer.customer_photo_stats?.customer_photo_count,
      PerfectClosets: customer.perfect_closet_stats?.product_count,
      CustomerFollows: customer.customer_follow_stats?.following_count,
    };
    setStats({ counts, avatar: customer.avatar });
  });

  // Reduced to a boolean, so that a change from one role to another does not load the counts
  // again.
  const isKnown = !!role;
  useEffect(() => {
    if (isKnown) loadStats();
  }, [isKnown, loadStats]);

  function refresh() {
    // Without a list type there is no list to start over, so the role is asked for again.
    if (!listType) return roleAnswer.askAgain();
    list.startOver('pull');
    loadStats();
  }

  return {
    isMe: !id,
    role,
    roleType,
    tabs,
    listType,
    setListType,
    stats,
    list,
    /** To the question that she is waiting for. */
    answer: listType ? list : roleAnswer,
    refresh,
    refreshing: list.refreshing,
  };
}
