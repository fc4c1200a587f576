/*
 * Serves the app's adjustable wording, switches and picture addresses as one constant answer to
 * `copywriting_adjustments`. Neither the customer nor the request's world has a part in it.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { planPicture } from '../plans/planPictures';
import { advisorConfigs } from '../styling/advisors';

/**
 * Built once, when the module loads, so the addresses and the advisor configs are taken at that
 * moment. The type keeps the keys to the schema's spelling; a key corrected only here would no
 * longer compile.
 */
const texts: Answer<'CopywritingAdjustments'> = {
  searching_feature: true,
  open_wechat_subscribe: false,
  wechat_subscribe_message_configs: advisorConfigs,
  subscription_intro_url: ownAddress('/promo/membership'),
  subscriber_benefit_image_url: planPicture('benefits'),
  non_subscriber_home_page: {
    play_tote_title: '三步开启你的衣箱',
    words_above_lock_button: '一件衣服的价格，穿遍整个衣橱',
    subscription_benfits: ['包月换穿', '每箱6件衣服+4件配饰', '往返包邮'],
  },
  non_subscriber_tote_page: {
    first_frame_title: '你 的 衣 箱',
    first_frame_content: ['挑选喜欢的单品，我们洗好熨好送到家'],
  },
  customer_photo_page: { encourage_share: '晒出你的第一套穿搭，赢取奖励金' },
  referral: {
    share_tips: '好友成为会员，你们各得100元',
    brife_rules: ['把邀请链接发给好友', '好友成为会员', '奖励金到账'],
    complete_rules: ['好友须是首次购买会员。', '好友下单首个衣箱7天后，奖励金到账。'],
  },
  mall: {
    feature: ['正品保证', '会员专享价', '专业清洗', '售后无忧'],
    customer_service_working_time: '9:00-19:00',
    after_sale_rules: ['签收后7天内可申请退货。', '退回的商品须保持吊牌完好。'],
  },
};

export const copywriting: Area = {
  resolvers: { Query: { copywriting_adjustments: () => texts } },
};
