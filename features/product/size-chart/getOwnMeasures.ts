/*
 * Turns her stored style into titled measures in a fixed order, ready for a table. Height and
 * weight fall back to her persona answers; the others have no second source.
 */
import type { RootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { readPersonaMeasures, type SizeAnswers } from '@/stores/style/readPersonaMeasures';

type Style = Partial<RootStores['currentCustomerStore']['style']>;

export function getOwnMeasures(style: Style, personaAnswers: SizeAnswers) {
  const [height, weight] = readPersonaMeasures(personaAnswers);
  // A null, a zero or an empty string all read '-', so the row keeps its place.
  const measure = (title: string, value: Maybe<string | number>, unit = 'cm') => ({
    title,
    unit,
    text: String(value || '-'),
  });
  return [
    measure('身高', style.height_inches || height),
    measure('体重', style.weight || weight, 'kg'),
    measure('上胸围', style.bust_size_number),
    measure('肩宽', style.shoulder_size),
    measure('腰围', style.waist_size),
    measure('臀围', style.hip_size_inches),
    measure('内腿长', style.inseam),
  ];
}
