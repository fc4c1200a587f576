/*
 * Loads the four answers behind the mall's home sections and keeps them in one state object. The
 * requests run side by side, and each merges its own part when it arrives, so sections can appear
 * in any order. The same load runs on mount, on sign-in, on sign-out and whenever the caller asks
 * for it.
 */
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ACTIVITY_IMAGES } from '@/api/groups/banner';
import type { QUERY_MALL_COLUMNS, QUERY_MALL_PRODUCT_SELLING_RECOMMEND } from '@/api/groups/mall';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import type { Answer, Banner, Maybe, Member } from '@/stores/records';
import { loadWarmUp } from '../list/loadWarmUp';

export type ActivityBanner = Member<
  Answer<typeof QUERY_ACTIVITY_IMAGES, 'banner_group'>,
  'banners'
>;
export type MallSummary = Answer<typeof QUERY_MALL_COLUMNS, 'mall_summary'>;
export type SellingRecommend = Answer<
  typeof QUERY_MALL_PRODUCT_SELLING_RECOMMEND,
  'mall_product_selling_recommend'
>;

/**
 * Every section is optional because each arrives by itself; undefined means not answered yet, or
 * answered without content.
 */
export interface MallSections {
  topActivity?: Maybe<readonly ActivityBanner[]>;
  sellingRecommend?: Maybe<SellingRecommend>;
  banners?: Maybe<readonly Banner[]>;
  summary?: Maybe<MallSummary>;
  /** The summary is on its way. */
  isLoading: boolean;
}

/** What stands above the tab's products. */
export function useMallSections() {
  const [sections, setSections] = useState<MallSections>({ isLoading: true });

  // Returns the promises themselves, so useLoad can follow all four requests rather than only
  // their start.
  const loadSections = useLoad(() => {
    const { banner, mall } = SERVICE_TYPES;
    // Merges into the state held at that moment. Spreading a copy captured when the load began
    // would let a later answer wipe out an earlier one.
    const set = (changes: Partial<MallSections>) =>
      setSections((held) => ({ ...held, ...changes }));

    // Only the flag changes here: on a reload the sections already held stay on screen until their
    // new answers replace them. The flag falls again with the summary's answer, whatever the other
    // three are doing.
    set({ isLoading: true });
    loadWarmUp();
    // A banner group that comes back null leaves the held banners alone, whereas a missing
    // activity group clears topActivity and so lets the home banner return.
    return [
      ask(banner.QUERY_ACTIVITY_IMAGES, { display_position: 'mall_active_home_page_banner' }).then(
        (data) => set({ topActivity: data.banner_group?.banners }),
      ),
      ask(banner.QUERY_NEW_BANNER_GROUP, { display_position: 'mall_homepage_banner' }).then(
        ({ banner_group: group }) => group && set({ banners: group.banners }),
      ),
      ask(mall.QUERY_MALL_COLUMNS, {}).then(({ mall_summary: summary }) =>
        set({ summary, isLoading: false }),
      ),
      ask(mall.QUERY_MALL_PRODUCT_SELLING_RECOMMEND, {}).then((data) =>
        set({ sellingRecommend: data.mall_product_selling_recommend }),
      ),
    ];
  });

  // The void drops the load's result, since an effect may return only a cleanup function or
  // nothing.
  useEffect(() => void loadSections(), [loadSections]);
  // What she has worn is hers.
  useSignInChange({ onSignIn: loadSections, onSignOut: loadSections });
  return { sections, loadSections };
}
