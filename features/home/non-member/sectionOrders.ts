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
