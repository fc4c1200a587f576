/*
 * Connects the photo summary query to a paged list. An answer serves three ends: its posts fill
 * the list, they go to `recordPosts`, and its topics replace the former ones.
 */
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { onlyOnce, whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import type { PhotoSummary, Post, ShareTopic } from '../Post';
import { recordPosts } from '../recordPosts';

/**
 * Goes into both the request and the `whileFull` rule, which must agree on the size of a page.
 */
const PER_PAGE = 20;

export type PhotoList = ReturnType<typeof usePhotoFeed>['list'];

/** The members' posts, page by page: the featured ones, or those of a tag. */
export function usePhotoFeed(getTagId?: () => string) {
  // Stays null until the first answer, which tells "not known yet" from "no topics".
  const [topics, setTopics] = useState<readonly ShareTopic[] | null>(null);

  const list = usePagedList<PhotoSummary, Post>({
    // The tag is read anew for a request, so it is the one that holds at that time.
    async request(page) {
      const data = await ask(SERVICE_TYPES.customerPhotos.QUERY_CUSTOMER_PHOTOS_SUMMARY, {
        page,
        per_page: PER_PAGE,
        photo_tag_id: getTagId?.(),
      });
      return data.customer_photo_summary;
    },
    itemsOf: (summary) => summary.customer_photos,
    hasMore: whileFull(PER_PAGE),
    dropRepeats: onlyOnce,
    pull: 'ignore',
    onAnswer(summary) {
      recordPosts(summary.customer_photos);
      setTopics(summary.share_topics);
    },
  });

  return { list, topics };
}
