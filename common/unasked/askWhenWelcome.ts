import { watchSession } from '../requests/watchSession';
import { whenWelcome } from './whenWelcome';

/** Opens a question that belongs to no screen, wherever she is by then. It goes with her session. */
export const askWhenWelcome = (open: () => void) =>
  whenWelcome({
    kind: 'question',
    place: 'anywhere',
    choose: watchSession(),
    isOnce: true,
    open,
  });
