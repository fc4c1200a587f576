// biome-ignore format: top to bottom
export const HomeColumn = [
  'TopCard', 'SpecialActivity', 'Services', 'Activities', 'SpecialOccasion',
  'Collections', 'Occasions', 'NewArrival', 'JustInStock', 'CustomerPhotos',
] as const;

export type MemberSectionKey = (typeof HomeColumn)[number];

/** While she has an offer to come back: no services, and the newest clothes sooner. */
// biome-ignore format: top to bottom
export const RecallHomeColumn: readonly MemberSectionKey[] = [
  'TopCard', 'SpecialActivity', 'Activities', 'SpecialOccasion',
  'NewArrival', 'JustInStock', 'Collections', 'Occasions', 'CustomerPhotos',
];
