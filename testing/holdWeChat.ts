import { standIns } from '@/platform/sdk/standIns';
import { pass } from './fakeService';

/** What the service answers where WeChat is to take the payment. */
export const WECHAT_PAYMENT = { gateway: 'wechat_native', authorization_details: '{"sign":"s"}' };

/** WeChat keeps the next payment until the function that this gives says how it ended. */
export function holdWeChat() {
  let end: (answer: { errCode: number }) => void;
  standIns.answerNext('weChat', 'pay', new Promise((resolve) => (end = resolve)));
  return (errCode: number) => {
    end({ errCode });
    return pass();
  };
}
