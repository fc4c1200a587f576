import compact from 'lodash/compact';
import times from 'lodash/times';
import type { Answer } from '../../core/Answer';
import { hoursAgo } from '../../core/dates';
import { nth } from '../../core/nth';
import { customerPhoto, productPhoto } from '../../pictures/addresses';
import { outfitFor } from '../outfitFor';
import { clothes, inSampleSize, inSlots, type Product } from '../sampleProducts';
import { sampleMembers } from './members';
import { shareTopic } from './topics';

/** Its author and its likes are resolved. */
export type Post = Answer<'CustomerPhotoV2'> & {
  id: number;
  authorId: number;
  tagIds: string[];
  ageInHours: number;
};

const COUNT = 65;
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

const closerLooks = (piece: Product) =>
  (['detail', 'front'] as const).map((view) => productPhoto(piece, view, 'giant'));

const isOnePiece = inSlots('连衣裙');
const worn = clothes.filter(inSlots('连衣裙 衬衣 套头 半裙')).filter(({ swappable }) => swappable);

/** The fourth tag has twelve posts, and the fifth only three. */
const tagIdsAt = (index: number) =>
  compact([String((index % 3) + 1), index % 5 === 4 && index < 60 && '4', index % 22 === 7 && '5']);

/** The newest first. */
export const samplePosts = times(COUNT, (index): Post => {
  const main = nth(worn, 2 + index * 3 + Math.floor((index * 3) / worn.length));
  const { garments, accessories } = outfitFor(main);
  const pieces = compact([main, !isOnePiece(main) && garments[0], accessories[0]]);
  const ids = pieces.map(({ id }) => id);
  const url = customerPhoto(ids, index);
  const ageInHours = 14 + index * 30;

  return {
    id: 7001 + index,
    authorId: nth(sampleMembers, index).id,
    tagIds: tagIdsAt(index),
    ageInHours,
    created_at: hoursAgo(ageInHours),
    featured: index % 20 !== 17,
    best_featured: index % 11 === 10,
    content: nth(COMMENTS, index),
    share_topics: index % 4 === 3 ? [shareTopic] : [],
    photos: [url, ...pieces.flatMap(closerLooks)]
      .slice(0, nth(PHOTO_COUNTS, index))
      .map((url) => ({ url, mobile_url: url, width: 800, height: 1200, stickers: [] })),
    products: ids.map(inSampleSize),
    incentives: [],
  };
});

/** Those that stand between the products of the catalogue's lists. */
export const cataloguePosts = samplePosts.slice(0, 12);
