import type { ShowChatPage } from './chatPage.types';

/** A phone opens the real chat, never this. */
export const showChatPage: ShowChatPage = async () => {};
