/*
 * Holds the promotional and guide pages, each a function that returns a finished HTML string from
 * layout. Most of them are fixed text with at most a few links to paths on the same origin. Two
 * depend on data: one lists the query it was given, the other draws on the sample products.
 */
import { products } from '../areas/catalogue/sampleProducts';
import { escapeMarkup } from '../core/escapeMarkup';
import { layout } from './layout';

export const singleButtonPage = () =>
  layout(
    '每天穿新衣',
    '一个衣箱，装下整季的灵感',
    `<div class="card">新会员礼遇<strong>立减 ¥80</strong>购买优享季卡时可用</div>
    <h2>随心挑选</h2><p>通勤、约会、度假，设计师新款每周上架。</p>
    <h2>省心归还</h2><p>往返包邮，清洗和消毒都交给我们。</p>
    <a class="action" href="/plans">立即加入</a>
    <p class="note">详情请见<a href="/promo/agreement_pages">活动规则</a></p>`,
  );

export const advisorPage = () =>
  layout(
    '你的时尚顾问',
    '不知道怎么选，问问她就好',
    `<div class="card">添加顾问微信<strong>领加衣券</strong>一对一帮你挑选和搭配</div>
    <h2>懂你的身材</h2><p>按尺码和喜好推荐，少走弯路。</p>
    <h2>新款早知道</h2><p>上新和会员活动，第一时间告诉你。</p>
    <a class="action" href="/add_wechat_consultant">添加顾问</a>`,
  );

export const giftPage = () =>
  layout(
    '领好礼',
    '先放进卡券，买会员时再用',
    `<div class="card">优享季卡<strong>立减 ¥80</strong>新购和续费都可用</div>
    <a class="action" href="/promo/newyear_activity?promo_code=NEWYEAR80">立即领取</a>`,
  );

/** Prints its query, which shows what the app adds to the address. */
export function lotteryPage(query: object) {
  // Keys and values both come from the request, and layout inserts the body unescaped, so both are
  // escaped here. String() flattens whatever a value is: an array of '1' and '2' prints as 1,2.
  const rows = Object.entries(query).map(
    ([key, value]) => `<dt>${escapeMarkup(key)}</dt><dd>${escapeMarkup(String(value))}</dd>`,
  );
  return layout(
    '幸运抽奖',
    '每天一次机会，好礼放进你的账户',
    `<div class="card">今日头奖<strong>加衣券 × 3</strong>每个衣箱多选一件</div>
    <h2>页面收到的参数</h2><dl>${rows.join('')}</dl>
    <a class="action" href="/promo_code">查看我的奖品</a>`,
  );
}

/**
 * Assigned by position and not by product, so each line has to suit any garment or accessory.
 */
const STYLING_TIPS = [
  '一件就能撑起整身造型，配一双低跟鞋刚刚好。',
  '低饱和的颜色最耐看，和衣橱里的基础款都合得来。',
  '从办公室到晚餐，只需要换一副耳饰。',
];

export function topicPage(title: string) {
  // Takes the first six products, or fewer if the list is shorter. The remainder cycles through
  // the tips: with three of them, the look at index 4 gets the tip at index 1, and each tip
  // appears twice among six looks.
  const looks = products.slice(0, 6).map(
    ({ id, title: name, brand }, index) => `<a class="look" href="/products/${id}">
      <img src="/pictures/products/${id}/giant_front.webp" alt="">
      <h2>${name}</h2><p class="note">${brand?.name}</p>
      <p>${STYLING_TIPS[index % STYLING_TIPS.length]}</p></a>`,
  );
  // The subtitle promises six pieces, so it has to change together with the slice above.
  return layout(
    title,
    '搭配师为你挑选的六件单品',
    `${looks.join('')}<a class="action" href="/all_products">查看全部单品</a>`,
  );
}

export const postingGuidePage = () =>
  layout(
    '如何上首页',
    '首页的“精选晒单”，展示会员自己的穿搭',
    `<h2>照片</h2><p>自然光下拍全身，衣服看得清，画面里没有杂物。</p>
    <h2>文字</h2><p>说说穿去了哪里、尺码合不合身，帮后面的人拿主意。</p>
    <h2>单品</h2><p>给照片里的衣服加上标签，喜欢的人一点就能找到。</p>`,
  );

export const photoRewardPage = () =>
  layout(
    '首次晒单领福利',
    '把你的第一套穿搭晒给大家看',
    `<div class="card">首次晒单<strong>奖励金 ¥20</strong>发布后立即到账</div>
    <a class="action" href="/share_list">去晒单</a>`,
  );

export const photoRewardedPage = () =>
  layout(
    '晒单成功',
    '谢谢你的分享',
    '<div class="card">已放进你的账户<strong>奖励金 ¥20</strong>入选精选，还有更多奖励</div>',
  );
