/*
 * Chooses the colours, name and badge of the level card from a salesman's state and level. Known
 * levels have dark cards, and everything else falls back to the white lapsed look.
 */
import { colors } from '@/common/theme';
import type { Salesman } from '@/stores/customer/SalesmanStore';
import type { Maybe } from '@/stores/records';

interface LevelLook {
  name: string;
  gradient: readonly [string, string];
  text: string;
  panel: string;
  badge?: number;
}

/**
 * A Map, so that a null or unknown level can be looked up directly and simply gives undefined.
 */
const LEVELS = new Map<Maybe<string>, LevelLook>([
  [
    'gold',
    {
      name: '黄金推荐官',
      gradient: ['#322a14', '#4f422a'],
      text: '#f1debd',
      panel: '#5e5641',
      badge: require('@/assets/images/referral/badge_gold.svg'),
    },
  ],
  [
    'platinum',
    {
      name: '白金推荐官',
      gradient: ['#221432', '#492a4f'],
      text: colors.white,
      panel: '#50415e',
      badge: require('@/assets/images/referral/badge_platinum.svg'),
    },
  ],
  [
    'diamond',
    {
      name: '钻石推荐官',
      gradient: ['#000000', '#2d2d2d'],
      text: '#e5fafd',
      panel: '#3f3f3f',
      badge: require('@/assets/images/referral/badge_diamond.svg'),
    },
  ],
]);

/**
 * Has no badge, so readers of the look must cope without one.
 */
const LAPSED: LevelLook = {
  name: '推荐官（已失效）',
  gradient: [colors.white, colors.white],
  text: colors.text,
  panel: '#f3f3f3',
};

export function getLevelLook({ state, level }: Pick<Salesman, 'state' | 'level'>) {
  // State goes before level: an inactive diamond gets the lapsed look, an active one the diamond
  // look.
  const look = state === 'inactive' ? undefined : LEVELS.get(level);
  // Whatever lies on the white card is dark, also for an active salesman of a level that is new to us.
  if (!look)
    return { ...LAPSED, figures: colors.text, link: colors.textSoft, onCode: colors.white };
  // `onCode` is the label on a button filled with `text`. That ground is light on level cards, so
  // the label is dark; the lapsed look has it the other way round.
  return { ...look, figures: colors.white, link: '#f3f3f3', onCode: colors.text };
}
