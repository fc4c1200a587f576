/*
 * Supplies the guide's four pages in the order in which they are shown. Only the first takes
 * wording from the store, and its title and text fall back separately: copy with a null title
 * leaves the title empty, while a missing first paragraph brings back the built-in text.
 */
import type { CopyWritingStore } from '@/stores/app/CopyWritingStore';

export interface GuidePage {
  clip: number | string;
  title: string | null;
  text: string;
}

/** The service may word the first page. */
export const guidePages = (copy: CopyWritingStore['non_subscriber_tote_page']): GuidePage[] => [
  {
    clip: require('@/assets/videos/totes/onboarding3.mp4'),
    title: copy ? copy.first_frame_title : '你 的 风 格',
    text:
      copy?.first_frame_content?.[0] ?? '全平台服饰任选，每箱可选多至\n「6件衣服」和「4件配饰」',
  },
  {
    clip: require('@/assets/videos/totes/onboarding4.mp4'),
    title: '快递往返免邮',
    text: '衣箱「寄送」与「归还」将全程包邮\n我们承担双向物流费用',
  },
  {
    clip: require('@/assets/videos/totes/onboarding5.mp4'),
    title: '衣 箱 可 换',
    text: '使用完手中衣箱后，可更换下一个衣箱',
  },
  {
    clip: require('@/assets/videos/totes/onboarding6.mp4'),
    title: '第 一 个 衣 箱',
    text: '准备开始你的「全新体验」',
  },
];
