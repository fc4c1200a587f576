/*
 * Drives the whole recommendation screen against a fake service and checks which card lies on top.
 * Each test begins with show, which renders the screen and answers its first question; from there
 * the order in which requests are answered or failed decides the case. The cases cover a new set
 * that arrives while another is open, a set without garments, and answers that are refused or
 * lost.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { emit } from '@/common/events/events';
import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import RecommendContainer from './RecommendContainer';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// setImmediate and nextTick stay real, so awaited work that rests on them can go on while the
// other timers stand still until a test moves them.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

const Stack = createNativeStackNavigator();
const QUESTION = 'QueryPersonalRecommendDetails';

/** The set 1 has the cards 11 and 12. */
function setOf(id: number) {
  const items = [1, 2].map((place) => ({ id: `${id}${place}`, like_status: null, product: null }));
  return { personal_rec: { id: `${id}`, browse_state: 'browsing', items }, totes: [] };
}

const liked = (item: string, set: number) => ({
  LikeRecProduct: {
    errors: null,
    current_rec_item: { id: item, like_status: 'liked' },
    personal_rec: { id: `${set}`, browse_state: 'browsing' },
  },
});

/**
 * The customer's id is set before the first render. The returned answer replies to a request and
 * then lets 3000 ms pass inside act, so timers started by the reply have run before the next
 * expectation.
 */
async function show(first: object = setOf(1)) {
  Object.assign(rootStores.currentCustomerStore, { id: '5' });
  const service = fakeService();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Recommend" component={RecommendContainer as ComponentType} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const answer = (operation: string, data: object) =>
    act(async () => {
      await service.answer(operation, data);
      await pass(3000);
    });
  await answer(QUESTION, first);
  return { service, answer, like: () => fireEvent.press(screen.getByLabelText('喜欢')) };
}

const seesCard = (id: string) => expect(screen.getByTestId(`top-card-${id}`)).toBeTruthy();

// The rating event makes the screen ask again. Set 2 has another record id, so the stack is built
// anew and starts at its first card; the like that follows must carry 21, as a number.
test('a new set takes the place of the one that she has open', async () => {
  const { service, answer, like } = await show();
  act(() => emit('garmentRated', { toteId: 1, isRewarded: false }));
  await answer(QUESTION, setOf(2));
  seesCard('21');
  like();
  expect((await service.request('LikeRecProduct')).variables.input).toMatchObject({
    rec_item_id: 21,
  });
});

test.each([1, 2])(
  'and so it does when she answers a card meanwhile, told of set %s',
  async (set) => {
    const { service, answer, like } = await show();
    act(() => emit('garmentRated', { toteId: 1, isRewarded: false }));
    // Keeps hold of the question that was sent before the like, so that its reply can arrive after
    // the like's. That late reply must not end the asking: the same set is answered once more
    // below, and then card 21 is on top.
    const late = await service.request(QUESTION);
    like();
    await answer('LikeRecProduct', liked('11', set));
    await act(async () => {
      await late.answer({ data: setOf(2) });
      await pass(3000);
    });
    await answer(QUESTION, setOf(2));
    seesCard('21');
  },
);

// The record is unfinished and has no items, so storeDetails returns null and the screen shows its
// text for nothing found.
test('a set without garments is none', async () => {
  const { personal_rec } = setOf(1);
  await show({ personal_rec: { ...personal_rec, items: null } });
  expect(screen.getByText('暂时没有为你推荐的单品')).toBeTruthy();
});

test('a refused answer brings the new set', async () => {
  const { answer, like } = await show();
  like();
  // The refusal carries errors and no record. A new question has to follow it, which is answered
  // with set 2.
  await answer('LikeRecProduct', { LikeRecProduct: { errors: [{ message: '推荐已更新' }] } });
  await answer(QUESTION, setOf(2));
  seesCard('21');
});

test('a card leaves once the service has her answer, lost or not, and keeps it on its way out', async () => {
  const { service, like } = await show();
  like();
  await act(() => service.fail('LikeRecProduct'));
  // The like's reply is lost, but the next record shows card 11 as liked, which is enough to send
  // it off.
  const counted = setOf(1);
  Object.assign(counted.personal_rec.items[0] ?? {}, { like_status: 'liked' });
  await act(() => service.answer(QUESTION, counted));
  // Pressed before any time passes, while card 11 is still leaving. Its status is already set, so
  // onAnswer drops the press and no dislike is sent.
  fireEvent.press(screen.getByLabelText('不喜欢'));
  await act(() => pass(3000));
  seesCard('12');
  expect(service.sent('DislikeRecProduct')).toEqual([]);
});
