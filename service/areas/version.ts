import { version as appVersion } from '../../package.json';
import type { Area } from '../core/Area';
import { ownAddress } from '../core/ownAddress';
import { poster } from './pictures';

/** The app's own version is the newest, so that no update popup gets in the way. */
const newest = {
  version: appVersion,
  url: poster('发现新版本', 600, 760),
  link: ownAddress('/download'),
};

export const version: Area = {
  routes(service) {
    service.get('/hps/version.json', async () => ({ ios: newest, android: newest }));
  },
};
