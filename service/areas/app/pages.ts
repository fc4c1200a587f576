/*
 * Serves the HTML pages that the app's links open. `PAGES` maps each route to a function that
 * turns the request into markup, and `routes` registers them all in one loop with the same content
 * type.
 */
import type { FastifyRequest } from 'fastify';
import type { Area } from '../../core/Area';
import { escapeMarkup } from '../../core/escapeMarkup';
import { freePurchaseHelpPage } from '../../pages/freeSelectionPages';
import { layout } from '../../pages/layout';
import { agreementPage, privacyPage, promoAgreementPage } from '../../pages/legalPages';
import {
  advisorPage,
  giftPage,
  lotteryPage,
  photoRewardedPage,
  photoRewardPage,
  postingGuidePage,
  singleButtonPage,
  topicPage,
} from '../../pages/promotionPages';
import { testPage } from '../../pages/testPage';

type PageRequest = FastifyRequest<{ Querystring: { title?: string; config?: string } }>;

const PAGES: Record<string, (request: PageRequest) => string> = {
  '/agreement': agreementPage,
  '/privacy': privacyPage,
  '/promo/agreement_pages': promoAgreementPage,
  '/promo/single_btn_page': ({ query }) => {
    // A missing config becomes the text "undefined", which matches none of the names and so ends
    // at the single-button page.
    const config = String(query.config);
    // The order decides when a config holds several names: one with both `posting_guide` and
    // `advisor` opens the posting guide.
    if (config.includes('free_purchase_help')) return freePurchaseHelpPage();
    if (config.includes('posting_guide')) return postingGuidePage();
    return config.includes('advisor') ? advisorPage() : singleButtonPage();
  },
  '/promo/gift': giftPage,
  '/promo/photo_reward': photoRewardPage,
  '/promo/photo_rewarded': photoRewardedPage,
  '/promo/topic': ({ query }) => topicPage(String(query.title ?? '本周穿搭灵感')),
  '/lottery_activity': ({ query }) => lotteryPage(query),
  '/test_page': ({ protocol, host }) => testPage(`${protocol}://${host}`),
  // Any address that no other area claims opens a small page, so that every link leads somewhere.
  '/*': ({ query, url }) =>
    layout(
      String(query.title ?? '示例页面'),
      '这是本地服务提供的示例页面。',
      `<p class="note">${escapeMarkup(url)}</p>`,
    ),
};

export const pages: Area = {
  routes(service) {
    for (const [path, draw] of Object.entries(PAGES)) {
      service.get(path, async (request: PageRequest, reply) => {
        // Without this, Fastify would send a returned string as plain text.
        reply.type('text/html; charset=utf-8');
        return draw(request);
      });
    }
  },
};
