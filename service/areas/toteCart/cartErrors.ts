const MESSAGES = {
  error_need_payment: '你有买下的衣服还未付款，付款后即可下单',
  error_need_recharge_account: '你的信用账户有欠款，还清后即可下单',
  error_subscription_inactive: '开通或续费会员后即可下单',
  error_run_out_of_subscription_totes: '本期衣箱已用完，续费后即可继续下单',
  error_scheduled_pickup: '开通raz，可以先收到新衣箱再归还',
  error_scheduled_pickup_without_free_service: '请先预约归还手上的衣箱，再来下单',
  error_need_identity_authentication: '下单前请先完成实名认证',
  error_not_support_subscription_type: '当前套餐已停止服务，请先更换套餐',
  error_tote_category_rule_valid_fail: '每个衣箱最多可选2件连衣裙',
  error_subscription_on_hold: '会员暂停中，恢复后即可下单',
  error_subscription_on_hold_requested: '你已申请暂停会员，暂时不能下单',
  error_tote_cart_item_unswappable: '衣箱里有单品暂时无货，请先更换',
  error_too_many_clothes: '衣服超出了你套餐的衣位，请移除几件，或加购衣位',
  error_too_many_accessories: '配饰超出了你套餐的配饰位，请移除几件，或加购配饰位',
  error_tote_cart_not_full: '还有空余的衣位，选满后再下单吧',
  error_used_telephone: '该手机号已被其他账号使用',
  tote_lock_error: '衣箱暂时无法下单，请稍后再试',
  error_order_pending: '请先支付或取消待支付的衣箱订单',
  error_item_unswappable: '这个尺码暂时无货',
  error_item_in_cart: '这件单品已在衣箱中',
  error_item_not_in_cart: '这件单品已不在衣箱中',
  error_no_slot: '衣箱放不下了，请先替换其他单品',
  error_slot_limit: '不能加购更多了',
  error_no_bought_slot: '没有可取消的加购',
  error_coupon: '这张券暂时不能使用',
  error_no_free_service: '你还没有开通raz',
  error_trial_taken: '你已经试用过了',
  error_address: '请填写完整的收货地址',
  error_express: '该地址不支持所选的配送方式',
};

export type CartErrorCode = keyof typeof MESSAGES;

/** A seed may name any code. */
export const cartError = (code: string) => ({
  error_code: code,
  message: MESSAGES[code as CartErrorCode] ?? MESSAGES.tote_lock_error,
});
