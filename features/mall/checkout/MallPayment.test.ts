import { DeviceEventEmitter } from 'react-native';
import { payOrder, sendRequest } from '@/features/payments/kit/paymentService';
import { appState } from '@/platform/device/appState';
import { fakeService, settle } from '@/testing/fakeService';
import { MallPayment } from './MallPayment';

jest.mock('@/features/payments/kit/paymentService');
jest.mock('@/platform/device/appState', () => ({
  appState: { listen: jest.fn(() => () => {}) },
}));
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

const order = { id: '7' };

/** Plays the steps, and tells the pay state and all that was sent, emitted or opened. */
async function play(script: string) {
  const service = fakeService();
  const log: string[] = [];
  const results: ((outcome: { errCode: number }) => void)[] = [];
  const openApp = (name: string) => () => {
    log.push(name);
    return new Promise<{ errCode: number }>((resolve) => results.push(resolve));
  };
  jest.mocked(sendRequest).mockImplementation(openApp('app'));
  jest.mocked(payOrder).mockImplementation(openApp('retry'));
  jest.spyOn(DeviceEventEmitter, 'emit').mockImplementation((name) => void log.push(name));

  const payment = new MallPayment({
    onPaid: (id) => log.push(`paid${id}`),
    goBack: () => log.push('back'),
  });
  const answer = async (data: object) => (await service.request()).answer({ data });
  const steps: Record<string, () => unknown> = {
    close: payment.open(),
    confirm: () => payment.create({}),
    created: () => answer({ CreateMallOrder: { errors: [], order } }),
    noOrder: () => answer({ CreateMallOrder: { errors: [] } }),
    refused: () => answer({ CreateMallOrder: { errors: [{ error_code: 'gone' }] } }),
    offline: async () => (await service.request()).answer('', 500),
    success: () => results.shift()?.({ errCode: 0 }),
    failure: () => results.shift()?.({ errCode: -2 }),
    return: () => jest.mocked(appState.listen).mock.lastCall?.[0]('active'),
    wait: () => jest.advanceTimersByTime(500),
    unpaid: () => answer({ order }),
    paid: () => answer({ order: { ...order, successful: true } }),
    cancel: () => payment.cancel(),
    cancelled: () => answer({ CancelOrder: { success: true } }),
    timeUp: () => payment.onTimeUp(() => payment.cancel()),
  };

  for (const step of script.split(' ')) {
    const sentBefore = service.requests.length;
    await steps[step]?.();
    await settle();
    for (const { operation } of service.requests.slice(sentBefore)) log.push(String(operation));
  }
  steps.close?.();
  return [payment.payStatus, log.join(' ')];
}

const CREATED = 'CreateMallOrder MallCreatePaymentOrder';

// biome-ignore format: one line a way
test.each([
  ['confirm refused', 'CHECKING_PAY', 'CreateMallOrder MallCreatePaymentOrderError back'],
  ['confirm offline', 'BEFORE_PAY', 'CreateMallOrder'],
  ['confirm noOrder', 'BEFORE_PAY', CREATED],
  ['confirm return wait', 'BEFORE_PAY', 'CreateMallOrder'],
  ['confirm return wait confirm', 'CHECKING_PAY', 'CreateMallOrder'],
  ['confirm return wait created confirm', 'BEFORE_PAY', `${CREATED} app`],
  ['confirm close created', 'CHECKING_PAY', CREATED],
  ['confirm created success wait paid', 'QUERYING_PAY_RESULT', `${CREATED} app orders paid7`],
  ['confirm created success wait offline wait wait unpaid wait', 'QUERYING_PAY_RESULT', `${CREATED} app orders orders`],
  ['confirm created success wait close paid', 'QUERYING_PAY_RESULT', `${CREATED} app orders`],
  ['confirm created return wait success', 'PAYING', `${CREATED} app`],
  ['confirm created failure confirm confirm', 'BEFORE_PAY', `${CREATED} app retry`],
  ['confirm created failure confirm return wait confirm', 'BEFORE_PAY', `${CREATED} app retry retry`],
  ['confirm created return wait confirm failure confirm', 'BEFORE_PAY', `${CREATED} app retry`],
  ['confirm created return wait confirm success failure', 'PAYING', `${CREATED} app retry`],
  ['confirm created success confirm cancel timeUp', 'PAYING', `${CREATED} app`],
  ['confirm created timeUp success', 'PAYING', `${CREATED} app`],
  ['confirm created timeUp failure', 'BEFORE_PAY', `${CREATED} app cancelOrder`],
  ['confirm created timeUp return wait', 'BEFORE_PAY', `${CREATED} app cancelOrder`],
  ['confirm created failure cancel cancelled', 'BEFORE_PAY', `${CREATED} app cancelOrder back MallPaymentCancel`],
])('%s', async (script, status, log) => {
  expect(await play(script)).toEqual([status, log]);
});
