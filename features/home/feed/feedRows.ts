/*
 * Defines the feed's rows and pairs posts into photo rows.
 */
import chunk from 'lodash/chunk';
import type { Post } from '@/features/community/kit/Post';

interface PhotoRow {
  key: 'CustomerPhoto';
  index: number;
  items: Post[];
}

/** A section's key, or two photos. */
export type FeedRow = string | PhotoRow;

export const isPhotoRow = (row: FeedRow): row is PhotoRow => typeof row !== 'string';

/**
 * Three posts give a row of two and a row of one; none give no rows.
 */
export const toPhotoRows = (posts: readonly Post[]) =>
  chunk(posts, 2).map((items, index): PhotoRow => ({ key: 'CustomerPhoto', index, items }));
