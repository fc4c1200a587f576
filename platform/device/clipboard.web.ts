import { standIns } from '../sdk/standIns';
import type { Clipboard } from './clipboard.types';

let lastWritten = '';

export const clipboard: Clipboard = {
  write: (text) =>
    standIns.answer({ sdk: 'clipboard', method: 'write', args: [text] }, () => {
      lastWritten = text;
      // Plain http has no clipboard, and a page without the focus is refused; the journey goes on.
      globalThis.navigator?.clipboard?.writeText(text).catch(() => {});
    }),
  read: () => standIns.answer({ sdk: 'clipboard', method: 'read', args: [] }, () => lastWritten),
};
