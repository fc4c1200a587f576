import { push } from './push';

/** The count on the app's icon, which only iOS shows. */
export const badge = {
  clear: () => push.setBadge({ badge: 0, appBadge: 0 }),
};
