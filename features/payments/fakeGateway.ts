import { Mutate, QNetwork } from '@/api/gateway';
import { standIns } from '@/platform/sdk/standIns';

/** Lets this much fake time pass, and every promise settle. */
export const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

interface Request {
  variables: Record<string, unknown>;
  answer(data: object): Promise<void>;
  fail(message?: string): Promise<void>;
}

function hold(send: typeof Mutate) {
  const requests: Request[] = [];
  jest.mocked(send).mockImplementation((_document, variables, onSuccess, onFailure) => {
    requests.push({
      variables: variables as Request['variables'],
      answer(data) {
        onSuccess?.({ data });
        return pass();
      },
      fail(message = '') {
        onFailure?.(message);
        return pass();
      },
    });
  });
  return Object.assign(requests, { last: () => requests.at(-1) as Request });
}

/** For tests with fake timers and `jest.mock('@/api/gateway')`: requests wait to be answered. */
export function fakeGateway() {
  standIns.reset();
  return { queries: hold(QNetwork), mutations: hold(Mutate) };
}

/** WeChat keeps the next payment until the function that this gives says how it ended. */
export function holdWeChat() {
  let end: (answer: { errCode: number }) => void;
  standIns.answerNext('weChat', 'pay', new Promise((resolve) => (end = resolve)));
  return (errCode: number) => {
    end({ errCode });
    return pass();
  };
}

export const WECHAT_PAYMENT = { gateway: 'wechat_native', authorization_details: '{"sign":"s"}' };
