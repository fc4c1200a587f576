import type { ShowChatPage } from './chatPage.types';
import { showPage } from './paymentApps.web';
import { standIns } from './standIns';

export const showChatPage: ShowChatPage = async () => {
  // The second half of a double tap: the chat is there already.
  if (standIns.isAway) return;
  await showPage({
    look: { name: '在线客服', color: '#e85c40' },
    subject: '你好，这里是米沃衣箱',
    headline: '有什么可以帮你？',
    ways: ['返回'],
  });
  standIns.returnToApp();
};
