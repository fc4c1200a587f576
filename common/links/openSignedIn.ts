import { rootStores } from '@/stores';
import type { ParamsFor, RouteName } from '../navigation/ScreenProps';
import { requireSignIn } from '../requireSignIn';
import type { Link } from './Link';

type Opener = Pick<Link, 'open' | 'navigation' | 'isFromWebPage'>;

const PLAN_ROUTES: RouteName[] = ['JoinMember', 'JoinMemberList'];

/** Opens a route that needs a customer. A visitor signs in first. */
export function openSignedIn<Name extends RouteName>(
  link: Opener,
  name: Name,
  ...params: ParamsFor<Name>
): void {
  const customer = rootStores.currentCustomerStore;

  function open() {
    if (name === 'MyCustomerPhotos' && !customer.isSubscriber) link.open('JoinMember');
    else link.open(name, ...params);
  }

  function offerPlans() {
    if (customer.isSubscriber) {
      // She turns out to be a member, so the page that advertised the plans is done with.
      if (link.isFromWebPage) link.navigation.goBack();
    } else if (!customer.owesTelephone) link.open(name, ...params);
    else link.open('BindPhone', { routeName: name, variables: params[0], isLogin: true });
  }

  if (requireSignIn(PLAN_ROUTES.includes(name) ? offerPlans : open)) open();
}
