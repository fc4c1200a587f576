import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { rootStores } from '@/stores';
import type { CustomerStyle } from '@/stores/customer/CustomerRecord';
import { BODY_SIZE, type MeasureKey } from '@/stores/style/BODY_SIZE';

const CHAIN: MeasureKey[] = [
  'waist_size',
  'bust_size_number',
  'hip_size_inches',
  'shoulder_size',
  'inseam',
];

/** The measures that she may leave out, each with the field that remembers it. */
export const SKIP_FLAGS: Partial<Record<MeasureKey, 'shoulder_size_skip' | 'inseam_skip'>> = {
  shoulder_size: 'shoulder_size_skip',
  inseam: 'inseam_skip',
};

export const isMeasureKey = (key: unknown): key is MeasureKey =>
  Object.keys(BODY_SIZE).includes(String(key));

/** The next one that she has neither given nor skipped. */
export const nextMissingMeasure = (style: CustomerStyle) =>
  CHAIN.find((key) => {
    const flag = SKIP_FLAGS[key];
    return !style[key] && !(flag && style[flag]);
  });

/** Where a size screen starts: by the service's order, and a skipped one is asked for again. */
export const firstEmptyMeasure = (style: CustomerStyle) =>
  style.MEASUREMENT_KEYS?.filter(isMeasureKey).find((key) => !style[key]);

/** Each link replaces the screen, so that going back leads to where the chain began. */
export function followChain(navigation: AppNavigation, { asksForShape = false } = {}) {
  const { style } = rootStores.currentCustomerStore;
  const { height_inches, weight } = style;
  const type = nextMissingMeasure(style);
  if (type) navigation.replace('EditSize', { type, height_inches, weight });
  else if (asksForShape && !style.shape)
    navigation.replace('MeStyleShape', { isModifyShape: true });
  else navigation.goBack();
}
