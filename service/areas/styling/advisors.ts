/*
 * Offers the sample advisors and sends the message by which a customer adds one. The config query
 * gives out an advisor with her scene number, and the push mutation uses that number to find her
 * again. The popup picture has a route of its own.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { drawPopup } from '../../pictures/drawPopup';
import { finishBenefit } from '../account/benefits';
import { poster, SVG_HEADERS } from '../app/pictures';
import { signedIn } from '../customers/sessions';

/**
 * The avatar shows the last character of the name. satisfies checks the shape yet keeps the exact
 * inferred type for those who read the configs.
 */
const advisor = (type: string, title: string, name: string, scene: number) =>
  ({
    advisor_type: type,
    title,
    advisor_name: name,
    advisor_avatar_url: poster(name.slice(-1), 200),
    url: ownAddress('/pages/advisor'),
    appid: 'local-account',
    scene,
    template_id: `${type}_template`,
  }) satisfies Answer<'WechatSubscribeMessageConfig'>;

/**
 * The scene numbers must differ, since the push mutation takes the first advisor that matches.
 */
export const advisorConfigs = [
  advisor('subscription_advisor', '专属顾问', '安然', 1001),
  advisor('un_subscription_advisor', '时尚顾问', '小禾', 1002),
];

export const advisors: Area = {
  resolvers: {
    Query: {
      wechat_subscribe_message_config: (_root, { advisor_type }: { advisor_type?: string }) =>
        advisorConfigs.find((config) => config.advisor_type === advisor_type),
    },
    Mutation: {
      PushWechatSubscribeMessage(
        _root,
        { input }: { input: { openid?: string; scene?: number } },
        request,
      ) {
        const sender = advisorConfigs.find(({ scene }) => scene === input.scene);
        // Refused before anything happens: no benefit is finished and no message goes out.
        if (!sender || !input.openid) return { success: false, errors: ['订阅信息无效'] };
        const customer = signedIn(request);
        // A visitor who isn't signed in gets the message too, just without the benefit.
        if (customer) finishBenefit(customer, 'AddAdvisorContact');
        request.world.say(`WeChat message to ${input.openid}: add ${sender.advisor_name}`);
        return { success: true, errors: [] };
      },
    },
  },

  routes(service) {
    // Image views go by the content, not by the name.
    service.get('/pages/advisor/popup.webp', async (_request, reply) => {
      reply.headers(SVG_HEADERS);
      return drawPopup(
        {
          scene: 'chat',
          title: '还在犹豫吗',
          note: '尺码、搭配、套餐，问问你的时尚顾问',
          button: '添加顾问微信',
        },
        { width: 270, height: 296 },
      );
    });
  },
};
