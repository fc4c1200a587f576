/*
 * Tells the app which version is newest and draws the picture for the update popup. The seed flag
 * chooses between the app's own version and the next major one.
 */
import { version as appVersion } from '@/package.json';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { seedFlag } from '../../core/World';
import { drawPopup } from '../../pictures/drawPopup';
import { SVG_HEADERS } from './pictures';

const PICTURE_PATH = '/pictures/popups/new_version.svg';

/** By default the app's own version is the newest, so that no update popup gets in the way. */
const hasNewerVersion = seedFlag('newerVersion', [false, true]);

/**
 * `parseInt` stops at the first dot, so "5.12.3" gives 5 and then "6.0.0", which is higher than
 * any version with the same major number.
 */
const nextMajor = `${Number.parseInt(appVersion, 10) + 1}.0.0`;

export const version: Area = {
  flags: [hasNewerVersion],

  routes(service) {
    service.get('/hps/version.json', async ({ world }) => {
      const newest = {
        version: hasNewerVersion.of(world) ? nextMajor : appVersion,
        url: ownAddress(PICTURE_PATH),
        link: ownAddress('/download'),
      };
      // Both platforms get the same record.
      return { ios: newest, android: newest };
    });

    service.get(PICTURE_PATH, async (_request, reply) => {
      reply.headers(SVG_HEADERS);
      return drawPopup({
        scene: 'phone',
        title: '发现新版本',
        note: '选衣更顺手，换穿更轻松',
        button: '立即更新',
      });
    });
  },
};
