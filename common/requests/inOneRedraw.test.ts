/*
 * Lets a MobX `autorun` stand for the screen, to check that stores gathered by `inOneRedraw` run
 * as one action and that a session's end drops them.
 */
import { autorun, observable } from 'mobx';
import { session } from '@/stores/customer/session';
import { inOneRedraw } from './inOneRedraw';

const store = observable({ first: '', second: '' });

test('answers that come close together redraw the screen once, though one of them is faulty', async () => {
  const drawn: string[] = [];
  const stop = autorun(() => drawn.push(store.first + store.second));

  // First in the batch, since an error that escaped would keep the two behind it from being
  // stored.
  const faulty = inOneRedraw(() => {
    throw new Error('no such record');
  });
  const outcomes = await Promise.allSettled([
    faulty,
    inOneRedraw(() => Object.assign(store, { first: 'a' })),
    inOneRedraw(() => Object.assign(store, { second: 'b' })),
  ]);
  stop();

  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'fulfilled', 'fulfilled']);
  expect(drawn).toEqual(['', 'ab']);
});

test('nothing is stored for whoever comes after her', async () => {
  const stored = inOneRedraw(() => Object.assign(store, { first: 'hers' }));
  // Ends while the store still waits; its promise resolves all the same.
  session.end();
  await stored;
  expect(store.first).not.toBe('hers');
});
