import { scaleSize } from '@/common/ui/scaleSize';
import { TITLE_ROOM } from '../feed/SectionFrame';
import type { SectionShape } from '../feed/SectionPlaces';

// biome-ignore format: top to bottom
const PERSONALISED = [
  'TopBanner', 'NoviceGuide', 'NewArrival',
  'PersonalClosetMustHave', 'PersonalClosetOccasion', 'PersonalClosetColorList',
  'FashionCases', 'CustomerPhotoHeader', 'Bottom',
] as const;

/** Those that stand on the first screen. The others load after it. */
export type FirstNonMemberKey = 'TopBanner' | 'NoviceGuide' | 'NewArrival';
export type LaterNonMemberKey = Exclude<(typeof PERSONALISED)[number], FirstNonMemberKey>;

const PLAIN = PERSONALISED.filter((key) => !key.startsWith('PersonalCloset'));

/** With recommendations switched off she gets no personal closet. */
export const getSectionOrder = (isPersonalised: boolean) => (isPersonalised ? PERSONALISED : PLAIN);

// biome-ignore format: one line each
export const NON_MEMBER_SHAPES: Record<FirstNonMemberKey | LaterNonMemberKey, SectionShape> = {
  TopBanner: { top: 10, height: scaleSize(166), content: 'saved' },
  NoviceGuide: { top: 46, height: scaleSize(94), content: 'saved' },
  NewArrival: { top: TITLE_ROOM, height: scaleSize(258), content: 'saved' },
  PersonalClosetMustHave: { top: TITLE_ROOM, height: scaleSize(1253) },
  PersonalClosetOccasion: { top: 14, height: scaleSize(240) },
  PersonalClosetColorList: { top: 14, height: 118 },
  FashionCases: { top: TITLE_ROOM, height: scaleSize(456), content: 'saved' },
  CustomerPhotoHeader: { top: 0, height: 84, content: 'built in' },
  Bottom: { top: 0, height: 58, content: 'built in' },
};
