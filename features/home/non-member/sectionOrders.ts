// biome-ignore format: top to bottom
const PERSONALISED = [
  'TopBanner', 'NoviceGuide', 'NewArrival',
  'PersonalClosetMustHave', 'PersonalClosetOccasion', 'PersonalClosetColorList',
  'FashionCases', 'CustomerPhotoHeader', 'Bottom',
] as const;

export type NonMemberSectionKey = (typeof PERSONALISED)[number];

const PLAIN = PERSONALISED.filter((key) => !key.startsWith('PersonalCloset'));

/** With recommendations switched off she gets no personal closet. */
export const getSectionOrder = (isPersonalised: boolean) => (isPersonalised ? PERSONALISED : PLAIN);
