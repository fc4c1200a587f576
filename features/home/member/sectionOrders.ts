import { scaleSize } from '@/common/ui/scaleSize';
import { TITLE_ROOM } from '../feed/SectionFrame';
import type { SectionShape } from '../feed/SectionPlaces';

// biome-ignore format: top to bottom
export const HomeColumn = [
  'TopCard', 'SpecialActivity', 'Services', 'Activities', 'SpecialOccasion',
  'Collections', 'Occasions', 'NewArrival', 'JustInStock', 'CustomerPhotos',
] as const;

type MemberSectionKey = (typeof HomeColumn)[number];

/** Those that stand on the first screen. The others load after it. */
export type FirstMemberKey = 'TopCard' | 'SpecialActivity' | 'Services';
export type LaterMemberKey = Exclude<MemberSectionKey, FirstMemberKey>;

/** Where a lapsed member finds her offer. */
export const OFFER_ROW: FirstMemberKey = 'TopCard';

/** While she has an offer to come back: no services, and the newest clothes sooner. */
// biome-ignore format: top to bottom
export const RecallHomeColumn: readonly MemberSectionKey[] = [
  'TopCard', 'SpecialActivity', 'Activities', 'SpecialOccasion',
  'NewArrival', 'JustInStock', 'Collections', 'Occasions', 'CustomerPhotos',
];

// biome-ignore format: one line each
export const MEMBER_SHAPES: Record<MemberSectionKey, SectionShape> = {
  TopCard: { top: 72, height: 165, content: 'saved' },
  SpecialActivity: { top: 24, height: scaleSize(114), content: 'saved' },
  Services: { top: TITLE_ROOM, height: scaleSize(180), content: 'saved' },
  Activities: { top: TITLE_ROOM, height: scaleSize(166), content: 'saved' },
  SpecialOccasion: { top: TITLE_ROOM, height: scaleSize(110) },
  Collections: { top: TITLE_ROOM, height: scaleSize(454), content: 'saved' },
  Occasions: { top: TITLE_ROOM, height: 308, content: 'built in' },
  NewArrival: { top: TITLE_ROOM, height: scaleSize(258), content: 'saved' },
  JustInStock: { top: TITLE_ROOM, height: scaleSize(257) },
  CustomerPhotos: { top: TITLE_ROOM, height: scaleSize(223) },
};
