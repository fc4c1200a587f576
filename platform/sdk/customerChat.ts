import { showChatPage } from './chatPage';
import { connectVendor } from './connectVendor';

export interface ChatIdentity {
  nickname: string;
  /** The customer's id, or the device's while nobody is signed in. */
  sdk_token: string;
}

type Account = [host: string, appKey: string, appId: string];

const sdk = connectVendor('customerChat', 'RNUdesk');

export const customerChat = {
  /** Android's start. */
  initSDK: sdk.command<Account>('initSDK', { nativeName: { ios: null } }),
  /** The start on iOS. */
  initUdeskManager: sdk.command<[...Account, identity: ChatIdentity]>('initUdeskManager', {
    nativeName: { android: null },
  }),
  updateCustomer: sdk.command<[identity: ChatIdentity]>('updateCustomer'),

  /** Opens the chat and answers when she has left it; at once where there is no chat. */
  entryChat: sdk.query<[], unknown>('entryChat', {
    byCallback: true,
    unavailable: undefined,
    standIn: showChatPage,
  }),
};
