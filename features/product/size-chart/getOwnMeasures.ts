import type { RootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

type Style = Partial<RootStores['currentCustomerStore']['style']>;
type SizeAnswers = readonly Maybe<{ content?: Maybe<string> }>[];

/** A visitor tells her height and weight in the third size question of the persona, as "160,50". */
function readPersona(answers: SizeAnswers) {
  const parts = answers[2]?.content?.split(',') ?? [];
  return parts.length >= 2 ? parts : [];
}

export function getOwnMeasures(style: Style, personaAnswers: SizeAnswers) {
  const [height, weight] = readPersona(personaAnswers);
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
