import omitBy from 'lodash/omitBy';
import { connectVendor } from './connectVendor';
import { paymentApps } from './paymentApps';
import { standIns } from './standIns';

interface WeChatAnswer {
  /** 0 means done. */
  errCode: number;
  errStr?: string;
}

interface WeChatAuthorisation extends WeChatAnswer {
  code?: string;
  /** The state of the request that this answers. */
  state?: string;
}

export interface WeChatMessage {
  /** "miniProgram", "webPage", "imageFile", or a kind that a web page names. */
  type: string;
  title?: string;
  description?: string;
  /** Also what a mini-program card opens where mini-programs don't run. */
  webpageUrl?: string;
  thumbImage?: string;
  imageUrl?: string;
  miniProgramId?: string;
  miniProgramPath?: string;
  /** The mini-program's release build rather than a debug build. */
  isRelease?: boolean;
}

export interface SubscribeRequest {
  scene: number;
  templateId: string;
}

interface SubscribeAnswer {
  action: 'confirm' | 'cancel';
  openid?: string;
  scene?: number;
}

/** Made and signed by the service; handed on unchanged. */
type SignedParameters = Record<string, unknown>;

const CANCELLED: WeChatAnswer = { errCode: -2, errStr: 'cancelled' };

const sdk = connectVendor('weChat', 'WeChatModule');

function ifInstalled<Answer>(answer: Answer): Answer {
  if (!standIns.isOn('weChatInstalled')) throw new Error('WeChat is not installed');
  return answer;
}

const share = (method: string) =>
  sdk.query<[message: WeChatMessage], WeChatAnswer | null>(method, {
    unavailable: null,
    standIn: () => ({ errCode: 0 }),
  });

const signContract = sdk.query<[SignedParameters], 'WeChat_GOBACK' | null>('signContract', {
  unavailable: null,
  standIn(signed) {
    paymentApps.signContract(signed);
    return 'WeChat_GOBACK';
  },
});

/** The service's answer without what the signature doesn't cover. */
const signedIn = (contract: Record<string, unknown>): SignedParameters =>
  omitBy(contract, (value, name) => value == null || name === '__typename');

/** Requests answer null on a phone without the SDK, and reject when WeChat refuses or fails. */
export const weChat = {
  /** Android has no use for the universal link. */
  registerApp: sdk.command<[appId: string, universalLink: string]>('registerApp'),

  isInstalled: sdk.query<[], boolean>('isInstalled', {
    unavailable: false,
    standIn: () => standIns.isOn('weChatInstalled'),
  }),

  authorise: sdk.query<[scope: string, state: string], WeChatAuthorisation | null>('authorise', {
    unavailable: null,
    standIn: (_scope, state) => ifInstalled({ errCode: 0, code: 'browser-wechat-code', state }),
  }),

  /** Asks her consent to one message from the service's WeChat account. */
  subscribeMessage: sdk.query<[SubscribeRequest], SubscribeAnswer | null>('subscribeMessage', {
    unavailable: null,
    standIn: ({ scene }) => ifInstalled({ action: 'confirm', openid: 'browser-openid', scene }),
  }),

  shareToSession: share('shareToSession'),
  shareToTimeline: share('shareToTimeline'),

  pay: sdk.query<[SignedParameters], WeChatAnswer | null>('pay', {
    unavailable: null,
    standIn: async (signed) =>
      (await paymentApps.pay('weChat', signed)) === 'paid' ? { errCode: 0 } : CANCELLED,
  }),

  /** Answers "WeChat_GOBACK" once WeChat has taken over; only the service knows if she signed. */
  signContract: (contract: Record<string, unknown>) => signContract(signedIn(contract)),
};
