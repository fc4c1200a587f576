/*
 * Checks which parts of a text become links.
 */
import { splitLinks } from './splitLinks';

// Square brackets mark a telephone number, angle ones the agreement. They are removed before the
// split and put back around the links found.
test.each([
  ['客服电话：[400-807-0088](周一到周日9:00-19:00)'],
  ['[4008070088]或[400-8070-088]'],
  ['派件员[13800138000]，[+86 138 0013 8000]'],
  ['网点[0755-86001234]，投诉[95338]'],
  ['详见<《用户服务协议》>，或致电[010-12345678]'],
  ['运单SF13800138000、138001380001234，2024-03-15 09:30:00签收'],
  [''],
])('finds the links in %s', (marked) => {
  const found = splitLinks(marked.replace(/[[\]<>]/g, '')).map(({ text, link }) =>
    link ? { phone: `[${text}]`, agreement: `<${text}>` }[link] : text,
  );
  expect(found.join('')).toBe(marked);
});
