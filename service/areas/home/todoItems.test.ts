import { testClient } from '../../testClient';

const TODO = '{ me { subscription { todo_item { type } } } }';

test.each([
  [{ type: 'remind_open_free_service' }, {}],
  [null, { freeSelection: 'contract' }],
])('her home says %j with %j', async (todo_item, flags) => {
  const { post, ask } = await testClient();
  await post('/_service/seed', flags);
  expect((await ask(TODO)).data.me.subscription).toEqual({ todo_item });
});
