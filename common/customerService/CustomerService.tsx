import { chinaNow } from '@/platform/clocks';
import { device } from '@/platform/device/device';
import { type ChatIdentity, customerChat } from '@/platform/sdk/customerChat';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { askWhenWelcome } from '../unasked/askWhenWelcome';

/** A shorter visit was no conversation. */
const SHORTEST_RATED_CHAT_MS = 15_000;
/** Staff answer from 9:00 to 21:59, in China. */
const STAFFED_HOURS = { first: 9, last: 21 };

function getIdentity(): ChatIdentity {
  const { appStore, currentCustomerStore } = rootStores;
  const { id, nickname } = currentCustomerStore;
  return id
    ? { nickname: nickname ?? '', sdk_token: id }
    : { nickname: '', sdk_token: appStore.getGUID() };
}

function isWorthRating(enteredAt: number) {
  const hour = chinaNow().hour();
  const isStaffed = hour >= STAFFED_HOURS.first && hour <= STAFFED_HOURS.last;
  return isStaffed && Date.now() - enteredAt > SHORTEST_RATED_CHAT_MS;
}

function askForRating() {
  // Loaded here, because every start needs this file and hardly any the panel.
  const { ServiceRatingPanel } =
    require('./ServiceRatingPanel') as typeof import('./ServiceRatingPanel');
  askWhenWelcome(() => rootStores.panelStore.show(<ServiceRatingPanel />));
}

/** The chat with the service's staff. */
export const CustomerService = {
  initUdeskManager() {
    const { host, appKey, appId } = settings.customerService;
    if (device.os === 'ios') customerChat.initUdeskManager(host, appKey, appId, getIdentity());
    else customerChat.initSDK(host, appKey, appId);
  },

  updateCustomer() {
    customerChat.updateCustomer(getIdentity());
  },

  /** Opens the chat, and asks for a rating when she comes back from a conversation. */
  toCustomerService() {
    // On iOS the SDK takes a new identity only with a new start.
    if (device.os === 'ios') CustomerService.initUdeskManager();
    else CustomerService.updateCustomer();

    const enteredAt = Date.now();
    customerChat.entryChat().then(
      () => isWorthRating(enteredAt) && askForRating(),
      // A chat that didn't open leaves her where she was, free to tap again.
      () => {},
    );
  },
};
