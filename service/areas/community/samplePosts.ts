import compact from 'lodash/compact';
import times from 'lodash/times';
import type { Answer } from '../../core/Answer';
import { hoursAgo } from '../../core/dates';
import { nth } from '../../core/nth';
import { outfitFor } from '../catalogue/outfitFor';
import { clothes, inSampleSize, inSlots } from '../catalogue/sampleProducts';
import { sampleMembers } from './members';
import { samplePhotos } from './samplePhotos';
import { shareTopic } from './topics';

/** Its author and its likes are resolved. */
export type Post = Answer<'CustomerPhotoV2'> & {
  id: number;
  authorId: number;
  tagIds: string[];
  ageInHours: number;
  /** Of the tote items that she posted about. */
  toteItemIds?: number[];
  isReviewUnread?: boolean;
};

export const SAMPLE_POST_COUNT = 150;
/** The older posts are in no feed of the home tab: only homes and products lead to them. */
const IN_FEEDS = 65;
const COMMENTS = [
  '上身比图片还好看，同事追着问了一整天。',
  '面料很舒服，穿了一天也不皱。',
  '第一次尝试这个颜色，意外地合适。',
  '周末和朋友喝下午茶穿的，版型很显瘦，随手一拍都好看，已经舍不得还回去了。',
  '出差三天就带了这一身，开会、吃饭都不出错。',
  '按推荐的尺码选的，刚刚好。',
  '平时不会买的款式，租来试试才发现这么适合我。',
];

const PHOTO_COUNTS = [1, 1, 2, 1, 3, 1, 5];

const isOnePiece = inSlots('连衣裙');
const worn = clothes.filter(inSlots('连衣裙 衬衣 套头 半裙')).filter(({ swappable }) => swappable);

/** The fourth tag has twelve posts, and the fifth only three. */
const tagIdsAt = (index: number) =>
  compact([String((index % 3) + 1), index % 5 === 4 && index < 60 && '4', index % 22 === 7 && '5']);

/** A stylist, the account of new looks and a star write more than a page each. */
const PROLIFIC = [1, 13, 14];

function authorAt(index: number) {
  if (index < IN_FEEDS) return nth(sampleMembers, index % 26);
  const turn = index - IN_FEEDS;
  return nth(sampleMembers, turn < 13 ? 26 + turn : nth(PROLIFIC, turn));
}

export function samplePost(index: number): Post {
  const main = nth(worn, 2 + index * 3 + Math.floor((index * 3) / worn.length));
  const { garments, accessories } = outfitFor(main);
  const accessory = index < IN_FEEDS && accessories[0];
  const pieces = compact([main, !isOnePiece(main) && garments[0], accessory]);
  const ageInHours = 14 + index * 30;

  return {
    id: 7001 + index,
    authorId: authorAt(index).id,
    tagIds: index < IN_FEEDS ? tagIdsAt(index) : [],
    ageInHours,
    created_at: hoursAgo(ageInHours),
    featured: index < IN_FEEDS && index % 20 !== 17,
    best_featured: index % 11 === 10,
    content: nth(COMMENTS, index),
    share_topics: index % 4 === 3 ? [shareTopic] : [],
    photos: samplePhotos(pieces, index).slice(0, nth(PHOTO_COUNTS, index)),
    products: pieces.map(({ id }) => inSampleSize(id)),
    incentives: [],
  };
}

/** The newest first. */
export const samplePosts = times(SAMPLE_POST_COUNT, samplePost);

/** Those that stand between the products of the catalogue's lists. */
export const cataloguePosts = samplePosts.slice(0, 12);
