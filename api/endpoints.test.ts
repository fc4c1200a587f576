import { createService } from '@/service/createService';
import type { LoggedRequest } from '@/service/types';

test('the service gets the market document at its own endpoint, without the version', async () => {
  const service = createService();
  const origin = await service.listen({ host: '127.0.0.1', port: 0 });
  try {
    // The clients take their address as they load, and the service has read the settings already.
    process.env.EXPO_PUBLIC_WEB_ORIGIN = origin;
    jest.resetModules();
    const { connectGateway } = require('./connectGateway') as typeof import('./connectGateway');
    connectGateway({
      appStore: { currentVersion: '6.99.0' },
      currentCustomerStore: { cookie: null, getCookies() {}, setCookie: async () => false },
      session: { state: 'visitor', person: 0, login: 0, regain() {} },
    });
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
