import { visitorTags } from './visitorTags';

test.each([
  [new Date(2024, 2, 17), ['anon_20240317', 'anon_202411']],
  [new Date(2024, 11, 30), ['anon_20241230', 'anon_202401']],
  [new Date(2021, 0, 1), ['anon_20210101', 'anon_202153']],
])('%s', (date, tags) => {
  expect(visitorTags(date)).toEqual(tags);
});
