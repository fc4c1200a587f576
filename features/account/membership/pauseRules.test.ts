import { toMoment } from '@/platform/clocks';
import { getPauseEnds } from './pauseRules';

test.each([
  [0, '2028年01月31日', '2028-01-31T00:00:00.000Z', '2028年02月01日'],
  [-1, '2028年02月29日', '2028-02-29T00:00:00.000Z', '2028年03月01日'],
] as const)('late on 30 January, the choice at %i is %s', (place, label, toDate, resumeLabel) => {
  jest.useFakeTimers({ now: toMoment('2028-01-30 23:59') });
  expect(getPauseEnds().at(place)).toEqual({
    label,
    toDate,
    resumeLabel,
  });
});
