import { afterInteractions } from './afterInteractions';

const idle = new Map<number, () => void>();
/** As a phone's, which ignores every limit. */
const phone = {
  requestIdleCallback: (task: () => void) => idle.set(idle.size + 1, task).size,
  cancelIdleCallback: (request: number) => idle.delete(request),
};
const comeToRest = () => {
  for (const task of idle.values()) task();
  idle.clear();
};

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, phone);
});
afterEach(() => {
  for (const name of Object.keys(phone)) Reflect.deleteProperty(globalThis, name);
});

test.each<[string, (cancel: () => void) => void, number]>([
  ['in a quiet moment', comeToRest, 1],
  ['after half a second of work', () => jest.advanceTimersByTime(500), 1],
  ['never, once cancelled', (cancel) => cancel(), 0],
])('the task runs %s, and not again', (_, pass, runs) => {
  const task = jest.fn();
  pass(afterInteractions(task));
  expect(task).toHaveBeenCalledTimes(runs);
  jest.advanceTimersByTime(1000);
  comeToRest();
  expect(task).toHaveBeenCalledTimes(runs);
});
