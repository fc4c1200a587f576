import dayjs from 'dayjs';
import { getPauseEnds } from './pauseRules';

test.each([
  [0, '2028年01月31日', [2028, 0, 31], '2028年02月01日'],
  [-1, '2028年02月29日', [2028, 1, 29], '2028年03月01日'],
] as const)(
  'late on 30 January, the choice at %i is %s',
  (place, label, [year, month, day], resumeLabel) => {
    const toDate = new Date(year, month, day, 8).toISOString();
    expect(getPauseEnds(dayjs('2028-01-30T23:59')).at(place)).toEqual({
      label,
      toDate,
      resumeLabel,
    });
  },
);
