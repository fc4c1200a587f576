import { connectVendor } from './connectVendor';
import { standIns } from './standIns';

export interface OneClickResult {
  code: number;
  /** The SDK's own words. Once she has confirmed, they may hold the login token. */
  content?: string;
  loginToken?: string;
}

interface OneClickPage {
  /** Whether the page offers her to sign in with WeChat. */
  isInstallWechat: boolean;
  /** Whether the box of the agreements is ticked before she touches it. */
  checked: boolean;
  agreements: { title: string; url: string }[];
}

export const ONE_CLICK_CODES = {
  initClient: { ready: 8000 },
  preLogin: { succeeded: 7000, notReady: [8004, 8005] },
  loginAuth: { confirmed: 6000, closed: 6002, choseSms: 8000, choseWeChat: 9000 },
} as const;

const sdk = connectVendor('oneClickSignIn', 'JVerificationModule');

const askForResult = <Args extends unknown[]>(method: string, standInCode: number) =>
  sdk.query<Args, OneClickResult | null>(method, {
    byCallback: true,
    unavailable: null,
    standIn: () => ({ code: standInCode, content: '' }),
  });

/** Sign-in with the phone's own number, vouched for by the mobile network. */
export const oneClickSignIn = {
  initClient: askForResult<[appKey: string]>('initClient', ONE_CLICK_CODES.initClient.ready),

  /** Whether the current mobile network can vouch for the number. */
  checkVerifyEnable: sdk.query<[], boolean>('checkVerifyEnable', {
    byCallback: true,
    unavailable: false,
    standIn: () => standIns.isOn('oneClickSupported'),
  }),

  preLogin: askForResult<[options: { timeout: number }]>(
    'preLogin',
    ONE_CLICK_CODES.preLogin.succeeded,
  ),

  /** Opens the SDK's sign-in page and answers when she has left it. */
  loginAuth: askForResult<[options: OneClickPage]>('loginAuth', ONE_CLICK_CODES.loginAuth.closed),
};
