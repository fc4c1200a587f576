import { createService } from '@/service/createService';
import type { LoggedRequest } from '@/service/types';
import { connectGateway } from './connectGateway';

test('the service gets the market document at its own endpoint, without the version', async () => {
  connectGateway({
    appStore: { currentVersion: '6.99.0' },
    currentCustomerStore: { signOutCount: 0, cookie: null, getCookies() {} },
  });
  const service = createService();
  const origin = await service.listen({ host: '127.0.0.1', port: 0 });
  try {
    // The clients take their address as they load.
    process.env.EXPO_PUBLIC_WEB_ORIGIN = origin;
    const { QNetwork } = require('./gateway') as typeof import('./gateway');
    const { banner, me } = (require('.') as typeof import('.')).SERVICE_TYPES;

    await new Promise((done, fail) =>
      QNetwork(banner.QUERY_BANNER_GROUP, { name: 'a' }, done, fail),
    );
    await new Promise((done, fail) => QNetwork(me.QUERY_ME, {}, done, fail));

    const log: LoggedRequest[] = await (await fetch(`${origin}/_service/requests`)).json();
    expect(log.map(({ endpoint, headers }) => [endpoint, headers['mv-version']])).toEqual([
      ['/market/api/query', undefined],
      ['/api/query', '6.99.0'],
    ]);
  } finally {
    await service.close();
  }
});
