const texts: string[] = [];
const listeners = new Set<() => void>();

function tellListeners() {
  for (const listener of listeners) listener();
}

/** The browser's alerts, which show one at a time in the order they came. */
export const alertQueue = {
  first: (): string | undefined => texts[0],

  add(text: string) {
    // A double tap must not leave the same alert to be closed twice.
    if (texts.includes(text)) return;
    texts.push(text);
    tellListeners();
  },

  closeFirst() {
    texts.shift();
    tellListeners();
  },

  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
