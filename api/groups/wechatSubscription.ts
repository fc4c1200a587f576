/*
 * Reads the settings for a WeChat subscription message and asks the service to push one.
 */
import { graphql } from '../graphql';

export const QUERY_WECHAT_SUBSCRIBE_MESSAGE_CONFIG = graphql(`
  query wechatSubscribeMessageConfig($advisor_type: WechatSubscribeMessageConfigAdvisorType!) {
    wechat_subscribe_message_config(advisor_type: $advisor_type) {
      appid
      scene
      template_id
      advisor_name
      advisor_avatar_url
      url
    }
  }
`);

/**
 * The variable is `messageInfo`, though the argument is `input`, so callers pass `{ messageInfo: …
 * }`.
 */
export const MUTATION_PUSH_WECHAT_SUBSCRIRBE_MESSAGE = graphql(`
  mutation PushWechatSubscribeMessage($messageInfo: PushWechatSubscribeMessageInput!) {
    PushWechatSubscribeMessage(input: $messageInfo) {
      success
      errors
    }
  }
`);
