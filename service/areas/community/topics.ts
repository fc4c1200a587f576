/*
 * Gives the fixed content of the community pages: one topic to share, the tags for photos and the
 * reward for a featured post.
 */
import type { Answer } from '../../core/Answer';
import { timeIn } from '../../core/dates';
import { ownAddress } from '../../core/ownAddress';
import { homePicture } from '../home/homePictures';

const TITLE = '#我的一周穿搭#';

export const shareTopic: Answer<'ShareTopic'> = {
  id: '1',
  title: TITLE,
  url: ownAddress(`/promo/topic?title=${encodeURIComponent(TITLE)}`),
  ended_at: timeIn(7),
  expire_at_visible: true,
  banner_img: homePicture('topic'),
};

/**
 * Ids are text counted from 1, so '通勤' is '1' and '晚宴' is '5'; a name put in between would shift
 * the later ids.
 */
export const photoTags = ['通勤', '约会', '休闲', '度假', '晚宴'].map((name, index) => ({
  id: String(index + 1),
  name,
}));

export const FEATURED_REWARD = { text: '入选精选，获得15元奖励金', time_cash_amount: 15 };
