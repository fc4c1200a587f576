import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { Maybe } from '@/stores/records';

/** Opens the rules. Their address comes with the centre's answer, and may never have arrived. */
export function openRules(navigation: Pick<AppNavigation, 'navigate'>, uri: Maybe<string>) {
  if (uri) navigation.navigate('WebPage', { uri, hideShareButton: true });
}
