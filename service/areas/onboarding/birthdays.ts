import type { Answer } from '../../core/Answer';
import { seedFlag } from '../../core/World';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';

/** The state of the birthday that a sample customer has told. */
export const birthday = seedFlag('birthday', ['free', 'changed', 'identityCard', 'otherThanCard']);

/** `onIdentityCard` is a day such as "1994-05-18", known once she has proved who she is. */
export const birthdayFactsOf = customerRecords(({ style }, world) => {
  const seed = style?.birthday ? birthday.of(world) : 'free';
  const cards = {
    free: null,
    changed: null,
    identityCard: style?.birthday,
    otherThanCard: '1993-11-02',
  };
  return { wasChanged: seed === 'changed', onIdentityCard: cards[seed] ?? null };
});

export function birthdaySummaryOf(customer: Customer): Answer<'BirthdaySummary'> {
  const { wasChanged, onIdentityCard } = birthdayFactsOf(customer);
  const day = customer.style?.birthday;
  const state = wasChanged ? 'modified' : 'present';
  return {
    state: day ? state : 'blank',
    birthday: day,
    id_birthday: onIdentityCard,
    dot_hinted: !day,
  };
}

/** A locked birthday stays as it is. */
export function changeBirthday(customer: Customer, sent: string) {
  const facts = birthdayFactsOf(customer);
  const before = customer.style?.birthday;
  const day = sent.slice(0, 'YYYY-MM-DD'.length);
  if (before && (facts.wasChanged || before === facts.onIdentityCard || before === day)) return;
  facts.wasChanged = !!before;
  customer.style = { ...customer.style, birthday: day };
}
