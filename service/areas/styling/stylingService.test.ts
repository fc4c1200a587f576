import { SERVICE_TYPES } from '@/api';
import { testClient } from '../../testClient';

const { QUERY_ME_RECOMMEND_SERVICE } = SERVICE_TYPES.recommendService;

const setTime = (time: string) =>
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(`${time}:00+08:00`));

test.each([
  ['2027-02-03', '2月3日 18:00'],
  ['2027-02-01', '2月1日 21:30'],
  ['2027-01-30', '2月1日 21:30'],
])('who wants her looks by %s is promised them by %s, and gets them', async (content, promise) => {
  const { post, ask } = await testClient();
  setTime('2027-01-31T21:30');
  await post('/_service/seed', { stylingService: 'invite' });
  const service = async () => (await ask(QUERY_ME_RECOMMEND_SERVICE)).data.me.recommend_service;
  await ask(`mutation { CreateMvpResults(input: { answers: [
    { mvp_question_id: 13, content: "2027-02-09" }, { mvp_question_id: 11, content: "${content}" }
  ] }) { errors } }`);
  const { state, opened_info } = await service();
  expect([state, opened_info.to_schedule_lock_time_str]).toEqual(['opened', promise]);

  setTime('2027-02-03T18:01');
  expect((await service()).state).toBe('completed');
});
