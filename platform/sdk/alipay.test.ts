/*
 * Feeds `pay` a result in both its shapes, and expects the same record from each.
 */
import { alipay } from './alipay';
import { standIns } from './standIns';

const paid = { resultStatus: '9000', memo: '' };

test.each([
  ['a record', paid],
  ['JSON text of pairs', '[["resultStatus","9000"],["memo",""]]'],
])('a result that comes as %s', async (_name, result) => {
  standIns.answerNext('alipay', 'pay', result);
  expect(await alipay.pay('signed')).toEqual(paid);
});
