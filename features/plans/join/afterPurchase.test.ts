import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { rootStores } from '@/stores';
import { leadNewMemberOn, leadRenewalOn } from './afterPurchase';

// Turns opening a route by name into a plain navigate, so that it shows up among the recorded
// steps.
jest.mock('@/common/links/openRouteByName', () => ({
  openRouteByName: (navigation: AppNavigation, name: never) => navigation.navigate(name),
}));

/**
 * Returns the calls as one flat list, the way first and then its arguments: navigate('Totes')
 * becomes ['navigate', 'Totes'].
 */
function follow(lead: (navigation: AppNavigation) => void) {
  const steps: unknown[] = [];
  const note =
    (way: string) =>
    (...target: unknown[]) =>
      steps.push(way, ...target);
  lead({ navigate: note('navigate'), replace: note('replace') } as unknown as AppNavigation);
  return steps;
}

test.each([
  [false, null, ['navigate', 'Totes']],
  [true, null, ['replace', 'CreateMember', { type: 'customView', onboardingTote: false }]],
  [true, { id: 1 }, ['replace', 'CreateMember', { type: 'customView', onboardingTote: true }]],
])('a first purchase: member %s, tote %j', (isSubscriber, latest_rental_tote, steps) => {
  // The stores are shared between the rows, so each row sets both values and depends on none
  // before it.
  Object.assign(rootStores.currentCustomerStore, { isSubscriber });
  Object.assign(rootStores.totesStore, { latest_rental_tote });
  expect(follow((navigation) => leadNewMemberOn(navigation, 'replace'))).toEqual(steps);
});

// The first row has a route and a questionnaire, and the route wins.
test.each([
  ['Account', '/quiz', ['navigate', 'Account']],
  [undefined, '/quiz', ['replace', 'WebPage', { uri: '/quiz', hideShareButton: true }]],
  [undefined, null, ['navigate', 'CreateMember', { type: 'renew' }]],
])('a renewal: route %s, questionnaire %s', (successRoute, quiz, steps) => {
  const refresh = jest.fn();
  expect(
    follow((navigation) => leadRenewalOn(navigation, { successRoute, refresh }, quiz)),
  ).toEqual(steps);
  // The page before is refreshed whichever way she goes.
  expect(refresh).toHaveBeenCalledTimes(1);
});
