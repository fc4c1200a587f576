/*
 * Holds the programme's rule pages and the landing page for invited friends as ready HTML, and
 * serves them. The pages are built once when the module loads, and referralPage gives other code
 * the address of a rule page.
 */
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { layout } from '../../pages/layout';

const HTML = 'text/html; charset=utf-8';

/**
 * Titles and texts go in as they stand, so a literal angle bracket has to be written as an entity.
 * Sections appear in the order in which the keys are written.
 */
const sections = (texts: Record<string, string>) =>
  Object.entries(texts)
    .map(([title, text]) => `<h2>${title}</h2><p>${text}</p>`)
    .join('');

/**
 * The rates, the 100 yuan and the 50 yuan minimum are plain text here. They have to be kept in
 * step by hand with LEVELS, RENEWAL_RATIO, MENTOR_RATIO, REWARD and SMALLEST_WITHDRAWAL_FEN.
 */
const PAGES = {
  invitation_rules: layout(
    '邀请好友有礼',
    '好友成为会员，你们各得100元',
    sections({
      好友得什么: '通过你的链接或海报注册，首次购买会员立减100元。',
      你得什么: '好友下单首个衣箱7天后，100元奖励金到账，可用于续费或购买服饰。',
    }),
  ),
  recruitment: layout(
    '成为米沃推荐官',
    '分享你喜欢的衣橱，赚取现金佣金',
    `<div class="card">客户首购，佣金高至<strong>20%</strong>续费再得7%</div>${sections({
      专属推荐码: '定制你的6位推荐码，客户使用即享优惠。',
      组建团队: '邀请客户成为推荐官，她的每一单你都有伯乐奖励。',
      满50元即可提现: '佣金结算后可提现到支付宝。',
    })}`,
  ),
  salesman_rules: layout(
    '推荐官规则',
    '等级与佣金',
    sections({
      首购佣金: '黄金推荐官15%，白金推荐官17.5%，钻石推荐官20%。',
      续费佣金: '客户续费或你自己续费，可得成交额的7%。',
      伯乐奖励: '团队成员每成交一单，你可得成交额的3%。',
    }),
  ),
  settlement_rules: layout(
    '结算说明',
    '佣金何时到账',
    sections({
      等待下单: '客户已购买会员，还没有下单首个衣箱。',
      等待发放: '客户下单首个衣箱或续费7天后，佣金计入可提现金额。',
    }),
  ),
  withdrawal_rules: layout(
    '提现说明',
    '提现到支付宝',
    sections({
      提现金额: '满50元可提现，每次提取全部余额；同一时间只能有一笔提现。',
      到账时间: '预计5个工作日内到账。提现失败时，金额会退回可提现余额。',
    }),
  ),
};

/**
 * Shared by the links and the routes, so that the two can't drift apart.
 */
const pathOf = (name: string) => `/promo/programme/${name}`;

export const referralPage = (name: keyof typeof PAGES) => ownAddress(pathOf(name));

/** Where a shared link or a poster leads a friend, outside the app. */
const landingPage = layout(
  '好友送你一个穿不完的时尚衣橱',
  '开启包月租衣新体验',
  `<div class="card">新人礼<strong>¥100</strong>首次购买优享月卡立减</div>
  <a class="action" href="/">立即加入</a>`,
);

export const referralPages: Area = {
  routes(service) {
    for (const [name, page] of Object.entries(PAGES)) {
      service.get(pathOf(name), async (_request, reply) => reply.type(HTML).send(page));
    }
    service.get('/referral_free_tote', async (_request, reply) =>
      reply.type(HTML).send(landingPage),
    );
  },
};
