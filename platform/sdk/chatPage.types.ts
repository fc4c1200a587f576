/** Plays the chat where there is no SDK to call: in a browser. Settles when she has left it. */
export type ShowChatPage = () => Promise<void>;
