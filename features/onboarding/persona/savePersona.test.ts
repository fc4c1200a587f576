/*
 * Checks how savePersona and sendUnsavedAnswers send the answers: again after a failure or an
 * empty result, no more after a persona or a refusal. Both tests share rootStores, so the second
 * relies on the persona with id 4 that the first has left there.
 */
import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import { savePersona, sendUnsavedAnswers } from './savePersona';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

const { userPersonaStore: persona } = rootStores;
const SAVE = 'createPortraitResults';
const record = {
  userAge: { portrait_question_id: '2', portrait_option_id: '20', content: '25-30岁' },
};
const accepted = { CreatePortraitResults: { portrait: { id: '4', name: '甜美浪漫' } } };

test('her answers go out until the service has taken them, also after a restart', async () => {
  const service = fakeService();
  savePersona(record);
  await service.fail(SAVE);
  await pass(1000);
  await service.answer(SAVE, { CreatePortraitResults: null });
  expect(service.sent(SAVE)).toHaveLength(2);

  // Another answer about her has emptied what the sign-in would send.
  persona.updatePortraitAnswers(null);
  // Plays the restart. The third request has to carry the same answer although the store was
  // emptied, with its ids turned from text into numbers.
  sendUnsavedAnswers();
  await service.answer(SAVE, accepted);
  expect(service.sent(SAVE).at(-1)?.variables).toMatchObject({
    input: { answers: [{ portrait_question_id: 2, portrait_option_id: 20 }] },
  });
  expect(persona.portrait).toMatchObject({ id: '4' });

  // Once the answers are taken nothing is left to send, so the count stays at 3.
  sendUnsavedAnswers();
  await pass(10_000);
  expect(service.sent(SAVE)).toHaveLength(3);
});

test('a refusal ends it, and leaves her the persona that she has', async () => {
  const service = fakeService();
  savePersona(record);
  await service.answer(SAVE, { CreatePortraitResults: { errors: ['请先回答问题'] } });
  await pass(10_000);
  expect([service.sent(SAVE).length, persona.portrait?.id]).toEqual([1, '4']);
});
