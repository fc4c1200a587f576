import { emit } from '../events/events';
import { couponsChanged, creditChanged, customerChanged } from '../events/facts';
import { isServiceLink } from '../links/isServiceLink';
import { openRouteByName } from '../links/openRouteByName';
import type { AppNavigation } from '../navigation/AppNavigation';
import { isOutcome } from '../navigation/routeTable';
import { asText } from './asText';

export interface PageShare {
  url?: string;
  title?: string;
  description?: string;
  thumbImage?: string;
}

/** What a page's messages can ask of the screen that shows it. */
interface PageHost {
  /** Where the message comes from. */
  url: string;
  navigation: AppNavigation;
  offerTitle(title?: string): void;
  /** Keeps what the share button is to send. */
  keepShare(share: PageShare): void;
  share(share: PageShare): void;
  onFinishedQuiz?(): void;
  /** The page makes room for the keyboard itself. */
  onRoomMade(): void;
}

function act(message: Record<string, unknown>, host: PageHost) {
  switch (message.type) {
    case 'title':
      return host.offerTitle(asText(message.title));
    case 'landing':
      host.keepShare({
        url: asText(message.shareLink),
        title: asText(message.shareTitle),
        description: asText(message.shareDesc),
        thumbImage: asText(message.miniAppShareImgUrl),
      });
      return host.offerTitle(asText(message.title));
    case 'makes_room':
      return host.onRoomMade();
    case 'quiz':
      emit('quizAnswered');
      host.navigation.goBack();
      return host.onFinishedQuiz?.();
    case 'query_customer':
      return customerChanged();
    case 'query_coupons':
      return couponsChanged();
    case 'query_purchase_credit':
      creditChanged();
      return;
    case 'link':
      if (isOutcome(String(message.route_name)) && !isServiceLink(host.url)) return;
      return openRouteByName(host.navigation, message.route_name);
    case 'wechat_share':
      return host.share({
        url: asText(message.share_url),
        title: asText(message.share_title),
        thumbImage: asText(message.share_img),
      });
  }
}

/** The bridge from a page to the app. Any page may use it, so nothing must ever be sent back. */
export function handlePageMessage(text: string, host: PageHost): void {
  try {
    act(JSON.parse(text), host);
  } catch {
    // Pages post all kinds of things that were never meant for us.
  }
}
