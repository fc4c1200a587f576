/*
 * Puts together the long feed of a product: its stats, four members' actions, then feedback and
 * summary labels, in that order. Products other than clothing skip the first two feedback labels,
 * which speak of fit.
 */
import type { Answer } from '../../core/Answer';
import { nth } from '../../core/nth';
import { feedIcon } from '../../pictures/addresses';
import { feedStatsOf } from '../catalogue/makeProduct';
import type { Product } from '../catalogue/sampleProducts';
import { sampleMembers } from '../community/members';

const FEEDBACK = ['很显瘦', '尺码很准', '回头率很高', '比图片还好看', '穿着很舒服'];
const SUMMARIES = ['做工精致', '百搭不挑人'];

/** The long feed of a product's page. Its card has a few labels at most. */
export function fullFeedOf({ id, popularity, type }: Product): Answer<'FeedItem'>[] {
  // Steps of 7 spread the members: product 101 asks `nth` for places 101, 108, 115 and 122. Even
  // turns are favorites, odd ones perfect scores.
  const actions = [0, 1, 2, 3].map((turn) => {
    const { nickname, avatar } = nth(sampleMembers, Number(id) + turn * 7);
    const [kind, deed] = turn % 2 ? ['perfect', '给了满分'] : ['favorite', '收藏了'];
    return { type: `${kind}_action`, icon_url: avatar, title: `${nickname} ${deed}` };
  });
  return [
    ...feedStatsOf(popularity),
    ...actions,
    ...FEEDBACK.slice(type === 'Clothing' ? 0 : 2).map((title) => ({
      type: 'feedback_summary',
      icon_url: feedIcon('hot'),
      title,
    })),
    ...SUMMARIES.map((title) => ({
      type: 'description_summary',
      icon_url: feedIcon('leaf'),
      title,
    })),
  ];
}
