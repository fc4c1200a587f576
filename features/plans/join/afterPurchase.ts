/*
 * Chooses the next screen after a purchase, from the customer and tote stores for a new member and
 * from the route's parameters for a renewal.
 */
import { openRouteByName } from '@/common/links/openRouteByName';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { ParamList } from '@/common/navigation/ScreenProps';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

/**
 * The way matters only for CreateMember; without a subscription in the store she goes to Totes by
 * navigate, even when the caller asked for replace.
 */
export function leadNewMemberOn(navigation: AppNavigation, way: 'replace' | 'navigate') {
  const { currentCustomerStore, totesStore } = rootStores;
  if (!currentCustomerStore.isSubscriber) return navigation.navigate('Totes');
  const params = { type: 'customView', onboardingTote: !!totesStore.latest_rental_tote } as const;
  if (way === 'replace') navigation.replace('CreateMember', params);
  else navigation.navigate('CreateMember', params);
}

export function leadRenewalOn(
  navigation: AppNavigation,
  params?: ParamList['JoinMember'],
  quizUrl?: Maybe<string>,
) {
  // Runs before any navigation. After it a named route comes first, then the questionnaire, then
  // the renewal page.
  params?.refresh?.();
  if (params?.successRoute) openRouteByName(navigation, params.successRoute);
  else if (quizUrl) navigation.replace('WebPage', { uri: quizUrl, hideShareButton: true });
  else navigation.navigate('CreateMember', { type: 'renew' });
}
