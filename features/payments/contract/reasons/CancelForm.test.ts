import { CancelForm, reasons } from './CancelForm';

const [DEAR, STYLE] = ['包月价格太贵', '商品款式不喜欢'];

/** A number taps a reason, a text a sub-reason, and an object types. Null can't be submitted. */
test.each<[(number | string | { text: string })[], string | null]>([
  [[1], '仍会续费，只想关闭功能,'],
  [[1, 1], null],
  [[1, 0], null],
  [[0, DEAR, STYLE, DEAR, DEAR], `不打算继续使用了,${DEAR},${STYLE},`],
  [[0, DEAR, DEAR], null],
  [[0, DEAR, 2], null],
  [[2, '最近衣服多，没需求', '最近没喜欢的衣服'], '想要暂停使用一段时间,最近没喜欢的衣服,'],
  [[3, { text: ' ' }], '其他原因, ,'],
  [[3, { text: '贵' }, 3, 3], null],
])('%j sends %s', (steps, remark) => {
  const form = new CancelForm();
  for (const step of steps) {
    if (typeof step === 'string') form.toggleSubReason(step);
    else if (typeof step === 'object') form.write(step.text);
    else form.toggleReason(reasons[step] ?? { title: '' });
  }
  expect(form.isComplete ? form.remark : null).toBe(remark);
});
