/*
 * Checks the look for each known level, for an inactive salesman, and for an active one of an
 * unknown level.
 */
import { getLevelLook } from './getLevelLook';

// After state and level each row holds the expected name, first gradient colour, colour of the
// figures, and whether there is a badge.
test.each([
  ['active', 'gold', '黄金推荐官', '#322a14', '#ffffff', true],
  ['active', 'platinum', '白金推荐官', '#221432', '#ffffff', true],
  ['active', 'diamond', '钻石推荐官', '#000000', '#ffffff', true],
  ['inactive', 'diamond', '推荐官（已失效）', '#ffffff', '#242424', false],
  ['active', 'ruby', '推荐官（已失效）', '#ffffff', '#242424', false],
])('the card of an %s %s salesman', (state, level, ...expected) => {
  const { name, gradient, figures, badge } = getLevelLook({ state, level });
  expect([name, gradient[0], figures, !!badge]).toEqual(expected);
});
