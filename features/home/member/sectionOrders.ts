// biome-ignore format: top to bottom
export const HomeColumn = [
  'TopCard', 'SpecialActivity', 'Services', 'Activities', 'SpecialOccasion',
  'Collections', 'Occasions', 'NewArrival', 'JustInStock', 'CustomerPhotos',
] as const;

type MemberSectionKey = (typeof HomeColumn)[number];

/** Those that stand on the first screen. The others load after it. */
export type FirstMemberKey = 'TopCard' | 'SpecialActivity' | 'Services';
export type LaterMemberKey = Exclude<MemberSectionKey, FirstMemberKey>;

/** While she has an offer to come back: no services, and the newest clothes sooner. */
// biome-ignore format: top to bottom
export const RecallHomeColumn: readonly MemberSectionKey[] = [
  'TopCard', 'SpecialActivity', 'Activities', 'SpecialOccasion',
  'NewArrival', 'JustInStock', 'Collections', 'Occasions', 'CustomerPhotos',
];
