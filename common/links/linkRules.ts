/** The rules of the keywords that do more than open one route. */
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { pushWechatSubscribeMessage } from '../advisor/pushWechatSubscribeMessage';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { onClickJoinMember } from '../analytics/onClickJoinMember';
import { requireSignIn } from '../requireSignIn';
import { Column } from '../viewability/Column';
import { decodeOrKeep } from './decodeOrKeep';
import type { Link } from './Link';
import { openSignedIn } from './openSignedIn';
import { receivePromoCode } from './receivePromoCode';

export function openCollection({ segment, query: { btn, occasion }, open }: Link) {
  if (!segment) return;
  open('Collection', {
    collection: { id: segment },
    ...(btn && { displayButton: { title: decodeOrKeep(btn), occasion } }),
  });
}

export function openHybridCollections({ extraData, query, open }: Link) {
  open('HybridCollctions', {
    filters: (extraData?.json_config?.filters ?? []).flatMap(({ key, name }) =>
      key && name ? [{ key, name }] : [],
    ),
    title: extraData?.title ?? '',
    extra: query,
  });
}

export function openPlans(link: Link) {
  const { id } = link.query;
  onClickJoinMember(link.navigation, link.isFromWebPage);
  openSignedIn(link, 'JoinMember', id ? { ids: [id] } : undefined);
}

export function openMyPhotos(link: Link) {
  const { toteId }: { toteId?: unknown } = link.route?.params ?? {};
  openSignedIn(link, 'MyCustomerPhotos', {
    toteId: typeof toteId === 'number' || typeof toteId === 'string' ? toteId : null,
  });
}

export function pushProduct({ navigation, segment }: Link, name: 'Details' | 'MallProductDetails') {
  // Enough of a product for its screen to draw while it loads the real one: an empty photo too.
  const photo = { medium_url: null, giant_url: null };
  const item = { id: segment, category: { accessory: false }, catalogue_photos: [photo] };
  navigation.push(name, { item, column: Column.Link });
}

export function rateCurrentTote({ open }: Link) {
  // A failure isn't shown: she stays where she is and can tap the link again.
  const rate = () =>
    QNetwork(SERVICE_TYPES.totes.QUERY_TOTES, { filter: 'current' }, ({ data }) =>
      open('RateService', { toteId: data.totes?.[0]?.id }),
    );

  // The service knows her totes only after she has signed in.
  if (requireSignIn(rate)) rate();
}

export function openReferral(link: Link) {
  const fromToteLockSuccess = link.url.includes('fromToteLockSuccess');
  openSignedIn(link, 'Referral', fromToteLockSuccess ? { fromToteLockSuccess } : undefined);
  AnalyticsTracker.onEvent({ id: 'landing_click_button' });
}

export function savePromo(link: Link) {
  if (link.isFromWebPage) receivePromoCode(link);
}

export function addAdvisor({ navigation, isFromWebPage, query }: Link) {
  pushWechatSubscribeMessage(navigation, !isFromWebPage, query.channel || 'default_page');
}
