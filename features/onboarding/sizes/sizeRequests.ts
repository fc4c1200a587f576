import { totesChanged } from '@/common/events/facts';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { type StyleInput, saveMeasures } from '../kit/profileService';

/** Saves what may earn her a reward. */
export const saveForIncentive = (fields: StyleInput) =>
  saveMeasures({ ...fields, require_incentive: true });

export function showIncentive(navigation: AppNavigation, uri: string) {
  navigation.replace('WebPage', { uri, hideShareButton: true });
  totesChanged();
}
