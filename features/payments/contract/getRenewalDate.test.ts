/*
 * Checks the day offsets and the missing billing date.
 */
import { getRenewalDate } from './getRenewalDate';

// Two days before 1 March 2021 is 27 February, so the first row also crosses a month's end.
test.each([
  ['2021-03-01', true, '2021.02.27'],
  ['2021-03-01', false, '2021.03.02'],
  [null, true, ''],
])('billed on %s, new kind %s: %s', (billing_date, new_subscription_type, date) => {
  const auto_charge_management_page = { new_subscription_type, configuration_file_url_v3: null };
  expect(getRenewalDate({ billing_date, auto_charge_management_page })).toBe(date);
});
