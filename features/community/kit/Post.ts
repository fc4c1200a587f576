/*
 * Derives the types of a post and a topic from the answer to the photo summary query, so they
 * follow changes to that query.
 */
import type { QUERY_CUSTOMER_PHOTOS_SUMMARY } from '@/api/groups/customerPhotos';
import type { Answer, Maybe, Member } from '@/stores/records';

export type PhotoSummary = Answer<typeof QUERY_CUSTOMER_PHOTOS_SUMMARY, 'customer_photo_summary'>;

/** An outfit post, as the feeds receive it. */
export type Post = Member<PhotoSummary, 'customer_photos'>;

export type ShareTopic = Member<PhotoSummary, 'share_topics'>;

export type PostId = Maybe<string | number>;
