/** Tells the service where a customer asked for her advisor. Many occur only in its own links. */
export const WechatAdvisorContactChannels = {
  default_page: 'default_page',
  exit_payment_page: 'exit_payment_page',
  selection_product_detail_page: 'selection_product_detail_page',
  commonly_used_landing_page: 'commonly_used_landing_page',
  wechat_message_access: 'wechat_message_access',
  customer_activate_card: 'customer_activate_card',
  marketing_activities: 'marketing_activities',
  faq_page: 'faq_page',
  mine_page: 'mine_page',
  non_subscriber_mine_page: 'non_subscriber_mine_page',
  bootstrap_service_overview: 'bootstrap_service_overview',
  help_request: 'help_request',
  benefit_centers: 'benefit_centers',
  recall_home_page: 'recall_home_page',
} as const;

export type AdvisorChannel = keyof typeof WechatAdvisorContactChannels;
